import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useIsConnected } from '#/api/connectivity'
import { ErrorBlock } from '#/checkout/ErrorBlock'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { CustomButton } from '#/ui/CustomButton'
import { messages as uiMessages } from '#/ui/messages'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { Elements, Sizes } from '#/ui/theme'
import { messages } from './messages'
import { type LatestAnswer } from '#/api/useLatestAnswer'

interface Props extends LatestAnswer<never> {
  /** Another way out than to ask again, unless it is the connection that is missing. */
  children?: ReactNode
}

/** Fills the screen until there is a first answer. */
export function AwaitedAnswer({ status, askAgain, children }: Props) {
  const isConnected = useIsConnected()
  if (status !== 'failed') return <LoadingIndicator />
  return (
    <View style={styles.screen}>
      <FailedAnswer askAgain={askAgain} />
      {isConnected && children}
    </View>
  )
}

interface FailureProps {
  message?: MessageDescriptor
  askAgain: () => void
}

export function FailedAnswer({ message = messages.priceFailed, askAgain }: FailureProps) {
  const localize = useLocalize()
  const isConnected = useIsConnected()
  return (
    <View style={styles.failure}>
      <ErrorBlock text={localize(isConnected ? message : messages.offline)} />
      <CustomButton text={localize(uiMessages.tryAgain)} size="medium" onPress={askAgain} />
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { ...Elements.column, flex: 1, justifyContent: 'center', padding: Sizes.gutter },
  failure: { gap: Sizes.gutter / 2 },
})
