import { StyleSheet } from 'react-native'
import { type UserBookingProcessConditionResponse } from '#/booking_operations/UserBookingProcessConditionsQuery'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors } from '#/ui/theme'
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
        <CustomButton
          text={localize(messages.registerWithCashbackBtn)}
          backgroundColor={Colors.greenQn}
          underlayColor={Colors.greenQn}
          icon={
            <CustomImage
              source={require('../../../assets/images/kelmora_logo.webp')}
              resizeMode="contain"
              tintColor={Colors.white}
              style={styles.logo}
            />
          }
          fullWidth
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
        <CustomButton text={localize(messages.userCannotBookBtn)} fullWidth onPress={goBack} />
      )}
    </Notice>
  )
}

const styles = StyleSheet.create({
  logo: { width: 20, height: 20 },
})
