import { useEffect, useRef } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'
import { useIsOnView } from './useIsOnView'

/** Reads a new text out, once the person can see it. */
export function useAnnouncement(text: string | undefined) {
  const isOnView = useIsOnView()
  const last = useRef<string>(undefined)
  useEffect(() => {
    if (!isOnView || text === last.current) return
    last.current = text
    if (text) announce(text)
  }, [isOnView, text])
}

/**
 * For phones: iOS has no live regions, and Android passes over those that come with their text. A browser
 * reads what has the role "alert" or "status".
 */
export function announce(text: string) {
  if (Platform.OS !== 'web') AccessibilityInfo.announceForAccessibility(text)
}
