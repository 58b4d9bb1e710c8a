import { useRef } from 'react'
import { type TextInput } from 'react-native'
import { useOrder } from '#/api/useOrder'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { setToken } from '#/session/storageItems'
import { useUser } from '#/session/userSession'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { FormPage } from '#/ui/frames/FormPage'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { Toast } from '#/ui/notices/Toast'
import { TextButton } from '#/ui/TextButton'
import { Colors } from '#/ui/theme'
import { ConfirmationField, EmailField, PasswordField } from '../forms/inputs'
import { useForm } from '../forms/useForm'
import { useLoginLookUp } from '../login/LoginQuery'
import { TermsAndConditions } from '../TermsAndConditions'
import { messages } from './messages'
import { type RegisterFormFields, validateFormFields } from './RegisterFormValidators'
import { useRegistrationMutation } from './RegistrationMutation'

export default function RegisterScreen() {
  const localize = useLocalize()
  const { navigate, returnTo, replace } = useNavigate()
  const { referer = 'none', email: givenEmail = '' } = useRouteParams<'Register'>()
  const [, dispatch] = useUser()
  const form = useForm<RegisterFormFields>(
    { email: givenEmail, password: '', confirmPassword: '', termsAccepted: false },
    validateFormFields,
  )
  const { email, password, termsAccepted } = form.values
  const passwordInput = useRef<TextInput>(null)
  const confirmationInput = useRef<TextInput>(null)
  const [submitUser] = useRegistrationMutation()
  const lookUpLogin = useLoginLookUp()
  const { send, isSending } = useOrder()

  const register = () => {
    if (!form.check()) return
    void send({
      context: 'RegisterScreen',
      run: async () => (await submitUser({ email, password }))?.user.registerUser,
      async lookUp() {
        const token = await lookUpLogin({ email, password })
        return token ? { status: 'OK' as const, token } : undefined
      },
      looksByLogin: true,
      secrets: [password],
      endsInFront: true,
      onDone({ status, token }) {
        if (status === 'EMAIL_ALREADY_EXISTS') {
          const inUse = localize(messages.emailAlreadyInUse)
          return givenEmail ? Toast.showError(inUse, '') : form.showError('email', inUse)
        }
        if (status !== 'OK') throw new Error(status)
        if (!token) throw new Error('Empty token')
        setToken(token)
        dispatch({ type: 'SignIn', token })
        replace('RegistrationConfirmationScreen', { referer })
      },
    })
  }
  const logIn = () => returnTo('Login', { referer })

  return (
    <FormPage
      title={localize(givenEmail ? messages.createPassword : messages.newAccount)}
      headerRight={
        !givenEmail && (
          <NavBarTextButton intlText={messages.login} isActive={!isSending} onPress={logIn} />
        )
      }
      bottomBlock={
        !givenEmail && (
          <>
            <CustomText text={localize(messages.gotAccount)} size="small" align="center" />
            <TextButton text={localize(messages.login)} onPress={logIn} />
          </>
        )
      }
      testID="RegisterScreen.container"
    >
      {givenEmail ? (
        <CustomText size="small" color={Colors.textGreyLight}>
          {localize(messages.registerSubtitle1).trim()}{' '}
          <CustomText text={givenEmail} size="small" />.{' '}
          {localize(messages.registerSubtitle2).trim()}
        </CustomText>
      ) : (
        <EmailField
          {...form.field('email')}
          label={localize(messages.email)}
          nextInputRef={passwordInput}
          testID="RegisterScreen.emailInput"
        />
      )}
      <PasswordField
        {...form.field('password')}
        label={localize(messages.password)}
        isNew
        textInputRef={passwordInput}
        nextInputRef={confirmationInput}
        testID="RegisterScreen.passwordInput"
      />
      <ConfirmationField
        {...form.field('confirmPassword')}
        label={localize(messages.confirmPassword)}
        password={password}
        mismatchMessage={localize(messages.passwordsAreDifferent)}
        textInputRef={confirmationInput}
        onSubmitEditing={register}
        testID="RegisterScreen.confirmPasswordInput"
      />
      <TermsAndConditions
        {...form.validators.termsAccepted}
        termsAccepted={termsAccepted}
        toggleTerms={() => form.set('termsAccepted', !termsAccepted)}
        checkmarkTestIdSuffix="terms"
        touchableTestId="RegisterScreen.termsCheckmark"
      />
      <CustomButton
        text={localize(messages.createNewAccount)}
        showLoadingIndicator={isSending}
        onPress={register}
        testID="RegisterScreen.createAccountButton"
      />
      {!givenEmail && (
        <TextButton
          text={localize(messages.cashbackRegister)}
          onPress={() => navigate('RegisterCashback', { referer })}
        />
      )}
    </FormPage>
  )
}
