import { useEffect } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'

/**
 * Reads a new text out on phones: iOS has no live regions, and Android passes over those that come
 * with their text. A browser reads what has the role "alert" or "status".
 */
export function useAnnouncement(text: string | undefined) {
  useEffect(() => {
    if (text && Platform.OS !== 'web') AccessibilityInfo.announceForAccessibility(text)
  }, [text])
}
