import { printAsync } from 'expo-print'

/** Hands the document at a web address to the device's printing; rejected when that fails. */
export async function printDocument(address: string) {
  // Any other kind of address could name a file on the device.
  if (!/^https?:\/\//i.test(address)) throw new Error('Not a web address')
  // Printed from the web, a document that cannot be fetched would end an Android app.
  const { File, document } = printedDocument()
  await File.downloadFileAsync(address, document, { idempotent: true })
  try {
    await printAsync({ uri: document.uri })
  } catch (error) {
    const hasClosedDialog = (error as { code?: string }).code === 'ERR_PRINT_INCOMPLETE'
    if (!hasClosedDialog) throw error
  }
}

/** It cannot go sooner: Android reads it after `printDocument` has ended, while its dialog is open. */
export function forgetPrintedDocument() {
  const { document } = printedDocument()
  if (document.exists) document.delete()
}

function printedDocument() {
  const { File, Paths } = require('expo-file-system') as typeof import('expo-file-system')
  return { File, document: new File(Paths.cache, 'Voyaro.pdf') }
}
