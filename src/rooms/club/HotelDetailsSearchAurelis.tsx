import { useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import type { AurelisRole } from '#/account/AurelisRoleQuery'
import { usePersonalInfoGetQuery } from '#/account/PersonalInfoGetQuery'
import { QueryView } from '#/api/QueryView'
import type { VoyaroPropertyType } from '#/display/property/propertyFields'
import { useLocalize } from '#/i18n/localization'
import { FieldText } from '#/search/form/FieldText'
import { SearchFieldDates } from '#/search/form/SearchFieldDates'
import { AlertBlock } from '#/ui/AlertBlock'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { CustomTextInput } from '#/ui/forms/CustomTextInput'
import { Colors, Sizes } from '#/ui/theme'
import type { Checkout } from '../form/checkout'
import type { PricedRoom } from '../pricedRoomsFields'
import { sectionStyles } from '../sectionStyles'
import type { RoomsSelections } from '../selection/roomsSelections'
import { ClubBookingButtons } from './ClubBookingButtons'
import { ClubPrice } from './ClubPrice'
import { getRoleLabel, getRoomData, toClubSelections } from './getRoomData'
import { messages } from './messages'
import { type ClubDates } from './useClubDates'

interface Props extends ClubDates {
  rooms: readonly PricedRoom[]
  userAurelisRole: AurelisRole
  /** A yacht can only be asked for. */
  propertyType?: VoyaroPropertyType | null
  /** Gets a new checkout, whose form is filled from the profile, and what is booked. */
  onReviewPress: (isInquiry: boolean, checkout: Checkout, selections: RoomsSelections) => void
  /** Called in place of opening the box's own date picker. */
  onNavigateToDatePicker?: () => void
}

/** Where a member of the club books a whole villa or yacht. */
export function HotelDetailsSearchAurelis({
  rooms,
  userAurelisRole,
  propertyType,
  onReviewPress,
  onNavigateToDatePicker,
  aurelisDates,
  linkableDate,
  openCalendar,
}: Props) {
  const localize = useLocalize()
  const profile = usePersonalInfoGetQuery()
  const [bookingNumber, setBookingNumber] = useState('')

  const roomData = getRoomData(rooms, userAurelisRole)
  const rateName = localize(getRoleLabel(userAurelisRole))
  const areDatesChosen = aurelisDates.checkIn !== '' && aurelisDates.checkOut !== ''
  const openDatePicker = onNavigateToDatePicker ?? (() => openCalendar(rooms[0]?.roomId))

  return (
    <View style={styles.box}>
      <CustomText
        text={localize(messages.addDates)}
        fontType="semiBold"
        role="heading"
        aria-level={2}
      />
      <Pressable
        role="button"
        onPress={openDatePicker}
        style={({ pressed }) => [styles.dates, pressed && sectionStyles.pressed]}
      >
        <FieldText
          text={localize(messages.checkinAndCheckout)}
          color={Colors.textGreyDarkCb}
          size="smaller"
        />
        <SearchFieldDates dates={aurelisDates} showIcon={false} isSmall />
      </Pressable>
      {linkableDate && (
        <>
          <AlertBlock alertType="warning" size="small" text={localize(messages.linkingNeeded)} />
          <CustomTextInput
            value={bookingNumber}
            onChangeText={setBookingNumber}
            label={localize(messages.bookingNumber)}
            autoCapitalize="characters"
            autoComplete="off"
            size="small"
            withBorder
          />
        </>
      )}
      {areDatesChosen &&
        (roomData ? (
          <ClubPrice roomData={roomData} rateName={rateName} isLinked={!!linkableDate} />
        ) : (
          <CustomText text={localize(messages.notAvailable)} color={Colors.red} size="small" />
        ))}
      <View style={styles.buttons}>
        <QueryView result={profile} loading={null}>
          {({ user }) =>
            areDatesChosen ? (
              <ClubBookingButtons
                user={user.auth.current}
                isYacht={propertyType === 'AURELIS_YACHT'}
                isBookable={roomData !== undefined}
                link={
                  linkableDate ? { linkableDate, bookingNumber: bookingNumber.trim() } : undefined
                }
                onReviewPress={(isInquiry, checkout) =>
                  onReviewPress(isInquiry, checkout, toClubSelections(roomData, rateName))
                }
              />
            ) : (
              <CustomButton
                text={localize(messages.checkAvailability)}
                onPress={openDatePicker}
                isAurelis
                fullWidth
              />
            )
          }
        </QueryView>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { gap: Sizes.gutter },
  dates: {
    paddingHorizontal: Sizes.gutter * 0.75,
    paddingVertical: Sizes.gutter / 2,
    borderWidth: 1,
    borderColor: Colors.grey,
    borderRadius: Sizes.inputBorderRadius,
  },
  // As high as a button, also while the profile is on its way.
  buttons: { minHeight: 53 },
})
