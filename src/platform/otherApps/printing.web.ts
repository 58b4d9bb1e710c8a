import { openAddress } from './openAddress'

/** A page can print only itself. The document opens in the browser's own viewer, which prints it. */
export async function printDocument(address: string) {
  if (!(await openAddress(address))) throw new Error('The document could not be opened')
}

/** What the browser has opened is its own. */
export function forgetPrintedDocument() {}
