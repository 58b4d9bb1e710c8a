import { StyleSheet } from 'react-native'
import { config } from '#/config'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { openAddress } from '#/platform/openAddress'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { FormPage } from '../forms/FormPage'
import { TextLink } from '../forms/TextLink'
import { TermsAndConditions } from '../TermsAndConditions'
import { messages } from './messages'

/** Members of the club log in through the cashback programme. */
export default function LoginAurelisScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const { referer = 'none' } = useRouteParams<'LoginAurelis'>()

  return (
    <FormPage title={localize(messages.aurelisLogin)}>
      <CustomText text={localize(messages.aurelisLoginText)} size="small" />
      <TermsAndConditions interactive={false} isAurelis />
      <CustomButton
        text={localize(messages.aurelisLogin)}
        isAurelis
        icon={
          <CustomImage
            source={require('../../../assets/images/aurelis/aurelis-sm.webp')}
            style={styles.logo}
          />
        }
        onPress={() => navigate('CashbackAuth', { referer })}
      />
      <TextLink
        text={localize(messages.notAurelisMemberYet)}
        isAurelis
        onPress={() => void openAddress(config.AURELIS_URL)}
      />
    </FormPage>
  )
}

const styles = StyleSheet.create({
  logo: { width: 20, height: 20 },
})
