/*
 * Lays out the policy of an offer: the cancellation block, then the notes on the whole offer, then
 * a titled block for each room with notes. Every part depends on its own content, so one without
 * text leaves neither a heading nor a gap. The cancellation block needs at least one non-empty
 * text and can also be switched off by the caller. `hasNotes` applies the same `hasText` check to
 * the same data.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Sizes } from '#/ui/theme'
import type { PricedZantorOffer } from '../pricedRoomsFields'
import { CancellationTerms } from './CancellationTerms'
import { messages } from './messages'
import { hasText, type Note, PropertyNotes } from './PropertyNotes'

interface Props {
  /** Or what a booking has kept of its offer. */
  offer: Pick<PricedZantorOffer, 'cancelPoliciesText' | 'exchangeRateInEURHint'> & {
    /**
     * Only `text` is required of a note, so data that kept less than the full supplier fields
     * still fits.
     */
    commonNotes: readonly Note[] | null
    rooms: readonly { name: string; notes: readonly (Note | null)[] }[]
  }
  textColor?: string
  hideCancellationPolicies?: boolean
}

/** What a cancellation of the offer costs, and the supplier's notes on it and on each of its rooms. */
export function PropertyPolicy({ offer, textColor, hideCancellationPolicies = false }: Props) {
  const { cancelPoliciesText, rooms } = offer
  // Null `commonNotes` become undefined here, which the length check below treats like an empty
  // list.
  const commonNotes = offer.commonNotes?.filter(hasText)
  return (
    <View style={styles.parts}>
      {!hideCancellationPolicies && cancelPoliciesText.some(Boolean) && (
        <Cancellation offer={offer} textColor={textColor} />
      )}
      {!!commonNotes?.length && <PropertyNotes notes={commonNotes} textColor={textColor} />}
      {rooms.map((room, index) => {
        const notes = room.notes.filter(hasText)
        // The room's name goes together with its notes; otherwise a heading would stand over
        // nothing.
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

/** Whether the supplier has said anything on the offer or one of its rooms. */
export function hasNotes({ commonNotes, rooms }: Props['offer']) {
  // Cancellation texts don't count: an offer that has only those gives false, although
  // `PropertyPolicy` would still draw something for it.
  return !!commonNotes?.some(hasText) || rooms.some(({ notes }) => notes.some(hasText))
}

function Cancellation({ offer, textColor }: Props) {
  const localize = useLocalize()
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
      <CancellationTerms offer={offer} />
    </View>
  )
}

const styles = StyleSheet.create({
  parts: { gap: Sizes.gutter * 1.5 },
  part: { gap: Sizes.gutter / 4 },
})
