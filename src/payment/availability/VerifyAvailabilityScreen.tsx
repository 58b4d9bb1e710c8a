import { useRef } from 'react'
import { useIntl } from 'react-intl'
import { usePersonalInfoGetQuery } from '#/account/PersonalInfoGetQuery'
import { QueryView } from '#/api/QueryView'
import { prepareChangedOfferParamsText } from '#/booking_operations/changedOfferParams'
import { CheckInPassed } from '#/checkout/CheckInPassed'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { outdatePricedRooms } from '#/rooms/HotelDetailPricedRoomsQuery'
import { takeOverOfferRooms } from '#/rooms/form/takeOverOfferRooms'
import { useKeptForm } from '#/rooms/form/useKeptForm'
import { updateCheckoutFormFields, type CheckoutUser } from '#/rooms/form/updateCheckoutFormFields'
import { type ZantorOfferSelection } from '#/rooms/selection/zantorOfferSelection'
import { useHasCheckInPassed } from '#/search/stay'
import { CustomButton } from '#/ui/CustomButton'
import { messages as uiMessages } from '#/ui/messages'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { showDefaultErrorToastMessage } from '#/ui/notices/errorToast'
import { useStatusBar } from '#/ui/statusBar'
import { CannotBookNotice } from './CannotBookNotice'
import { messages } from './messages'
import { Notice, NoticeLink } from './Notice'
import { useVerdict } from './useVerdict'
import { type ChosenOffer } from './verifyOffer'

/** Stands between a supplier's offer and its checkout, and is seen only while it asks or objects. */
export default function VerifyAvailabilityScreen() {
  const {
    propertyId,
    zantorOfferSelection: selection,
    ...stay
  } = useRouteParams<'VerifyAvailability'>()
  const profile = usePersonalInfoGetQuery()
  const hasCheckInPassed = useHasCheckInPassed(stay.dates)
  useStatusBar('DarkContentWhite')
  useKeptForm()

  if (!propertyId) return null
  if (!selection) return <LoadingIndicator />
  if (hasCheckInPassed) return <CheckInPassed />
  return (
    <QueryView result={profile}>
      {({ user }) => (
        <VerifyAvailability chosen={{ propertyId, selection, stay }} user={user.auth.current} />
      )}
    </QueryView>
  )
}

function VerifyAvailability({ chosen, user }: { chosen: ChosenOffer; user: CheckoutUser }) {
  const intl = useIntl()
  const localize = useLocalize()
  const { navigate, replace, goBack, returnToTabs } = useNavigate()
  const hasBegunCheckout = useRef(false)

  function beginCheckout(open: typeof replace, zantorOfferSelection: ZantorOfferSelection) {
    // Who comes back from the form and goes on again finds what was typed.
    if (hasBegunCheckout.current) takeOverOfferRooms(zantorOfferSelection.offer)
    else updateCheckoutFormFields(user, zantorOfferSelection)
    hasBegunCheckout.current = true
    open('CheckoutDetails', {
      ...chosen.stay,
      propertyId: chosen.propertyId,
      zantorOfferSelection,
    })
  }

  const { verdict, verifyAgain } = useVerdict(chosen, (verdict) => {
    if (verdict.kind === 'bookable') beginCheckout(replace, verdict.selection)
    // The hotel's page still shows the offer as it was.
    if (verdict.kind === 'unavailable' || verdict.kind === 'changed') outdatePricedRooms()
    if (verdict.kind === 'notChecked') showDefaultErrorToastMessage(intl)
  })

  switch (verdict?.kind) {
    case 'userCannotBook':
      return <CannotBookNotice conditions={verdict.conditions} />
    case 'unavailable':
      return (
        <Notice title={localize(messages.warning)} text={localize(messages.unexpectedErrorMessage)}>
          <CustomButton text={localize(messages.unexpectedErrorButton)} onPress={goBack} />
        </Notice>
      )
    case 'notChecked':
      return (
        <Notice title={localize(messages.warning)} text={localize(messages.notChecked)}>
          <CustomButton text={localize(uiMessages.tryAgain)} onPress={verifyAgain} />
        </Notice>
      )
    case 'changed':
      return (
        <Notice
          testID="VerifyAvailabilityScreen.container"
          title={localize(messages.title)}
          text={`${localize(messages.text)}\n\n${prepareChangedOfferParamsText(verdict.changes, localize)}`}
        >
          <CustomButton
            text={localize(messages.continue)}
            onPress={() => beginCheckout(navigate, verdict.selection)}
          />
          <NoticeLink text={localize(messages.cancel)} onPress={returnToTabs} />
        </Notice>
      )
    default:
      return <LoadingIndicator />
  }
}
