import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { BottomBar } from '#/ui/frames/BottomBar'
import { Sizes } from '#/ui/theme'
import { messages } from './messages'
import { Refusal } from './Refusal'

/** Stands in place of a checkout step that was left open until its stay could no longer begin. */
export function CheckInPassed() {
  const localize = useLocalize()
  const { returnTo } = useNavigate()
  return (
    <View style={styles.step}>
      <View style={styles.reason}>
        <Refusal reason={messages.checkInPassed} />
      </View>
      <BottomBar>
        <CustomButton
          text={localize(messages.chooseNewDates)}
          onPress={() => returnTo('HotelDetails')}
        />
      </BottomBar>
    </View>
  )
}

const styles = StyleSheet.create({
  step: { flex: 1 },
  reason: { flex: 1, paddingTop: Sizes.gutter / 2 },
})
