import { StyleSheet } from 'react-native'
import { config } from '#/config'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { openAddress } from '#/platform/otherApps/openAddress'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { FormPage } from '#/ui/frames/FormPage'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { TextButton } from '#/ui/TextButton'
import { Colors } from '#/ui/theme'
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
      <TextButton
        text={localize(messages.notAurelisMemberYet)}
        color={Colors.black}
        underlined
        onPress={() => void openAddress(config.AURELIS_URL)}
      />
    </FormPage>
  )
}

const styles = StyleSheet.create({
  logo: { width: 20, height: 20 },
})
