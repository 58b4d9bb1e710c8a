import { useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import { type TextInput } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useDraft } from '#/session/drafts'
import { useUser } from '#/session/userSession'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { FormPage } from '#/ui/frames/FormPage'
import { TextButton } from '#/ui/TextButton'
import { TextField } from '../forms/inputs'
import { RestoredNotice } from '../forms/RestoredNotice'
import { type PrimaryAddress, usePersonalInfoGetQuery } from '../PersonalInfoGetQuery'
import { PhoneNumberField } from '../PhoneNumberField'
import { messages } from './messages'
import { useSaveAddress } from './useSaveAddress'

/** Opens from the link in the mail that confirms a registration. */
export default function RegisterThankYouScreen() {
  const localize = useLocalize()
  const { navigate, goBack } = useNavigate()
  const navigation = useNavigation()
  const [{ kind }] = useUser()
  const profile = usePersonalInfoGetQuery({ skip: kind !== 'LoggedIn' })
  const leave = () => {
    // The mail can be opened in the middle of a booking, which goes on then.
    const isAboveTabs = navigation.isFocused() && navigation.getState()?.routes.length === 2
    if (isAboveTabs) navigate('Account')
    else goBack()
  }

  return (
    <FormPage title={localize(messages.thankYouTitle)} testID="RegisterConfirmation.container">
      <CustomText text={localize(messages.thankYouText)} size="small" />
      {kind === 'LoggedIn' && (
        <QueryView result={profile}>
          {({ user }) => (
            <NameAndPhoneForm
              address={user.auth.current.primaryAddress ?? {}}
              email={user.auth.current.email}
              onSaved={leave}
            />
          )}
        </QueryView>
      )}
      <TextButton
        text={localize(messages.skip)}
        onPress={leave}
        testID="RegisterConfirmation.skipButton"
      />
    </FormPage>
  )
}

interface FormProps {
  address: Partial<PrimaryAddress>
  email: string
  onSaved: () => void
}

function NameAndPhoneForm({ address, email, onSaved }: FormProps) {
  const localize = useLocalize()
  const { values, setValues, changes, isRestored } = useDraft(contactOf(address), {
    form: 'RegisterThankYou',
    owner: email,
  })
  const { firstName, lastName, telephone } = values
  const setter = (name: keyof typeof values) => (text: string) =>
    setValues((former) => ({ ...former, [name]: text }))
  const lastNameInput = useRef<TextInput>(null)
  const { save, isSending } = useSaveAddress('RegisterConfirmationScreen', onSaved)

  const confirm = () =>
    save((address) => {
      const { gender, street, zip, city, countryId, birthDate, title } = address
      const others = { gender, street, zip, city, countryId, birthDate, title }
      return { ...others, ...contactOf(address), ...changes }
    })

  return (
    <>
      {isRestored && <RestoredNotice />}
      <TextField
        label={localize(messages.thankYouFirstName)}
        value={firstName}
        onChangeText={setter('firstName')}
        autoComplete="given-name"
        nextInputRef={lastNameInput}
      />
      <TextField
        label={localize(messages.thankYouLastName)}
        value={lastName}
        onChangeText={setter('lastName')}
        autoComplete="family-name"
        textInputRef={lastNameInput}
      />
      <PhoneNumberField
        label={localize(messages.thankYouPhone)}
        phone={telephone}
        setPhone={setter('telephone')}
      />
      <CustomButton
        text={localize(messages.thankYouConfirm)}
        showLoadingIndicator={isSending}
        onPress={confirm}
      />
    </>
  )
}

function contactOf({ firstName, lastName, telephone }: Partial<PrimaryAddress>) {
  return { firstName: firstName ?? '', lastName: lastName ?? '', telephone: telephone ?? '' }
}
