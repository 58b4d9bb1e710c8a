const run = /[^<>()[\]\\.,;:@"\s]+/.source
const localPart = `${run}(\\.${run})*|".+"`
const domain = /\[\d{1,3}(\.\d{1,3}){3}\]|([a-z\d-]+\.)+[a-z]{2,}/.source
const address = new RegExp(`^(${localPart})@(${domain})$`)

/** The app's one test of an e-mail address. Blanks around it are for the caller to remove. */
export function isValidEmail(text: string) {
  return address.test(text.toLowerCase())
}
