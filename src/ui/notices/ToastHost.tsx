import { makeVar } from '@apollo/client'
import { useReactiveVar } from '@apollo/client/react'
import { use, useEffect, useId, useLayoutEffect } from 'react'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'
import type { ToastConfigParams } from 'react-native-toast-message'
import { useIsAppInFront } from '#/platform/appState'
import { Toast, type ToastNumber } from './Toast'
import { Sizes } from '../theme'
import { ToastMessage } from './ToastMessage'

const config = { success: renderer('success'), error: renderer('error') }

/** Those that are drawn, the one in front last. */
const hosts = makeVar<string[]>([])

/**
 * The app's root draws one over every screen. A dialog covers that, and so brings its own. While the person
 * is in another app there is none: a toast waits for its return.
 */
export function ToastHost() {
  const id = useId()
  const isAppInFront = useIsAppInFront()
  const isInFront = useReactiveVar(hosts).at(-1) === id && isAppInFront
  const top = use(SafeAreaInsetsContext)?.top ?? 0

  useLayoutEffect(() => {
    hosts([...hosts(), id])
    return () => {
      hosts(hosts().filter((other) => other !== id))
      if (hosts().length === 0) Toast.hide()
    }
  }, [id])
  useEffect(() => {
    if (!isInFront) return
    Toast.resume()
    return Toast.pause
  }, [isInFront])

  return isInFront && <Toast.make config={config} topOffset={top + Sizes.gutter / 2} />
}

function renderer(messageType: 'success' | 'error') {
  return ({
    text1 = '',
    text2 = '',
    isVisible,
    visibilityTime,
    props,
  }: ToastConfigParams<ToastNumber>) =>
    // The host asks for a hidden toast before there is any: its pictures can wait.
    props.number === undefined ? null : (
      <ToastMessage
        key={props.number}
        messageType={messageType}
        isVisible={isVisible}
        title={text1}
        subtitle={text2}
        timeLeft={visibilityTime}
      />
    )
}
