import { printAsync } from 'expo-print'

/** Hands the document at a web address to the device's printing; rejected when that fails. */
export async function printDocument(address: string) {
  // Any other kind of address could name a file on the device.
  if (!/^https?:\/\//i.test(address)) throw new Error('Not a web address')
  try {
    await printAsync({ uri: address })
  } catch (error) {
    const hasClosedDialog = (error as { code?: string }).code === 'ERR_PRINT_INCOMPLETE'
    if (!hasClosedDialog) throw error
  }
}
