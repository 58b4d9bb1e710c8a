import { useEffect } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'

/** Reads a new text out on iOS, which has no live regions. Elsewhere `aria-live` does it. */
export function useAnnouncement(text: string | undefined) {
  useEffect(() => {
    if (text && Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(text)
  }, [text])
}
