import { useNavigation, useRoute } from '@react-navigation/native'
import { type ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { ScreenGround } from '#/platform/screenChanges'
import { CustomButton } from '#/ui/CustomButton'
import { messages as uiMessages } from '#/ui/messages'
import { messages as frameMessages } from '#/ui/frames/messages'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { ErrorMessage } from '#/ui/notices/ErrorMessage'
import { Colors, Sizes } from '#/ui/theme'
import { FaultBoundary } from '../FaultBoundary'

/** What every screen of a stack stands in. */
export function screenLayout({
  route,
  children,
}: {
  route: { key: string; name: string }
  children: ReactElement
}) {
  return (
    <ScreenGround routeKey={route.key}>
      <FaultBoundary
        name={route.name}
        fallback={(tryAgain) => <ScreenFailure tryAgain={tryAgain} />}
      >
        {children}
      </FaultBoundary>
    </ScreenGround>
  )
}

/** Stands in for a screen that could not be drawn, which may have no header either. */
function ScreenFailure({ tryAgain }: { tryAgain: () => void }) {
  const localize = useLocalize()
  const navigation = useNavigation()
  const route = useRoute()
  const { goBack } = useNavigate()
  const isFirst = navigation.getState()?.routes[0]?.key === route.key
  return (
    <View style={styles.failure}>
      <View style={styles.reason}>
        <ErrorMessage />
      </View>
      <CustomButton text={localize(uiMessages.tryAgain)} onPress={tryAgain} />
      {!isFirst && <NavBarTextButton intlText={frameMessages.back} onPress={goBack} />}
    </View>
  )
}

const styles = StyleSheet.create({
  failure: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Sizes.gutter / 2,
    backgroundColor: Colors.white,
  },
  reason: { minHeight: 88, justifyContent: 'center', paddingHorizontal: Sizes.gutter },
})
