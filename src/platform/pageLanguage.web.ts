/**
 * Sets the language on the page's root element, replacing the former.
 */
export function setPageLanguage(code: string) {
  document.documentElement.lang = code
}
