import { useReactiveVar } from '@apollo/client/react'
import { useRef } from 'react'
import { StyleSheet, type TextInput, View } from 'react-native'
import { PriceDivider } from '#/display/booking/PriceLine'
import { useLocalize } from '#/i18n/localization'
import { useCheckout, useCheckoutFormValue } from '#/rooms/form/checkout'
import { type CheckoutForm, checkoutFormSetters } from '#/rooms/form/checkoutFormFields'
import {
  type AdultGuest,
  type ChildGuest,
  getRoomsGuestsDetailsSortedByIndex,
  type GuestName,
  type RoomGuestsDetails,
} from '#/rooms/form/roomsGuestsDetails'
import { type PricedZantorOffer } from '#/rooms/pricedRoomsFields'
import { CustomText } from '#/ui/CustomText'
import { CustomTextInput } from '#/ui/forms/CustomTextInput'
import { NamedField } from '#/ui/forms/FormScrollView'
import { FormSelect } from '#/ui/forms/FormSelect'
import { Colors, Sizes } from '#/ui/theme'
import { CheckoutCard } from '../CheckoutCard'
import { SupplierRoomName } from '../summary/SupplierRoomName'
import { fieldOfGuest } from './firstInvalidField'
import { messages } from './messages'

/** The supplier wants the name of every guest of every room. */
export function RoomsGuestsDetailsFormZantor() {
  const localize = useLocalize()
  const offer = useReactiveVar(useCheckout().offer)?.offer
  const rooms = useCheckoutFormValue((fields) => fields.roomsGuestsDetails)
  const isBookingOnBehalf = useCheckoutFormValue((fields) => fields.isBookingOnBehalf)
  return (
    // New inputs for new guests: the former ones remember that they were left empty.
    <CheckoutCard key={String(isBookingOnBehalf)} title={localize(messages.yourSelectedRooms)}>
      {getRoomsGuestsDetailsSortedByIndex(rooms).map((room, position) => (
        <Room key={room.index} room={room} offer={offer} isFirst={position === 0} />
      ))}
    </CheckoutCard>
  )
}

interface RoomProps {
  room: RoomGuestsDetails
  offer?: PricedZantorOffer
  isFirst: boolean
}

function Room({ room, offer, isFirst }: RoomProps) {
  const { index } = room
  const offered = offer?.rooms[index]
  return (
    <View style={[styles.room, !isFirst && styles.laterRoom]}>
      {!isFirst && <PriceDivider />}
      {offered && (
        <SupplierRoomName
          name={offered.name}
          nativeName={offered.nativeName}
          mealType={offer.mealType}
        />
      )}
      {room.adultGuests.map((guest, position) => (
        <NamedField key={position} name={fieldOfGuest(index, position)}>
          <Adult guest={guest} roomIndex={index} position={position} />
        </NamedField>
      ))}
      {room.childrenGuests.map((guest, position) => (
        <NamedField key={position} name={fieldOfGuest(index, room.adultGuests.length + position)}>
          <Child guest={guest} roomIndex={index} position={position} />
        </NamedField>
      ))}
    </View>
  )
}

interface GuestProps<Guest> {
  guest: Guest
  roomIndex: number
  position: number
}

function Adult({ guest, roomIndex, position }: GuestProps<AdultGuest>) {
  const localize = useLocalize()
  const { form } = useCheckout()
  const update = (change: Partial<AdultGuest>) =>
    updateGuest(form, roomIndex, 'adultGuests', position, change)
  const title = localize(messages.guest, { number: position + 1 })
  return (
    <View role="group" aria-label={title} style={styles.guest}>
      <CustomText role="heading" aria-level={3} text={title} fontType="semiBold" size="small" />
      <FormSelect
        label={localize(messages.andrede)}
        items={[
          { key: 'm', label: localize(messages.male) },
          { key: 'f', label: localize(messages.female) },
        ]}
        value={guest.title === 'MR' ? 'm' : 'f'}
        onValueChange={(key) => update({ title: key === 'm' ? 'MR' : 'MRS' })}
        isRequired
      />
      <Names guest={guest} update={update} testIDSuffix={String(position)} />
    </View>
  )
}

function Child({ guest, roomIndex, position }: GuestProps<ChildGuest>) {
  const localize = useLocalize()
  const { form } = useCheckout()
  const [child, age] = [localize(messages.child), localize(messages.childAge, { age: guest.age })]
  return (
    <View role="group" aria-label={`${child}, ${age}`} style={styles.guest}>
      <View accessible role="heading" aria-level={3} style={styles.child}>
        <CustomText text={child} fontType="semiBold" size="small" />
        <CustomText text={age} color={Colors.textGreyLight} size="small" />
      </View>
      <Names
        guest={guest}
        update={(change) => updateGuest(form, roomIndex, 'childrenGuests', position, change)}
      />
    </View>
  )
}

interface NamesProps {
  guest: GuestName
  update: (change: Partial<GuestName>) => void
  testIDSuffix?: string
}

function Names({ guest, update, testIDSuffix }: NamesProps) {
  const localize = useLocalize()
  const lastNameInput = useRef<TextInput>(null)
  return (
    <>
      <CustomTextInput
        {...nameInput}
        label={localize(messages.firstName)}
        value={guest.firstName}
        isValid={guest.isFirstNameValid}
        errorMessage={guest.firstNameErrorMessage}
        onChangeText={(firstName) =>
          update({ firstName, isFirstNameValid: true, firstNameErrorMessage: '' })
        }
        nextInputRef={lastNameInput}
        testID={testIDSuffix && `RoomsGuestsDetailsFormZantor.firstName${testIDSuffix}`}
      />
      <CustomTextInput
        {...nameInput}
        label={localize(messages.lastName)}
        value={guest.lastName}
        isValid={guest.isLastNameValid}
        errorMessage={guest.lastNameErrorMessage}
        onChangeText={(lastName) =>
          update({ lastName, isLastNameValid: true, lastNameErrorMessage: '' })
        }
        textInputRef={lastNameInput}
        testID={testIDSuffix && `RoomsGuestsDetailsFormZantor.lastName${testIDSuffix}`}
      />
    </>
  )
}

const nameInput = {
  size: 'small',
  withBorder: true,
  isRequired: true,
  autoCapitalize: 'words',
  autoComplete: 'off',
} as const

/** All other rooms and guests stay the very same objects, and so are not drawn again. */
function updateGuest(
  form: CheckoutForm,
  roomIndex: number,
  guests: 'adultGuests' | 'childrenGuests',
  position: number,
  change: Partial<AdultGuest>,
) {
  const changed = (room: RoomGuestsDetails) => ({
    ...room,
    [guests]: room[guests].map((guest, at) => (at === position ? { ...guest, ...change } : guest)),
  })
  checkoutFormSetters(form).setRoomsGuestsDetails(
    form().roomsGuestsDetails.map((room) => (room.index === roomIndex ? changed(room) : room)),
  )
}

const styles = StyleSheet.create({
  room: { gap: Sizes.gutter * 1.25 },
  laterRoom: { marginTop: Sizes.gutter / 2 },
  guest: { gap: Sizes.gutter / 2 },
  child: { flexDirection: 'row', gap: Sizes.gutter / 2 },
})
