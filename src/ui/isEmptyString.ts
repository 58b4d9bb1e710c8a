export function isEmptyString(text: string) {
  return text.trim() === ''
}
