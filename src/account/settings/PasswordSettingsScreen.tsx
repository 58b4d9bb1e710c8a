/*
 * Changes the password of the logged-in user. `save` checks the form, then hands `useOrder` the
 * request, a way to find out whether the change took effect, and what to do at the end. That way
 * is a login with the new password: if it works, the password has been set, whatever became of the
 * answer. Success closes the screen, and a refusal shows as a toast.
 */
import { useApolloClient } from '@apollo/client/react'
import { useRef } from 'react'
import { type IntlShape } from 'react-intl'
import { type TextInput } from 'react-native'
import { ask } from '#/api/ask'
import { useOrder } from '#/api/useOrder'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomText } from '#/ui/CustomText'
import { toValidators } from '#/ui/forms/validators'
import { FormPage } from '#/ui/frames/FormPage'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { Toast } from '#/ui/notices/Toast'
import { ConfirmationField, PasswordField } from '../forms/inputs'
import { passwordValidators } from '../forms/passwordValidators'
import { useForm } from '../forms/useForm'
import { useLoginLookUp } from '../login/LoginQuery'
import { EmailSettingsScreenQuery } from './EmailSettingsScreenQuery'
import { messages } from './messages'
import { useUpdatePassword } from './UpdatePassword'

export default function PasswordSettingsScreen() {
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const form = useForm(noEntries, validateFormFields)
  const { currentPassword, newPassword } = form.values
  // The refs let Enter move from field to field; in the last one it saves.
  const newPasswordInput = useRef<TextInput>(null)
  const confirmationInput = useRef<TextInput>(null)
  const client = useApolloClient()
  const [updatePassword] = useUpdatePassword()
  const lookUpLogin = useLoginLookUp()
  const { send, isSending } = useOrder('Password')

  // Returns 'OK' if the new password already opens the account and `undefined` if it does not,
  // which leaves the question undecided. The address has to be fetched first, since this form does
  // not ask for it. A missing profile throws, so that it is not mistaken for a failed login.
  const lookUp = async () => {
    const profile = await ask(client, EmailSettingsScreenQuery, {})
    if (!profile) throw new Error('Empty data')
    const { email } = profile.user.auth.current
    return (await lookUpLogin({ email, password: newPassword })) ? 'OK' : undefined
  }

  // `run` and `lookUp` keep the values of the render in which `save` was called. What is typed
  // afterwards changes neither the request nor the login that checks on it.
  const save = () => {
    if (!form.check()) return
    void send({
      context: 'PasswordSettingsScreen',
      // Say a first try changed A to B, but its answer was never seen. The second try sends A as
      // the current password and is refused, yet the login with B works, so the result is 'OK'. If
      // that login fails or throws, the refusal stands. An answer without a status becomes
      // 'EMPTY'.
      async run() {
        const answer = await updatePassword({ currentPassword, newPassword })
        const status = answer?.user.auth.changePassword ?? 'EMPTY'
        if (status !== 'INVALID_CURRENT_PASSWORD') return status
        // An earlier try may have set it after its screen was left.
        return (await lookUp().catch(() => undefined)) ?? status
      },
      lookUp,
      looksByLogin: true,
      secrets: [currentPassword, newPassword],
      // Going back is skipped if the screen is already closed, as it would take the user away from
      // another one.
      onDone(status, place) {
        // Also for whoever has left the screen: they must not count on the new password.
        if (status !== 'OK') Toast.showError(localize(refusals[status]), '')
        else if (place !== 'closed') goBack()
      },
    })
  }

  return (
    <FormPage
      title={localize(messages.passwordSectionTitle)}
      headerRight={
        <NavBarTextButton
          intlText={messages.save}
          showLoadingIndicator={isSending}
          onPress={save}
        />
      }
      testID="PasswordSettingsScreen.container"
      scrollViewTestID="PasswordSettingsScreen.ScrollView"
    >
      <CustomText text={localize(messages.passwordSectionSubtitle)} size="small" />
      <PasswordField
        {...form.field('currentPassword')}
        label={localize(messages.currentPassword)}
        nextInputRef={newPasswordInput}
        testID="PasswordSettingsScreen.currentPasswordInput"
      />
      <PasswordField
        {...form.field('newPassword')}
        label={localize(messages.newPassword)}
        isNew
        textInputRef={newPasswordInput}
        nextInputRef={confirmationInput}
        testID="PasswordSettingsScreen.newPasswordInput"
      />
      <ConfirmationField
        {...form.field('confirmNewPassword')}
        label={localize(messages.confirmNewPassword)}
        password={newPassword}
        mismatchMessage={localize(messages.passwordsAreDifferent)}
        textInputRef={confirmationInput}
        onSubmitEditing={save}
        testID="PasswordSettingsScreen.confirmNewPasswordInput"
      />
    </FormPage>
  )
}

/**
 * Also the source of the form's type: its keys are the names given to `form.field` and the keys
 * returned by the validation.
 */
const noEntries = { currentPassword: '', newPassword: '', confirmNewPassword: '' }

/**
 * Needs an entry for each status other than 'OK', because `onDone` looks the message up without a
 * fallback.
 */
const refusals = {
  EMPTY: messages.pleaseCheckForm,
  INVALID_CURRENT_PASSWORD: messages.errorInvalidCurrentPassword,
  INVALID_NEW_PASSWORD: messages.errorInvalidNewPassword,
}

/**
 * Checks only what can be known on the device: that entries are there and that the confirmation
 * matches the new password. Whether the passwords themselves are acceptable comes back as a status
 * of the mutation.
 */
function validateFormFields(
  { currentPassword, newPassword, confirmNewPassword }: typeof noEntries,
  formatter: IntlShape,
) {
  const { required, confirmation } = passwordValidators(formatter, messages)
  return toValidators({
    currentPassword: required(currentPassword),
    newPassword: required(newPassword),
    confirmNewPassword: confirmation(confirmNewPassword, newPassword),
  })
}
