import { type RefObject, useEffect, useRef, useState } from 'react'
import { useIntl } from 'react-intl'
import { Keyboard } from 'react-native'
import { useIsConnected } from '#/api/connectivity'
import {
  type CheckoutValidators,
  getInitialValidators,
  validateFormFields,
} from '#/checkout/form/checkoutFormValidators'
import { priceBlock } from '#/checkout/summary/CheckoutBookingDetails'
import { getFixedPriceDeal } from '#/display/property/deals'
import { useNavigate } from '#/navigation/useNavigate'
import { type BillingDetails } from '#/platform/card/cardTypes'
import { useCheckout } from '#/rooms/form/checkout'
import { type CheckoutFormFields } from '#/rooms/form/checkoutFormFields'
import { outdatePricedRooms } from '#/rooms/HotelDetailPricedRoomsQuery'
import { animateLayout } from '#/ui/animateLayout'
import { type FormScroller, useLeadToMistake } from '#/ui/forms/FormScrollView'
import { cardBlock, type CreditCardData, hasCardError } from '../method/cardBlock'
import { termsBlock } from '../notes/OfferTerms'
import { type Quote } from '../price/useQuote'
import { type Means, type Purchase } from '../purchase'
import { booksByItself } from './completion'
import { needsDealsTerms, planPayment } from './paymentPlan'
import { useCompletion } from './useCompletion'

interface Surroundings {
  purchase: Purchase
  means: Means
  quote: Quote
  list: RefObject<FormScroller | null>
  reloadBalances: () => void
}

/** Joins the complete button to the form: it checks what was entered and makes the order of it. */
export function useCompleteButton({ purchase, means, quote, list, ...screen }: Surroundings) {
  const intl = useIntl()
  const { returnTo } = useNavigate()
  const checkout = useCheckout()
  const isConnected = useIsConnected()
  const [validators, storeValidators] = useState(getInitialValidators)
  const [creditCardData, setCreditCardData] = useState<CreditCardData>()
  const [cardToShow, setCardToShow] = useState<object>()
  const blockToShow = useRef<string>(undefined)
  const leadToMistake = useLeadToMistake()
  const { property } = purchase
  const { calculation, paymentType } = quote

  const setValidators = (next: CheckoutValidators) => {
    if (next !== validators) animateLayout()
    storeValidators(next)
  }
  const showCheck = (check: CheckoutValidators) => {
    setValidators(check)
    if (hasCardError(check)) setCardToShow({})
    else if (check.hasErrors) leadToMistake()
  }
  // Only after the drawing is it known where the card lies.
  useEffect(() => {
    if (cardToShow) list.current?.scrollToField(cardBlock)
  }, [cardToShow, list])

  const {
    completion,
    press: pay,
    send,
  } = useCompletion({
    hotel: property.name,
    hasCard: creditCardData?.isValid === true,
    onScreenTask(step) {
      switch (step.task) {
        case 'updateOffer':
          return checkout.offer({ ...checkout.offer(), offer: step.offer })
        case 'reloadBalances':
          return screen.reloadBalances()
        case 'dropBalances':
          return quote.choose({ wantsDeal: false, appliedBalances: [] })
        case 'recalculate':
          return quote.askAgain()
        case 'showPrice':
          return void (blockToShow.current = priceBlock)
        case 'showTerms':
          return void (blockToShow.current = termsBlock)
        case 'outdatePricedRooms':
          return outdatePricedRooms()
        case 'returnToHotel':
          return returnTo('HotelDetails', {
            propertyId: property.id,
            propertyType: property.propertyType,
            isLossTold: true,
          })
        case 'setInvalidCreditCardData': {
          const declined = { checkTerms: true, requireCard: true, cardData: { isValid: false } }
          const check = validateFormFields(checkout.form, intl, declined)
          // Nothing is missing: the form was full when it was sent.
          return showCheck({ ...check, hasErrors: false })
        }
      }
    },
  })

  const plan =
    calculation && planPayment({ ...means, calculation, paymentType, isAurelis: property.aurelis })
  const needsPin = quote.appliedBalances.length > 0
  const noCbAndPjTermsAcceptanceNeeded = needsDealsTerms(
    calculation?.bookingDiscount ?? null,
    getFixedPriceDeal(property.dealTypes) !== undefined,
  )

  const press = () => {
    if (!plan) return
    const check = validateFormFields(checkout.form, intl, {
      checkTerms: true,
      noCbAndPjTermsAcceptanceNeeded,
      requireAurelisGuestsNumber:
        property.aurelis && (plan[0] === 'KELMORA_PSP' || plan[0] === 'DIRECT_PAYMENT'),
      requireCard: plan.some((way) => way === 'STRIPE'),
      cardData: creditCardData,
    })
    Keyboard.dismiss()
    showCheck(check)
    if (check.hasErrors) return

    pay({
      plan,
      input: quote.getBookingInput(false),
      needsPin,
      billingDetails: getBillingDetails(checkout.form()),
    })
  }

  return {
    /** Absent when no offered way can pay the booking. */
    press: plan && press,
    /** Such an order would fail and still seem to have booked. */
    isOff: !isConnected && plan?.some((way) => booksByItself({ plan, needsPin }, way)),
    completion,
    send,
    /** A dialog that fades gives the keyboard's focus back to the button. What it leads to gets it after that. */
    onModalHide() {
      if (blockToShow.current) list.current?.scrollToField(blockToShow.current)
      blockToShow.current = undefined
    },
    validators,
    setValidators,
    setCreditCardData,
    noCbAndPjTermsAcceptanceNeeded,
  }
}

function getBillingDetails(form: CheckoutFormFields): BillingDetails {
  return {
    name: form.billingName,
    email: form.email,
    phone: form.phone,
    address: {
      line1: form.billingStreet,
      line2: '',
      postalCode: form.billingZip,
      city: form.billingCity,
      state: '',
      country: form.billingCountry,
    },
  }
}
