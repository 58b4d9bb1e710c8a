import { useState } from 'react'
import { useIntl } from 'react-intl'
import { usePersonalInfoGetQuery } from '#/account/PersonalInfoGetQuery'
import { QueryView } from '#/api/QueryView'
import { prepareChangedOfferParamsText } from '#/booking_operations/changedOfferParams'
import { CheckInPassed } from '#/checkout/CheckInPassed'
import { OwnCheckout } from '#/checkout/OwnCheckout'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { outdatePricedRooms } from '#/rooms/HotelDetailPricedRoomsQuery'
import { type Checkout } from '#/rooms/form/checkout'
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
  const { checkout, propertyId, dates, guests } = useRouteParams<'VerifyAvailability'>()
  // Each visit asks after the offer that was pressed: a changed one that was agreed to would lead straight
  // on to the form again, and nobody could go back.
  const [selection] = useState(() => checkout.offer())
  const profile = usePersonalInfoGetQuery()
  const hasCheckInPassed = useHasCheckInPassed(dates)
  useStatusBar('DarkContentWhite')

  if (!propertyId) return null
  if (!selection) return <LoadingIndicator />
  if (hasCheckInPassed) return <CheckInPassed />
  return (
    <OwnCheckout>
      <QueryView result={profile}>
        {({ user }) => (
          <VerifyAvailability
            checkout={checkout}
            chosen={{ propertyId, selection, stay: { dates, guests } }}
            user={user.auth.current}
          />
        )}
      </QueryView>
    </OwnCheckout>
  )
}

interface Props {
  checkout: Checkout
  chosen: ChosenOffer
  user: CheckoutUser
}

function VerifyAvailability({ checkout, chosen, user }: Props) {
  const intl = useIntl()
  const localize = useLocalize()
  const { navigate, replace, goBack, returnToTabs } = useNavigate()

  function goOn(open: typeof replace, selection: ZantorOfferSelection) {
    checkout.offer(selection)
    updateCheckoutFormFields(checkout, user)
    open('CheckoutDetails', { ...chosen.stay, checkout, propertyId: chosen.propertyId })
  }

  const { verdict, verifyAgain } = useVerdict(chosen, (verdict) => {
    if (verdict.kind === 'bookable') goOn(replace, verdict.selection)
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
            onPress={() => goOn(navigate, verdict.selection)}
          />
          <NoticeLink text={localize(messages.cancel)} onPress={returnToTabs} />
        </Notice>
      )
    default:
      return <LoadingIndicator />
  }
}
