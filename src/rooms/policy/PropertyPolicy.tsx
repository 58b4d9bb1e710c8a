import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { parseNbsp } from '#/ui/parseNbsp'
import { Colors, Sizes } from '#/ui/theme'
import type { PricedZantorOffer } from '../pricedRoomsFields'
import { messages } from './messages'
import { PropertyNotes } from './PropertyNotes'

interface Props {
  offer: PricedZantorOffer
  textColor?: string
  hideCancellationPolicies?: boolean
}

/** What a cancellation of the offer costs, and the supplier's notes on it and on each of its rooms. */
export function PropertyPolicy({ offer, textColor, hideCancellationPolicies = false }: Props) {
  const { cancelPoliciesText, commonNotes, rooms } = offer
  return (
    <View style={styles.parts}>
      {!hideCancellationPolicies && cancelPoliciesText.length > 0 && (
        <Cancellation offer={offer} textColor={textColor} />
      )}
      {!!commonNotes?.length && <PropertyNotes notes={commonNotes} textColor={textColor} />}
      {rooms.map((room, index) => {
        const notes = room.notes.filter((note) => note !== null)
        if (!notes.length) return null
        return (
          <View key={index} style={styles.part}>
            <CustomText
              text={room.name}
              fontType="semiBold"
              size="small"
              color={textColor}
              role="heading"
              aria-level={2}
            />
            <PropertyNotes notes={notes} textColor={textColor} />
          </View>
        )
      })}
    </View>
  )
}

function Cancellation({ offer: { cancelPoliciesText, exchangeRateInEURHint }, textColor }: Props) {
  const localize = useLocalize()
  const hints = [localize(messages.cancelPolicyLocalTimeText)]
  if (exchangeRateInEURHint != null)
    hints.push(
      `${localize(messages.cancelPolicyExchangeRateText)} ${parseNbsp(exchangeRateInEURHint)}`,
    )

  return (
    <View style={styles.part}>
      <CustomText
        text={localize(messages.cancelPolicy)}
        fontType="semiBold"
        size="small"
        color={textColor}
        role="heading"
        aria-level={2}
      />
      {cancelPoliciesText.map((text, index) => (
        <CustomText key={index} text={text} size="small" />
      ))}
      <View style={styles.hints}>
        {hints.map((hint) => (
          <CustomText key={hint} text={hint} color={Colors.textGreyLight} size="smaller" />
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  parts: { gap: Sizes.gutter * 1.5 },
  part: { gap: Sizes.gutter / 4 },
  hints: {
    gap: Sizes.gutter / 2,
    marginTop: Sizes.gutter / 2,
    padding: Sizes.gutter * 0.75,
    borderRadius: Sizes.infoBlockBorderRadius,
    backgroundColor: Colors.lightestGrey,
  },
})
