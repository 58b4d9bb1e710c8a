import { RebaticaButton } from '#/account/signOn/RebaticaButton'
import { type UserBookingProcessConditionResponse } from '#/booking_operations/UserBookingProcessConditionsQuery'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { messages } from './messages'
import { Notice, NoticeLink } from './Notice'

export function CannotBookNotice({
  conditions,
}: {
  conditions: UserBookingProcessConditionResponse
}) {
  const localize = useLocalize()
  const { navigate, goBack } = useNavigate()
  const { validationMessage, showRebaticaRegistration, showCustomerCareLink } = conditions

  return (
    <Notice
      title={localize(messages.userCannotBookTitle)}
      text={validationMessage || localize(messages.userCannotBookDescription)}
    >
      {showRebaticaRegistration && (
        <RebaticaButton
          text={localize(messages.registerWithCashbackBtn)}
          showLogo
          onPress={() => navigate('RegisterCashback', { referer: 'verifyAvailability' })}
        />
      )}
      {showCustomerCareLink && (
        <NoticeLink
          text={localize(messages.customerServiceLink)}
          onPress={() => navigate('ContactOptions')}
        />
      )}
      {!showRebaticaRegistration && !showCustomerCareLink && (
        <CustomButton text={localize(messages.userCannotBookBtn)} onPress={goBack} />
      )}
    </Notice>
  )
}
