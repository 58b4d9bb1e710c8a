import { Share } from 'react-native'

/** Lets the person pass a text on. Closing the sheet without doing so is no failure. */
export async function shareMessage(message: string): Promise<'offered' | 'copied'> {
  await Share.share({ message })
  return 'offered'
}
