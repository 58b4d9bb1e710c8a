/**
 * FaqContentScreen joins answer and message with a space into one button text.
 */
export const messages = {
  help: { id: 'FAQPageUser.help', defaultMessage: 'Wie können wir ihnen helfen?' },
  answer: {
    id: 'FAQPageUser.answer',
    defaultMessage: "Couldn't find the answer you were looking for?",
  },
  message: { id: 'FAQPageUser.message', defaultMessage: 'Send us a Message' },
}
