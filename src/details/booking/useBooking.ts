/*
 * Brings together the chosen rooms, the open dialog and the handlers that lead from the page to a
 * checkout. Selections come from useChosenRooms; the handlers weigh them against the property, the
 * user and the priced result, and then scroll, open a dialog or navigate. Own rooms go to
 * CheckoutOverview, supplier offers go through VerifyAvailability, and CheckoutDetails is opened
 * with rooms that the caller supplies.
 */
import { useNavigation } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { whenInFront } from '#/navigation/whenInFront'
import { useNavigate } from '#/navigation/useNavigate'
import { beginCheckout, type Checkout } from '#/rooms/form/checkout'
import {
  getMissingCapacity,
  type RoomsSelections,
  withoutFailedPrices,
} from '#/rooms/selection/roomsSelections'
import { type ZantorOfferSelection } from '#/rooms/selection/zantorOfferSelection'
import { useHasCheckInPassed } from '#/search/stay'
import { useUser } from '#/session/userSession'
import { type GenericProperty } from '../GenericPropertyQuery'
import { type ScrollToSection } from '../scrolling/usePageScroll'
import { getPricedRooms, type PricedResult } from '../useHotel'
import { isChosen, type StayControls } from '../useStay'
import { useChosenRooms } from './useChosenRooms'

/**
 * Derived from the hook, so components that pick members from it stop compiling when a member they
 * use is renamed or removed.
 */
export type BookingControls = ReturnType<typeof useBooking>

/** What has been chosen on the page, and the ways from there to the checkout. */
export function useBooking(
  property: GenericProperty,
  pricedResult: PricedResult,
  stayControls: StayControls,
  scrollTo: ScrollToSection,
) {
  const { navigate, push } = useNavigate()
  const navigation = useNavigation()
  const [user] = useUser()
  const { id, aurelis, cashbackInfo, dealTypes, voyaroProperty, isCheckoutEnabled } = property
  const { stay, chosenStay, changeStay, clubDates } = stayControls
  const priced = getPricedRooms(pricedResult)
  // In the club only dates that were chosen here can be booked.
  const hasCheckInPassed = useHasCheckInPassed(aurelis ? clubDates.aurelisDates : chosenStay.dates)
  // Rooms belong to the searched stay, not to the draft in chosenStay, because the prices were
  // asked for that stay.
  const [selections, setSelections] = useChosenRooms(property, stay, priced)
  const [dialog, setDialog] = useState<'guestsWarning' | 'quendal' | 'comingSoon'>()
  const hasShownQuendal = useRef(false)
  const missingCapacity = getMissingCapacity(stay.guests, selections)

  // Makes no checks of its own; onBottomButtonPress makes them before calling it. The setter
  // travels along so that the checkout can change the rooms chosen here.
  function navigateToCheckoutOverview() {
    push('CheckoutOverview', {
      ...stay,
      checkout: beginCheckout(),
      property: { id, aurelis, cashbackInfo, dealTypes },
      checkInTime: voyaroProperty?.checkinTime,
      checkOutTime: voyaroProperty?.checkoutTime,
      roomsSelections: withoutFailedPrices(selections),
      setRoomsSelections: setSelections,
      arePricesOutdated: pricedResult.isOutdated,
    })
  }

  function navigateToCheckoutDetails(
    isInquiry: boolean,
    checkout: Checkout,
    roomsSelections: RoomsSelections,
  ) {
    // Repeated here because the club's block calls this function directly, without passing through
    // onBottomButtonPress.
    if (!isCheckoutEnabled) return setDialog('comingSoon')
    push('CheckoutDetails', {
      ...stay,
      checkout,
      propertyId: id,
      roomsSelections,
      isInquiry,
      arePricesOutdated: pricedResult.isOutdated,
    })
  }

  function onOfferPress(selection: ZantorOfferSelection) {
    // A second offer can be touched while the first is still opening. The way back would lead to it.
    const inFront = navigation.getState()?.routes.at(-1)?.name
    // After a first touch VerifyAvailability is the last route, so a second touch ends here. The
    // room details are let through because an offer may be taken from there too.
    if (inFront !== 'HotelDetails' && inFront !== 'RoomDetailsZantor') return
    // The offer's own requestId takes precedence over that of the page's answer. It is spread in
    // after the selection below, so the resolved value is the one that counts.
    const requestId = selection.requestId ?? priced?.pricedRoomsZantor?.requestId
    navigate('VerifyAvailability', {
      ...stay,
      propertyId: priced?.property.id ?? id,
      checkout: beginCheckout({ ...selection, requestId }),
    })
  }

  // The order of the checks matters: log-in, then whether checkout is open, then rooms, then beds.
  // With rooms chosen and a missing capacity of 2 the warning opens; with 0 the overview does.
  function onBottomButtonPress() {
    if (user.kind === 'Anonymous') return scrollTo('UserNotRegisteredBlock')
    if (!isCheckoutEnabled) return setDialog('comingSoon')
    if (property.propertyType === 'ZANTOR' || selections.length === 0) {
      return scrollTo('HotelDetailsRoomSelection')
    }
    if (missingCapacity > 0) return setDialog('guestsWarning')
    navigateToCheckoutOverview()
  }

  function onCheckAvailabilityPress() {
    // Scrolling is enough if club dates were already chosen or there is no property data to open a
    // calendar for. Otherwise the picker comes first.
    const needsNoPicker = isChosen(clubDates.aurelisDates) || !voyaroProperty
    if (isCheckoutEnabled && needsNoPicker) scrollTo('HotelDetailsSearch')
    else openClubDatePicker()
  }

  function chooseNewDates() {
    if (aurelis) return openClubDatePicker()
    navigate('DateRangePicker', {
      dates: { checkIn: '', checkOut: '' },
      // Calls changeStay rather than setChosenStay, so the new dates apply without a press on the
      // search button. The picker starts with empty dates, which keeps the passed ones from being
      // preselected.
      setDates: (chosen) => changeStay({ ...chosenStay, dates: chosen }),
    })
  }

  function openClubDatePicker() {
    if (!isCheckoutEnabled) return setDialog('comingSoon')
    // The calendar is opened for the first room, or without a room id when the list is empty.
    clubDates.openCalendar(voyaroProperty?.rooms[0]?.id)
    // A page that is covered cannot be scrolled everywhere.
    whenInFront(navigation, () => scrollTo('HotelDetailsSearch'))
  }

  function onPickerDismiss() {
    // Shown at most once while the page is mounted, and not at all for a bonus count of 0 or none.
    // The flag is set even if another dialog is open, which then stays and is not followed by this
    // one.
    if (hasShownQuendal.current || !priced?.property.voyaroProperty?.bonusesCount) return
    hasShownQuendal.current = true
    setDialog((open) => open ?? 'quendal')
  }

  return {
    hasCheckInPassed,
    chooseNewDates,
    selections,
    setSelections,
    missingCapacity,
    /** One at a time. */
    dialog,
    hideDialog: () => setDialog(undefined),
    navigateToCheckoutOverview,
    navigateToCheckoutDetails,
    onOfferPress,
    onBottomButtonPress,
    onCheckAvailabilityPress,
    onPickerDismiss,
  }
}
