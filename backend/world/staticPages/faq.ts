/** The answers by their questions, in categories. */
const categories = {
  'Searching & booking': {
    'Why do I need an account to see rooms?':
      'Many of our prices are for members only. An account is free, and it keeps your bookings in one place.',
    'Can I book for someone else?':
      'Yes. When you enter your details, choose “I am booking on behalf of someone else” and give the name and e-mail address of the guest.',
    'How do I book with children?':
      'Add each child with its age to your search. The price of a room then includes what the property charges for children of that age.',
    'What is a bonus?':
      'Some hotels add a gift to your stay, such as a bottle of wine or a late check-out. You can choose up to four while you book.',
  },
  Payment: {
    'How can I pay?':
      'By credit card, PayPal or bank transfer, and with the balances of your Rebatica account. Which of them are offered depends on the property and the day of arrival.',
    'Does the price include all taxes?':
      'The total includes VAT. City taxes and resort fees that are due at the property are listed below it before you pay.',
    'Where do I enter a voucher code?':
      'On the payment page, if the offer accepts codes. The total changes as soon as the code is applied.',
    'How do I get an invoice?':
      'Open the booking under Bookings and request it there. We send it by e-mail.',
  },
  'Changes & cancellation': {
    'How do I cancel a booking?':
      'Open it under Bookings and choose to cancel. You see what the cancellation costs before you confirm.',
    'Can I change my dates?':
      'Write to us with your booking number and we will ask the property. While cancellation is free, it is quicker to book again and cancel the first stay.',
    'When will I get my money back?':
      'We start the refund at once, the way you paid. Banks usually take five to ten working days.',
  },
  'Cashback & deals': {
    'How do I earn cashback?':
      'Connect your Rebatica account in the account settings. Cashback and Nivolets are credited after your stay.',
    'What is a deal?':
      'A stay that you pay for partly with Nivolets or Direvodiz. No cashback is credited on it.',
  },
  'Your account': {
    'I have forgotten my password.':
      'Enter your e-mail address to log in and ask for a new password. We send you a link.',
    'Can I see my bookings without a connection?':
      'Yes. Your upcoming bookings are kept on your device whenever you open the app with a connection.',
    'How do I change the language or the currency?': 'Both are among the settings under Account.',
  },
}

/**
 * Two levels are folded into each other: a category holds its questions, and each question holds
 * one paragraph. The text is made once, when the module loads, as nothing in it depends on the
 * request. Object.entries follows the order in which the table is written, so moving an entry
 * moves it on the page; only a key that is a whole number, such as '1', would jump to the front.
 */
export const faqUser = Object.entries(categories)
  .map(([category, answers]) =>
    collapsible(
      category,
      Object.entries(answers).map(([question, answer]) =>
        collapsible(question, [`<p>${answer}</p>`]),
      ),
    ),
  )
  .join('\n')

/**
 * Serves both levels, so lines may be paragraphs or finished inner sections. They are inserted as
 * they are and must already be valid markup.
 */
function collapsible(title: string, lines: string[]) {
  // The title stands in an attribute, so the & of 'Searching & booking' is written as an entity.
  // Write titles in the table unescaped, or they would be escaped twice, and without straight
  // double quotes, which would end the attribute early.
  const start = `<Collapsible title="${title.replaceAll('&', '&amp;')}">`
  // A question becomes three lines: start, paragraph, end. An empty list would leave just the
  // start and the end.
  return [start, ...lines, '</Collapsible>'].join('\n')
}
