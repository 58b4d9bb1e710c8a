/**
 * Texts of the callback form, each a descriptor with an id and the wording used by default.
 * {name}, {hourFrom}, {hourTo} and {day} are placeholders: whoever localizes these texts must hand
 * in values under exactly these names, and a translation must keep them.
 */
export const messages = {
  header: { id: 'UserRequestCallbackForm.header', defaultMessage: 'Wir rufen Sie gerne zurück!' },
  subheader: {
    id: 'UserRequestCallbackForm.subheader',
    defaultMessage:
      'Hallo {name}, um deine Anfrage möglichst rasch bearbeiten zu können, benötigen wir ein paar Informationen.',
  },
  phoneNumber: { id: 'UserRequestCallbackForm.phoneNumber', defaultMessage: 'Phone Number' },
  preferredTime: {
    id: 'UserRequestCallbackForm.preferredTime',
    defaultMessage: 'Bevorzugte Tageszeit',
  },
  preferredTimeSelection: {
    id: 'UserRequestCallbackForm.preferredTimeSelection',
    defaultMessage: "{hourFrom} - {hourTo} o'clock",
  },
  dayOfCall: { id: 'app.CallbackRequestForm.dayOfCall', defaultMessage: 'Day of the call: {day}' },
  send: { id: 'UserRequestCallbackForm.send', defaultMessage: 'Senden' },
}
