import { getNightsCount, type SearchDates } from '#/display/searchDates'
import { type CheckoutFormFields } from '#/rooms/form/checkoutFormFields'
import { type RoomGuestsDetails } from '#/rooms/form/roomsGuestsDetails'
import { type ZantorRoom } from '#/rooms/pricedRoomsFields'
import { type ChosenRooms, getChosenAmount } from '#/rooms/selection/chosenRooms'
import { type RoomSelection, type RoomsSelections } from '#/rooms/selection/roomsSelections'
import { type ZantorOfferSelection } from '#/rooms/selection/zantorOfferSelection'
import { getAdultsCount, getChildrenAge, type RoomGuests } from '#/search/roomGuests'
import {
  toCancelPoliciesInput,
  toPriceInput,
  type BookingInput,
  type PaymentId,
  type PriceInput,
} from './bookingInput'

/** What is booked, by whom, and what the person chose to pay with. */
export interface BookingInputSources extends ChosenRooms {
  dates: SearchDates
  guests: readonly RoomGuests[]
  propertyId: string
  form: CheckoutFormFields
  /** A property of the club. */
  isAurelis?: boolean
  usePriceDeal?: boolean
  /** The property's deal gives free nights. */
  isFixedPriceDeal?: boolean
  qzVoucherCode?: string
  evoucherAmt?: PriceInput
  evoucherOnBehalfOfMarketerAmt?: PriceInput
  cashbackAmt?: PriceInput
  /** Direvodiz. */
  benefitAmt?: PriceInput
  /** The e-payment that went before. */
  qzPaymentId?: PaymentId
  /** The input is only priced, not booked. */
  forPriceCalculation?: boolean
  isDeposit?: boolean
}

/** Every field is named below: the backend refuses an input that holds one which it does not know. */
export function formDataToBookingInput(sources: BookingInputSources): BookingInput {
  const priced = inputToPrice(sources)
  return sources.forPriceCalculation ? priced : inputToOrder(priced, sources)
}

/** Adds what the order alone says. New fields belong here: to type them asks for no price. */
function inputToOrder(
  { user, data }: BookingInput,
  { form, isDeposit }: BookingInputSources,
): BookingInput {
  // Every calculation tells the deposit. An order that did not name it would be charged in full.
  const deposit = isDeposit ? { isPriceDeal: false, isDeposit } : undefined
  return {
    user: { ...user, agb: form.termsAccepted },
    data: {
      ...data,
      arrivalTime: form.arrivalTime || undefined,
      comment: form.question || undefined,
      discountInput: data.discountInput ?? deposit,
    },
  }
}

/** Whatever changes in here asks for the price anew. */
function inputToPrice(sources: BookingInputSources): BookingInput {
  const { dates, form, roomsSelections, zantorOfferSelection } = sources
  return {
    user: {
      gender: form.gender,
      firstName: form.firstName,
      lastName: form.lastName,
      agb: false,
      city: form.city,
      country: Number(form.country),
      // The form's check lets pass the blank that a keyboard puts after a suggestion.
      email: form.email.trim(),
      street: form.street,
      telephone: form.phone,
      zip: form.zip,
      title: form.title || undefined,
      onBehalfUser: form.isBookingOnBehalf
        ? {
            firstName: form.guestFirstName,
            lastName: form.guestLastName,
            email: form.guestEmail.trim(),
          }
        : undefined,
    },
    data: {
      arrival: dates.checkIn,
      bonusIds: form.selectedBonuses,
      departure: dates.checkOut,
      discountInput: discountOf(sources),
      optionsVoyaro: roomsSelections && ownRoomsOf(roomsSelections, sources),
      optionsZantor: zantorOfferSelection && offerOf(zantorOfferSelection, sources),
      price: toPriceInput(getChosenAmount(sources)),
      propertyId: sources.propertyId,
      qzPaymentId: sources.qzPaymentId,
      billingCountryCode: form.billingCountry || undefined,
    },
  }
}

function discountOf(sources: BookingInputSources): BookingInput['data']['discountInput'] {
  const { usePriceDeal = false, isFixedPriceDeal = false, isDeposit = false } = sources
  const spent = {
    evoucherAmt: amountOf(sources.evoucherAmt),
    qzVoucherCode: sources.qzVoucherCode,
    benefitAmt: amountOf(sources.benefitAmt),
    evoucherOnBehalfOfMarketerAmt: amountOf(sources.evoucherOnBehalfOfMarketerAmt),
    cashbackAmt: amountOf(sources.cashbackAmt),
  }
  const hasDiscount =
    usePriceDeal || isFixedPriceDeal || Object.values(spent).some((each) => each !== undefined)
  if (!hasDiscount) return undefined

  return {
    ...spent,
    isPriceDeal: usePriceDeal && !isFixedPriceDeal,
    fixedPriceDealNights:
      usePriceDeal && isFixedPriceDeal ? getNightsCount(sources.dates) : undefined,
    isDeposit,
  }
}

const amountOf = (price?: PriceInput) => price && toPriceInput(price)

function ownRoomsOf(selections: RoomsSelections, { guests, form, isAurelis }: BookingInputSources) {
  const linkableBookingReference = form.linkableBookingReference || undefined
  if (isAurelis) {
    // The club lets its properties as a whole, to as many guests as the form says.
    const adults = Number(form.aurelisGuestsNumber)
    const options = selections.map(({ key }) => lineOf({ ...key, persons: adults }, 1, []))
    return { adults, childrenAges: [], options, linkableBookingReference }
  }
  return {
    adults: getAdultsCount(guests),
    childrenAges: getChildrenAge(guests),
    options: selections.flatMap(linesOf),
    linkableBookingReference,
  }
}

function linesOf({ key, roomsCount, roomsWithChildren }: RoomSelection) {
  const withoutChildren = roomsCount - roomsWithChildren.length
  return [
    ...(withoutChildren > 0 ? [lineOf(key, withoutChildren, [])] : []),
    ...roomsWithChildren.map(({ childrenAges }) => lineOf(key, 1, [...childrenAges])),
  ]
}

function lineOf(key: RoomSelection['key'], count: number, childrenAges: number[]) {
  const { rateId, roomId, persons } = key
  return { count, rateId, roomId, childrenAges, priceForPersons: persons }
}

function offerOf({ offer, requestId }: ZantorOfferSelection, { dates, form }: BookingInputSources) {
  return {
    meshId: offer.meshId,
    requestId: requestId ?? '',
    masterRateId: offer.masterRateId,
    rooms: offer.rooms.map((room, place) =>
      supplierRoomOf(
        room,
        form.roomsGuestsDetails.find(({ index }) => index === place),
      ),
    ),
    arrival: dates.checkIn,
    departure: dates.checkOut,
    mealType: offer.mealType,
    provider: offer.provider,
    cancelPolicies: offer.cancelPolicies.map(toCancelPoliciesInput),
  }
}

function supplierRoomOf({ roomType, rateId, notes }: ZantorRoom, guests?: RoomGuestsDetails) {
  const { adultGuests = [], childrenGuests = [] } = guests ?? {}
  return {
    roomType,
    rateId,
    adultGuests: adultGuests.map(({ firstName, lastName, title }) => ({
      firstName,
      lastName,
      title,
    })),
    childrenGuests: childrenGuests.map(({ firstName, lastName, age }) => ({
      firstName,
      lastName,
      age,
    })),
    notes: notes
      .filter((note) => note !== null)
      .map(({ validFrom, validTo, noteType, text }) => ({
        validFrom,
        validTo,
        noteType,
        text: text.map(({ text }) => ({ text })),
      })),
  }
}
