import { useRef } from 'react'
import { type IntlShape } from 'react-intl'
import { type TextInput, View } from 'react-native'
import { useOrder } from '#/api/useOrder'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { toValidators } from '#/ui/forms/validators'
import { FormPage } from '#/ui/frames/FormPage'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { Toast } from '#/ui/notices/Toast'
import { TextButton } from '#/ui/TextButton'
import { Colors } from '#/ui/theme'
import { contactValidators } from '../contactValidators'
import { EmailField, PasswordField } from '../forms/inputs'
import { useForm } from '../forms/useForm'
import { useLoginQuery } from './LoginQuery'
import { messages } from './messages'
import { useSignIn } from './useSignIn'

export default function LoginScreen() {
  const localize = useLocalize()
  const { navigate, returnTo } = useNavigate()
  const { referer = 'none', email: givenEmail = '' } = useRouteParams<'Login'>()
  const form = useForm({ email: givenEmail, password: '' }, validateFormFields)
  const passwordInput = useRef<TextInput>(null)
  const askForToken = useLoginQuery()
  const signIn = useSignIn()
  const { send, isSending } = useOrder()

  const logIn = () => {
    if (!form.check()) return
    void send({
      context: 'LoginScreen 1',
      answerContext: 'LoginScreen 2',
      run: () => askForToken(form.values),
      secrets: [form.values.password],
      endsInFront: true,
      onDone({ status, token }) {
        if (status === 'INVALID_PASSWORD_OR_EMAIL') {
          return Toast.showError(localize(messages.wrongCredentials), '')
        }
        if (!token) throw new Error('Empty token')
        signIn(token)
        navigate('LoginConfirmation', { referer })
      },
    })
  }
  const register = () => returnTo('Register', { referer })

  const title = referer === 'bookings' ? messages.signInToBookings : messages.signIn
  return (
    <FormPage
      title={localize(givenEmail ? messages.enterPassword : title)}
      headerRight={
        !givenEmail && (
          <NavBarTextButton intlText={messages.register} isActive={!isSending} onPress={register} />
        )
      }
      bottomBlock={
        !givenEmail && (
          <>
            <CustomText text={localize(messages.noAccountYet)} size="small" align="center" />
            <TextButton text={localize(messages.register)} onPress={register} />
          </>
        )
      }
      testID="LoginScreen.container"
      scrollViewTestID="LoginScreen.scrollView"
    >
      {givenEmail ? (
        <CustomText size="small" color={Colors.textGreyLight}>
          {localize(messages.loginSubtitle).trim()} <CustomText text={givenEmail} size="small" />.
        </CustomText>
      ) : (
        <EmailField
          {...form.field('email')}
          label={localize(messages.email)}
          nextInputRef={passwordInput}
          testID="LoginScreen.emailInput"
        />
      )}
      <PasswordField
        {...form.field('password')}
        label={localize(messages.password)}
        textInputRef={passwordInput}
        onSubmitEditing={logIn}
        testID="LoginScreen.passwordInput"
      />
      <CustomButton
        text={localize(messages.signIn)}
        showLoadingIndicator={isSending}
        onPress={logIn}
        testID="LoginScreen.loginButton"
      />
      <View>
        {referer === 'none' && (
          <TextButton
            text={localize(messages.forgotPassword)}
            onPress={() => navigate('ResetPassword')}
            testID="LoginScreen.forgotPasswordButton"
          />
        )}
        {!givenEmail && (
          <TextButton
            text={localize(messages.cashbackLogin)}
            onPress={() => navigate('LoginCashback', { referer })}
          />
        )}
      </View>
    </FormPage>
  )
}

function validateFormFields(fields: { email: string; password: string }, formatter: IntlShape) {
  const { email, required } = contactValidators(formatter, messages)
  return toValidators({
    email: email(fields.email),
    password: required(fields.password),
  })
}
