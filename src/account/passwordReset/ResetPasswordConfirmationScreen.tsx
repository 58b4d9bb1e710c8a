import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CustomText } from '#/ui/CustomText'
import { ConfirmationPage } from '../forms/ConfirmationPage'
import { messages } from './messages'

export default function ResetPasswordConfirmationScreen() {
  const localize = useLocalize()
  const { returnTo } = useNavigate()
  const { email } = useRouteParams<'ResetPasswordConfirmation'>()
  return (
    <ConfirmationPage
      title={localize(messages.checkYourInbox)}
      text={localize(messages.sentToEmail, {
        email: <CustomText key="email" text={email} size="small" fontType="semiBold" />,
      })}
      buttonText={localize(messages.backToLogin)}
      onPress={() => returnTo('Login')}
      testID="ResetPasswordConfirmationScreen.container"
    />
  )
}
