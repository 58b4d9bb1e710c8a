/** Prices from the server carry their no-break spaces as HTML entities. */
export function parseNbsp(text: string) {
  return text.replaceAll('&nbsp;', '\u00A0')
}
