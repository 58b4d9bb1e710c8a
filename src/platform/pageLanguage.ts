/** Only a browser has a page that says in which language it is to be read out. */
export function setPageLanguage(_code: string) {}
