import { Pressable, StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { FeesDueAtProperty, isDueAtProperty } from '#/display/booking/FeeLines'
import { PriceLine } from '#/display/booking/PriceLine'
import { type Dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import {
  getPrice,
  type RoomSelection,
  type RoomsSelections,
  type SelectionKey,
  type SetRoomsSelections,
} from '#/rooms/selection/roomsSelections'
import { type RoomGuests } from '#/search/roomGuests'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { type BookedRoom, getBookedRooms, removeSelection } from './bookedRooms'
import { messages } from './messages'
import { type PricedRooms, usePricedRoomsQuery } from './PricedRoomsQuery'

interface Props {
  propertyId: string
  fromDate: Dayjs
  toDate: Dayjs
  guests: RoomGuests[]
  roomsSelections: RoomsSelections
  /** With it, each room can be taken out. */
  setRoomsSelections?: SetRoomsSelections
  isAurelis: boolean
}

/** A price line for each chosen room, and a warning for what is no longer offered. */
export function CheckoutRoomsDetails({
  propertyId,
  fromDate,
  toDate,
  guests,
  roomsSelections,
  setRoomsSelections,
  isAurelis,
}: Props) {
  const result = usePricedRoomsQuery(propertyId, fromDate, toDate, guests)

  const linesOf = (offered: OfferedRooms, entry: RoomSelection) => {
    const { roomId, rateId, persons } = entry.key
    const id = `${roomId}/${rateId}/${persons}`
    const names = findNames(offered, entry.key)
    if (!names) return [<RoomNotAvailable key={id} entry={entry} />]
    return getBookedRooms(entry).map((room, position) => (
      <RoomLine
        key={`${id}/${position}`}
        entry={entry}
        room={room}
        names={names}
        isAurelis={isAurelis}
        onRemove={
          setRoomsSelections &&
          (() => setRoomsSelections(() => removeSelection(roomsSelections, room)))
        }
      />
    ))
  }

  return (
    <QueryView result={result} loading={null}>
      {(answer) => {
        const offered = getOfferedRooms(answer)
        return offered && roomsSelections.flatMap((entry) => linesOf(offered, entry))
      }}
    </QueryView>
  )
}

const getOfferedRooms = (answer: PricedRooms) =>
  answer.searchPropertyAvailabilities.data?.pricedRoomsVoyaro?.rooms

type OfferedRooms = NonNullable<ReturnType<typeof getOfferedRooms>>

function findNames(offered: OfferedRooms, { roomId, rateId }: SelectionKey) {
  return offered
    .filter(({ room }) => room.id === roomId)
    .flatMap(({ room, rates }) =>
      rates
        .filter(({ rate }) => rate.id === rateId)
        .map(({ rate }) => ({ room: room.name, rate: rate.name })),
    )
    .at(-1)
}

function RoomNotAvailable({ entry }: { entry: RoomSelection }) {
  const price = getPrice(entry.price).priceDisplay
  const text = useLocalize()(messages.roomNotAvailable, { price })
  return <CustomText text={text} color={Colors.red} size="small" />
}

interface RoomLineProps {
  entry: RoomSelection
  room: BookedRoom
  names: { room: string; rate: string }
  isAurelis: boolean
  onRemove?: () => void
}

function RoomLine({ entry, room, names, isAurelis, onRemove }: RoomLineProps) {
  const localize = useLocalize()
  const price = room.netPrice ?? (room.price.state === 'known' ? room.price.price : undefined)
  const isUnavailable = !price && room.price.state === 'unavailable'

  return (
    <View style={styles.room}>
      <PriceLine
        label={
          isAurelis ? (
            localize(messages.aurelisRate, { rateName: entry.key.rateName })
          ) : (
            <>
              <CustomText text={names.room} fontType="semiBold" size="small" />
              <CustomText text={names.rate} color={Colors.textGreyLight} size="small" />
            </>
          )
        }
        amount={
          isUnavailable ? (
            <CustomText
              text={localize(messages.priceUnavailable)}
              color={Colors.red}
              size="small"
            />
          ) : (
            (price?.priceDisplay ?? '')
          )
        }
      />
      {onRemove && (
        <View>
          <CustomText text={localize(messages.guests, { guests: room.guestsCount })} size="small" />
          <Pressable
            role="button"
            onPress={onRemove}
            hitSlop={Sizes.gutter / 2}
            style={({ pressed }) => [styles.remove, pressed && styles.pressed]}
          >
            <CustomText
              text={localize(messages.deleteItem)}
              color={Colors.greenyBlue}
              fontType="semiBold"
              size="small"
            />
          </Pressable>
        </View>
      )}
      {room.fees.map((fee, position) =>
        // A fee that is no part of the total must not read like one of its items.
        isDueAtProperty(fee.feeType) && !fee.includedInPrice ? (
          <FeesDueAtProperty key={position} fees={[fee]} />
        ) : (
          <PriceLine key={position} label={fee.feeName} amount={fee.amount.priceDisplay} />
        ),
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  room: { gap: Sizes.gutter / 4 },
  remove: { alignSelf: 'flex-start' },
  pressed: { opacity: 0.5 },
})
