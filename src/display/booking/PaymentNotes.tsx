import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { parseNbsp } from '#/ui/parseNbsp'
import { Colors, Sizes } from '#/ui/theme'
import { getClubPayByDate } from './clubPayByDate'
import { messages } from './messages'

interface Props {
  /** In which currency the booking is charged. */
  clearingHint?: string
  /** For a booking of the premium club, which has rules of its own. */
  clubRules?: { arrival: Dayjs; hasDeposit: boolean }
  /** The caller's own notes. */
  children?: ReactElement
}

/** The grey box below a price breakdown; nothing when there is nothing to say. */
export function PaymentNotes({ clearingHint, clubRules, children }: Props) {
  const clubRule = useClubRule(clubRules)
  if (!clearingHint && !clubRule && !children) return null

  return (
    <View style={styles.box}>
      {clearingHint && (
        <CustomText
          text={`*${parseNbsp(clearingHint)}`}
          color={Colors.textGreyLight}
          size="smaller"
        />
      )}
      {clubRule && <CustomText text={clubRule} color={Colors.textGreyLight} size="smaller" />}
      {children}
    </View>
  )
}

function useClubRule(clubRules: Props['clubRules']) {
  const localize = useLocalize()
  if (!clubRules) return undefined
  const payByDate = getClubPayByDate(clubRules.arrival)
  if (payByDate) {
    return localize(messages.fullPaymentRequired, { date: payByDate.format('dddd, DD.MM.YYYY') })
  }
  return clubRules.hasDeposit ? localize(messages.depositRules) : undefined
}

const styles = StyleSheet.create({
  box: {
    gap: Sizes.gutter / 2,
    marginTop: Sizes.gutter / 2,
    padding: (Sizes.gutter * 3) / 4,
    borderRadius: Sizes.infoBlockBorderRadius,
    backgroundColor: Colors.lightestGrey,
  },
})
