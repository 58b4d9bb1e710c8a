import { type ReactNode } from 'react'

export interface Navigation {
  getCurrentRoute: () => { key: string } | undefined
  addListener: (event: 'state', listener: () => void) => () => void
}

/** A phone's screens slide, take no touches meanwhile, and look after the focus themselves. */
export function smoothScreenChanges(_navigation: Navigation) {
  return () => {}
}

export interface ScreenGroundProps {
  routeKey: string
  children: ReactNode
}

export const ScreenGround = ({ children }: ScreenGroundProps) => children
