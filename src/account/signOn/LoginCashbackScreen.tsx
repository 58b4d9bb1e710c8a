import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CustomText } from '#/ui/CustomText'
import { FormPage } from '#/ui/frames/FormPage'
import { TermsAndConditions } from '../TermsAndConditions'
import { messages } from './messages'
import { RebaticaButton } from './RebaticaButton'

export default function LoginCashbackScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const { referer = 'none' } = useRouteParams<'LoginCashback'>()

  return (
    <FormPage title={localize(messages.cashbackLogin)}>
      <CustomText text={localize(messages.cashbackLoginText)} size="small" />
      <TermsAndConditions interactive={false} />
      <RebaticaButton
        text={localize(messages.cashbackLogin)}
        showLogo
        onPress={() => navigate('CashbackAuth', { referer })}
      />
    </FormPage>
  )
}
