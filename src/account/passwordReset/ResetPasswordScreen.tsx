import { type IntlShape } from 'react-intl'
import { useOrder } from '#/api/useOrder'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { toValidators } from '#/ui/forms/validators'
import { FormPage } from '#/ui/frames/FormPage'
import { contactValidators } from '../contactValidators'
import { EmailField } from '../forms/inputs'
import { useForm } from '../forms/useForm'
import { messages } from './messages'
import { useResetPasswordMutation } from './ResetPasswordMutation'

export default function ResetPasswordScreen() {
  const localize = useLocalize()
  const { navigate, replace } = useNavigate()
  const form = useForm({ email: '' }, validateFormFields)
  const [requestReset] = useResetPasswordMutation()
  const { send, isSending } = useOrder()

  const sendLink = () => {
    if (!form.check()) return
    const { email } = form.values
    void send({
      context: 'ResetPasswordScreen',
      run: () => requestReset({ email }),
      onDone({ user }, place) {
        if (place === 'closed') return
        if (user.resetPasswordRequest !== 'OK') {
          return form.showError('email', localize(messages.unknownEmail))
        }
        // Below the page of a link it waits until it is seen.
        const open = place === 'inFront' ? navigate : replace
        open('ResetPasswordConfirmation', { email })
      },
    })
  }

  return (
    <FormPage title={localize(messages.title)} testID="ResetPasswordScreen.container">
      <CustomText text={localize(messages.text)} size="small" />
      <EmailField
        {...form.field('email')}
        label={localize(messages.email)}
        onSubmitEditing={sendLink}
        testID="ResetPasswordScreen.emailInput"
      />
      <CustomButton
        text={localize(messages.linkForReset)}
        showLoadingIndicator={isSending}
        onPress={sendLink}
        testID="ResetPasswordScreen.button"
      />
    </FormPage>
  )
}

function validateFormFields({ email }: { email: string }, formatter: IntlShape) {
  return toValidators({ email: contactValidators(formatter, messages).email(email) })
}
