/*
 * Lays out one booked room as a row, with names and guests on the left and the price on the right.
 * The left side begins either with a club rate and its nights or with the names of room and rate,
 * where a supplier's own name opens a dialog. Guests are listed by name when there are names and
 * otherwise counted. The only state is whether that dialog is open, and it lives with the room
 * names.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { Price } from '../price/Price'
import type { BookedRoom } from './bookingData'
import { messages } from './messages'
import { NativeRoomNameButton } from './NativeRoomNameButton'
import { NativeRoomNamesModal } from './NativeRoomNamesModal'

interface Props {
  /**
   * Only the displayed price is required, so a caller can pass a room without a full price record.
   * A null price leaves the right side empty.
   */
  room: Pick<
    BookedRoom,
    'roomText' | 'rateText' | 'nativeRoomName' | 'adultsCount' | 'childrenAges' | 'zantorGuests'
  > & { price: { priceDisplay: string } | null }
  showGuests?: boolean
  showPrice?: boolean
  /** A club booking is named by its rate and nights. */
  isAurelis?: boolean
  isCancelled?: boolean
  compactView?: boolean
  /**
   * Read only for a club booking.
   */
  nights?: number
}

export function BookingRoomDetailsBlock({
  room,
  showGuests = true,
  showPrice = true,
  isAurelis = false,
  isCancelled = false,
  compactView = false,
  nights,
}: Props) {
  return (
    <View style={styles.row}>
      <View style={[styles.details, { gap: Sizes.gutter / (compactView ? 4 : 2) }]}>
        {isAurelis ? (
          <ClubRate rateName={room.rateText ?? ''} nights={nights} />
        ) : (
          <RoomNames room={room} compactView={compactView} />
        )}
        {showGuests && <Guests room={room} compactView={compactView} />}
      </View>
      {showPrice && room.price && (
        <Price
          priceDisplay={room.price.priceDisplay}
          textSize="small"
          fontType="regular"
          isCancelled={isCancelled}
        />
      )}
    </View>
  )
}

function ClubRate({ rateName, nights }: { rateName: string; nights?: number }) {
  const localize = useLocalize()
  // An absent rate name arrives as empty text, and trimming removes the space it leaves in the
  // message, so "VIP" gives "VIP Rate" and no name gives "Rate".
  const rate = localize(messages.aurelisRate, { rateName }).trim()
  // Compared with undefined rather than tested for truth, so a count of 0 would still be written
  // out.
  const stay = nights === undefined ? '' : `, ${localize(messages.nights, { count: nights })}`
  return <CustomText size="small" text={rate + stay} />
}

function RoomNames({ room, compactView }: Required<Pick<Props, 'room' | 'compactView'>>) {
  // Kept here because the button opens the dialog and the dialog closes itself through the same
  // value. Both are drawn only when there is a supplier's name.
  const [isDialogOpen, setIsDialogOpen] = useState(false)
  const { roomText, rateText, nativeRoomName } = room
  return (
    <>
      {roomText && (
        <CustomText size="small" fontType={compactView ? 'regular' : 'semiBold'} text={roomText} />
      )}
      {(rateText || nativeRoomName) && (
        <View style={compactView && styles.compactNames}>
          {rateText && <CustomText size="small" text={rateText} />}
          {nativeRoomName && (
            <NativeRoomNameButton name={nativeRoomName} onPress={() => setIsDialogOpen(true)} />
          )}
        </View>
      )}
      {nativeRoomName && (
        <NativeRoomNamesModal
          isVisible={isDialogOpen}
          hide={() => setIsDialogOpen(false)}
          content={<CustomText size="small" text={nativeRoomName} />}
        />
      )}
    </>
  )
}

/** The guests by name where the supplier asked for their names, otherwise their number. */
function Guests({ room, compactView }: Required<Pick<Props, 'room' | 'compactView'>>) {
  const localize = useLocalize()
  const { adults, children } = room.zantorGuests
  // Adults come before children. Trimming removes the space left by an empty first or last name,
  // and the filter drops guests with neither, which would otherwise leave stray commas.
  const names = [...adults, ...children]
    .map(({ firstName, lastName }) => `${firstName} ${lastName}`.trim())
    .filter(Boolean)
    .join(', ')
  // Also reached when guests are listed but all their names are empty, since the joined text is
  // then empty too.
  if (!names) {
    // A missing number of adults or list of ages counts as zero. Two adults and the ages [5] give
    // 3; a total of zero shows nothing rather than "0 guests".
    const counter = (room.adultsCount ?? 0) + (room.childrenAges?.length ?? 0)
    if (!counter) return null
    return (
      <CustomText
        size="small"
        color={Colors.textGreyLight}
        text={localize(messages.guestsInRoom, { counter })}
      />
    )
  }
  // The compact view puts this title on the same line as the names, the full view on a line above
  // them.
  const title = localize(messages.guests)
  return (
    <View>
      {!compactView && <CustomText size="small" text={title} />}
      <CustomText
        size="smaller"
        color={Colors.textGreyLight}
        text={compactView ? `${title}: ${names}` : names}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Sizes.gutter, paddingVertical: Sizes.gutter / 2 },
  details: { flex: 1 },
  compactNames: { gap: Sizes.gutter / 4 },
})
