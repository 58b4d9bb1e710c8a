import { type shareMessage as shareOnPhone } from './shareSheet'

/** Many browsers have no share sheet. There the text goes to the clipboard. */
export const shareMessage: typeof shareOnPhone = async (message) => {
  if (!navigator.share) {
    await navigator.clipboard.writeText(message)
    return 'copied'
  }
  await navigator.share({ text: message }).catch((error: Error) => {
    if (error.name !== 'AbortError') throw error
  })
  return 'offered'
}
