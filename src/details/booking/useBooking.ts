import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { getPriceDealValueTotal } from '#/display/price/dealSums'
import { getPriceDeal } from '#/display/property/deals'
import { useNavigate } from '#/navigation/useNavigate'
import { type PricedRooms } from '#/rooms/HotelDetailPricedRoomsQuery'
import { beginCheckout, type Checkout } from '#/rooms/form/checkout'
import { adoptPricedRooms } from '#/rooms/selection/adoptPricedRooms'
import { getMissingCapacity, withoutFailedPrices } from '#/rooms/selection/roomsSelections'
import { useCheckoutState } from '#/rooms/selection/useCheckoutState'
import { type ZantorOfferSelection } from '#/rooms/selection/zantorOfferSelection'
import { useSearchFilters } from '#/search/searchFilters'
import { useHasCheckInPassed } from '#/search/stay'
import { useUser } from '#/session/userSession'
import { type GenericProperty } from '../GenericPropertyQuery'
import { type ScrollToSection } from '../scrolling/usePageScroll'
import { getPricedRooms, type PricedResult } from '../useHotel'
import { isChosen, type StayControls } from '../useStay'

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
  const search = useSearchFilters()
  const { id, aurelis, cashbackInfo, dealTypes, voyaroProperty, isCheckoutEnabled } = property
  const { stay, changeStay, waitingStay, aurelisDates, setAurelisDates } = stayControls
  const { dates, guests } = stay
  const priced = getPricedRooms(pricedResult)
  // In the club only dates that were chosen here can be booked.
  const hasCheckInPassed = useHasCheckInPassed(aurelis ? aurelisDates : (waitingStay ?? stay).dates)
  const [selections, setSelections] = useCheckoutState({ id, dates })
  const [linkableDate, setLinkableDate] = useState<string>()
  const [dialog, setDialog] = useState<'guestsWarning' | 'quendal' | 'comingSoon'>()
  const hasShownQuendal = useRef(false)
  const missingCapacity = getMissingCapacity(guests, selections)

  const adopt = useEffectEvent(({ pricedRoomsVoyaro }: PricedRooms) => {
    // The club's box makes its own selection of every result.
    if (aurelis) return
    setSelections((now) => adoptPricedRooms(now, pricedRoomsVoyaro?.rooms ?? [], guests))
  })
  useEffect(() => {
    if (priced) adopt(priced)
  }, [priced])

  function navigateToCheckoutOverview() {
    push('CheckoutOverview', {
      ...stay,
      checkout: beginCheckout(),
      property: { id, aurelis, cashbackInfo, dealTypes },
      checkInTime: voyaroProperty?.checkinTime,
      checkOutTime: voyaroProperty?.checkoutTime,
      roomsSelections: withoutFailedPrices(selections),
      setRoomsSelections: setSelections,
    })
  }

  function navigateToCheckoutDetails(isInquiry: boolean, checkout: Checkout) {
    if (!isCheckoutEnabled) return setDialog('comingSoon')
    push('CheckoutDetails', {
      ...stay,
      checkout,
      propertyId: id,
      roomsSelections: selections,
      isInquiry,
    })
  }

  function onOfferPress(selection: ZantorOfferSelection) {
    // A second offer can be touched while the first is still opening. The way back would lead to it.
    const inFront = navigation.getState()?.routes.at(-1)?.name
    if (inFront !== 'HotelDetails' && inFront !== 'RoomDetailsZantor') return
    const requestId = selection.requestId ?? priced?.pricedRoomsZantor?.requestId
    navigate('VerifyAvailability', {
      ...stay,
      propertyId: priced?.property.id ?? id,
      checkout: beginCheckout({ ...selection, requestId }),
    })
  }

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
    const needsNoPicker = isChosen(aurelisDates) || !voyaroProperty
    if (isCheckoutEnabled && needsNoPicker) scrollTo('HotelDetailsSearch')
    else openClubDatePicker()
  }

  function chooseNewDates() {
    if (aurelis) return openClubDatePicker()
    navigate('DateRangePicker', {
      dates: { checkIn: '', checkOut: '' },
      setDates: (chosen) => changeStay({ ...(waitingStay ?? stay), dates: chosen }),
    })
  }

  function applyWaitingStay() {
    if (waitingStay) changeStay(waitingStay)
    scrollTo('HotelDetailsSearch')
  }

  function openClubDatePicker() {
    if (!isCheckoutEnabled) return setDialog('comingSoon')
    navigate('DateRangePicker', {
      dates: aurelisDates,
      setDates: (chosen) => {
        setAurelisDates(chosen)
        search.setDates(chosen)
      },
      setLinkableDate,
      roomId: voyaroProperty?.rooms[0]?.id,
      theme: 'aurelis',
    })
    // A page that is covered cannot be scrolled everywhere.
    const stopWaiting = navigation.addListener('focus', () => {
      stopWaiting()
      scrollTo('HotelDetailsSearch')
    })
  }

  function onPickerDismiss() {
    if (hasShownQuendal.current || !priced?.property.voyaroProperty?.bonusesCount) return
    hasShownQuendal.current = true
    setDialog((open) => open ?? 'quendal')
  }

  const priceDeal = getPriceDeal(priced?.property.dealTypes)
  return {
    ...stayControls,
    pricedResult,
    priced,
    hasCheckInPassed,
    chooseNewDates,
    /** What was priced for another stay than the one that is asked for now makes way. */
    isChangeWaiting: waitingStay !== undefined && !hasCheckInPassed,
    applyWaitingStay,
    priceDealValueTotal: getPriceDealValueTotal(priceDeal?.dealValue, dates, guests.length),
    selections,
    setSelections,
    missingCapacity,
    linkableDate,
    setLinkableDate,
    /** One at a time. */
    dialog,
    hideDialog: () => setDialog(undefined),
    navigateToCheckoutOverview,
    navigateToCheckoutDetails,
    onOfferPress,
    onBottomButtonPress,
    onCheckAvailabilityPress,
    openClubDatePicker,
    onPickerDismiss,
  }
}
