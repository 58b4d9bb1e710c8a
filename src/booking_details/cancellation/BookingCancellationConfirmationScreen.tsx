/*
 * Tells that the cancellation has been submitted and offers a single button to close the page.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'
import { messages } from './messages'

export default function BookingCancellationConfirmationScreen() {
  const localize = useLocalize()
  // Closing only steps back and names no target. Whoever opens this page must therefore have put
  // the right one beneath it, or the person returns to a page that still asks about the
  // cancellation.
  const { goBack } = useNavigate()
  useStatusBar('DarkContentWhite')
  return (
    <View testID="BookingCancellationConfirmation.container" style={styles.page}>
      <CustomText
        text={localize(messages.cancellationSubmitModalTitle)}
        fontType="semiBold"
        size="header"
        role="heading"
        aria-level={1}
      />
      <CustomText text={localize(messages.cancellationSubmitModalMessage)} size="small" />
      <CustomButton text={localize(messages.close)} onPress={goBack} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { ...Elements.column, gap: Sizes.gutter * 1.5, padding: Sizes.gutter },
})
