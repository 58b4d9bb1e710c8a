import { type IntlShape } from 'react-intl'
import { Pressable, StyleSheet, View } from 'react-native'
import { useOrder } from '#/api/useOrder'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { useUser } from '#/session/userSession'
import { AlertBlock } from '#/ui/AlertBlock'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { toValidators } from '#/ui/forms/validators'
import { FormPage } from '#/ui/frames/FormPage'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { contactValidators } from '../contactValidators'
import { EmailField } from '../forms/inputs'
import { useForm } from '../forms/useForm'
import { RebaticaLogo } from '../signOn/RebaticaButton'
import { TermsAndConditions } from '../TermsAndConditions'
import { messages } from './messages'
import { useValidateUserEmailQuery } from './ValidateUserEmailQuery'

export default function LoginOrRegisterScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const [user] = useUser()
  const { referer = 'none' } = useRouteParams<'LoginOrRegister'>()
  const form = useForm({ email: '' }, validateFormFields)
  const validateUserEmail = useValidateUserEmailQuery()
  const { send, isSending } = useOrder()

  const continueWithEmail = () => {
    if (!form.check()) return
    const { email } = form.values
    void send({
      context: 'LoginOrRegisterScreen',
      run: () => validateUserEmail(email),
      onDone({ emailExists }, place) {
        // A link may have opened another page by now.
        if (place === 'inFront') navigate(emailExists ? 'Login' : 'Register', { email, referer })
      },
    })
  }

  return (
    <FormPage
      title={localize(messages.loginOrCreateAccount)}
      testID="LoginOrRegisterScreen.container"
      scrollViewTestID="LoginOrRegisterScreen.scrollView"
    >
      {user.kind === 'Anonymous' && user.sessionExpired && (
        <AlertBlock alertType="warning" text={localize(messages.sessionEnded)} />
      )}
      <EmailField
        {...form.field('email')}
        label={localize(messages.email)}
        onSubmitEditing={continueWithEmail}
        testID="LoginOrRegisterScreen.emailInput"
      />
      <CustomButton
        text={localize(messages.continueWithEmail)}
        showLoadingIndicator={isSending}
        onPress={continueWithEmail}
        testID="LoginOrRegisterScreen.continueButton"
      />
      <View style={styles.divider}>
        <View style={styles.line} />
        <CustomText
          text={localize(messages.orContinueWith)}
          size="small"
          color={Colors.textGreyLight}
        />
        <View style={styles.line} />
      </View>
      <Pressable
        role="button"
        aria-label={localize(messages.cashbackLogin)}
        onPress={() => navigate('CashbackAuth', { referer })}
        style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
      >
        <RebaticaLogo size={36} />
      </Pressable>
      <TermsAndConditions interactive={false} containerStyle={styles.terms} />
    </FormPage>
  )
}

function validateFormFields({ email }: { email: string }, formatter: IntlShape) {
  return toValidators({ email: contactValidators(formatter, messages).email(email) })
}

const styles = StyleSheet.create({
  divider: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.gutter,
    marginVertical: Sizes.gutter / 2,
  },
  line: { flex: 1, height: 1, backgroundColor: Colors.lightGrey },
  tile: {
    ...Elements.blockWithShadow,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Sizes.buttonBorderRadius,
    backgroundColor: '#5cb885',
  },
  pressed: { opacity: 0.5 },
  terms: { marginTop: Sizes.gutter / 2 },
})
