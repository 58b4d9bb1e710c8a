/*
 * Holds the form of the details step and decides what a press on its button does. Both ways out
 * start with the same check of the form, which stores the verdicts for the blocks to show and
 * scrolls to the first mistake. A booking then navigates to the payment with the checkout, the
 * selections and a snapshot of the property, while an inquiry is turned into a booking input and
 * sent from here. The selections live in state, so that prices renewed for an inquiry reach both
 * the summary and the input.
 */
import { useEffect, useRef, useState } from 'react'
import { useIntl } from 'react-intl'
import { LayoutAnimation, type ScrollViewProps, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { formDataToBookingInput } from '#/booking_operations/formDataToBookingInput'
import { mapBonuses } from '#/display/bonuses/mapBonuses'
import { dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useCheckout } from '#/rooms/form/checkout'
import { checkoutFormSetters } from '#/rooms/form/checkoutFormFields'
import { type ChosenRooms } from '#/rooms/selection/chosenRooms'
import { withoutFailedPrices } from '#/rooms/selection/roomsSelections'
import { useCheckoutState } from '#/rooms/selection/useCheckoutState'
import { type Stay } from '#/search/stay'
import { localConfiguration } from '#/session/localConfiguration'
import { type FormScroller, FormScrollView } from '#/ui/forms/FormScrollView'
import { defaultTitleOutputPosY } from '#/ui/frames/frameSizes'
import { Elements, Sizes } from '#/ui/theme'
import { BonusesPicker } from '../bonuses/BonusesPicker'
import { CheckoutCard } from '../CheckoutCard'
import { CheckoutCompleteSection } from '../completion/CheckoutCompleteSection'
import { ErrorBlock } from '../ErrorBlock'
import { CheckoutAskQuestion } from '../form/CheckoutAskQuestion'
import { CheckoutForm } from '../form/CheckoutForm'
import {
  type CheckoutValidators,
  getInitialValidators,
  validateFormFields,
} from '../form/checkoutFormValidators'
import { type FieldPlace, findFirstInvalidField } from '../form/firstInvalidField'
import { RoomsGuestsDetailsFormZantor } from '../form/RoomsGuestsDetailsFormZantor'
import { CheckoutInquiryDetails } from '../summary/CheckoutInquiryDetails'
import { CheckoutPropertyDetails } from '../summary/CheckoutPropertyDetails'
import { canUsePriceDeal } from './bookingGate'
import { CompleteInquiry } from './CompleteInquiry'
import { type CheckoutProperty, type Customer } from './GetGenericPropertyQuery'
import { messages } from '../messages'
import { takePropertySnapshot } from './propertySnapshot'

interface Props {
  /**
   * The selections in here are only the starting state. What is shown and sent comes from
   * useCheckoutState.
   */
  stay: ChosenRooms & Stay
  property: CheckoutProperty
  customer: Customer
  isInquiry: boolean
  /**
   * Matters to an inquiry only, as the booking branch does not read it.
   */
  arePricesOutdated?: boolean
  isOnlyEvoucherUsable: boolean
  scrollProps: ScrollViewProps
}

/** The blocks of the step. It reads the form only at a press, so that typing does not draw it. */
export function DetailsForm({ stay, property, customer, isInquiry, ...props }: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const checkout = useCheckout()
  const { bottom } = useSafeAreaInsets()
  const { dates, guests, zantorOfferSelection } = stay
  const [selections, setSelections] = useCheckoutState({
    id: property.id,
    dates,
    state: stay.roomsSelections,
  })
  // The state hook has to run for every stay. One that came without selections stays without them
  // here, whatever the hook returns.
  const roomsSelections = stay.roomsSelections && selections
  const isAurelis = property.aurelis
  // With a Zantor offer the form below is drawn without isAurelis, so the number of guests is not
  // required there, even if the property is an Aurelis one.
  const asksForClubGuests = isAurelis && !zantorOfferSelection
  const { verdicts, scroller, checkForm } = useFormCheck(asksForClubGuests)

  const proceedToPayment = () => {
    if (!checkForm()) return
    // Until the billing address is edited it follows the customer's own, copied at each successful
    // press. This has to happen before the navigation, as the payment step gets this same
    // checkout.
    const { street, zip, city, isBillingAddressEdited } = checkout.form()
    if (!isBillingAddressEdited) {
      checkoutFormSetters(checkout.form).setBillingAddress(street, zip, city, '')
    }
    // Unlike the inquiry, a booking hands on its selections through withoutFailedPrices. An active
    // campaign turns the price deal off whatever the customer has. Without an offer the points
    // needed are undefined, which canUsePriceDeal takes as 0, so a balance of 0 is enough at this
    // point.
    navigate('CheckoutDetailsPayment', {
      checkout,
      dates,
      guests,
      roomsSelections: roomsSelections && withoutFailedPrices(roomsSelections),
      property: takePropertySnapshot(property),
      isPriceDealEnabled:
        !localConfiguration().campaignIsActive &&
        canUsePriceDeal(customer, property.dealTypes, zantorOfferSelection?.priceDealValueTotal),
    })
  }
  // Checks as a side effect: a press with mistakes shows them and gives undefined, and
  // CompleteInquiry then sends nothing. The current selections must come after the spread of the
  // stay, or the prices from the route would be sent instead of the renewed ones.
  const readInquiry = () =>
    checkForm()
      ? formDataToBookingInput({
          ...stay,
          roomsSelections,
          propertyId: property.id,
          form: checkout.form(),
          isAurelis,
        })
      : undefined

  const fromDate = dayjs(dates.checkIn)
  const summary = { fromDate, toDate: dayjs(dates.checkOut), guests, roomsSelections, isAurelis }
  const completion = {
    ...verdicts,
    isAurelis,
    showCancelButton: false,
    testIDPrefix: 'CheckoutDetailsScreen',
  }
  // Counts the bonuses after mapping, so that the picker is not drawn with nothing to pick.
  const hasBonuses =
    property.propertyType === 'VOYARO' &&
    mapBonuses(property.voyaroProperty?.bonuses.items).length > 0

  // The props from the screen are spread first, so the ref, the test id and the content style set
  // here win over any of the same name.
  return (
    <FormScrollView
      {...props.scrollProps}
      ref={scroller}
      testID="CheckoutDetailsScreen.scrollView"
      contentContainerStyle={[styles.blocks, { paddingBottom: bottom + 2 * Sizes.gutter }]}
    >
      {props.isOnlyEvoucherUsable && (
        <ErrorBlock text={localize(messages.paymentMethodsOnlyEvoucherAvailable)} />
      )}
      <CheckoutPropertyDetails property={property} />
      {verdicts.validators.hasErrors && <ErrorBlock text={localize(messages.mainError)} />}
      {zantorOfferSelection ? (
        <>
          <CheckoutForm {...verdicts} />
          <RoomsGuestsDetailsFormZantor />
        </>
      ) : (
        <>
          <CheckoutForm
            {...verdicts}
            isAurelis={isAurelis}
            aurelisMaxPersonsPerProperty={property.aurelisMaxPersonsPerProperty}
            isInquiry={isInquiry}
            bottomBlock={isInquiry && <CheckoutInquiryDetails {...summary} />}
          />
          {hasBonuses && <BonusesPicker propertyId={property.id} isAurelis={isAurelis} />}
          {isInquiry && (
            <>
              <CheckoutAskQuestion fromDate={fromDate} isInquiry />
              <CheckoutCard>
                <CheckoutInquiryDetails {...summary} showAllDetails={false} />
              </CheckoutCard>
            </>
          )}
        </>
      )}
      {isInquiry ? (
        <CompleteInquiry
          {...completion}
          propertyId={property.id}
          stay={{ dates, guests }}
          selections={selections}
          setSelections={setSelections}
          arePricesOutdated={props.arePricesOutdated}
          readInquiry={readInquiry}
        />
      ) : (
        <CheckoutCompleteSection {...completion} onCompleteBookingPress={proceedToPayment} />
      )}
    </FormScrollView>
  )
}

/** Checks the form, and leads to its first mistake. The terms are a matter of the payment step. */
function useFormCheck(requireAurelisGuestsNumber: boolean) {
  const formatter = useIntl()
  const { form } = useCheckout()
  const scroller = useRef<FormScroller>(null)
  const [validators, storeValidators] = useState(getInitialValidators)
  // The effect below compares this by identity, so it scrolls when a check stores another object,
  // and not when the form is merely drawn again.
  const [mistake, setMistake] = useState<FieldPlace>()

  // Only once the error lines are drawn is it known where the field lies.
  useEffect(() => {
    if (mistake) scroller.current?.scrollToField(mistake.name, mistake.distance)
  }, [mistake])

  // The animation has to be set up before the state changes, as it applies to the next layout. The
  // form blocks get this setter too, so error lines they bring up move in the same way.
  const setValidators = (next: CheckoutValidators) => {
    if (next.hasErrors) LayoutAnimation.easeInEaseOut()
    storeValidators(next)
  }
  // The answer comes from the fresh result and not from the state, which still holds the former
  // verdicts until the next render.
  const checkForm = () => {
    const found = validateFormFields(form, formatter, {
      requireAurelisGuestsNumber,
    })
    setValidators(found)
    setMistake(findFirstInvalidField(found, form().roomsGuestsDetails))
    return !found.hasErrors
  }
  return { verdicts: { validators, setValidators }, scroller, checkForm }
}

/**
 * The bottom padding is added at render, as it depends on the safe area inset.
 */
const styles = StyleSheet.create({
  blocks: {
    ...Elements.column,
    gap: Sizes.gutter,
    paddingHorizontal: Sizes.gutter,
    paddingTop: defaultTitleOutputPosY + Sizes.gutter,
  },
})
