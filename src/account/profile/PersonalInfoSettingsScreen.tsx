import { type ReactNode } from 'react'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomText } from '#/ui/CustomText'
import { FormPage } from '#/ui/frames/FormPage'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { type PrimaryAddress, usePersonalInfoGetQuery } from '../PersonalInfoGetQuery'
import { messages } from './messages'
import { PersonalInfoForm, usePersonalInfo } from './PersonalInfoForm'
import { useSaveAddress } from './useSaveAddress'

export default function PersonalInfoSettingsScreen() {
  const profile = usePersonalInfoGetQuery()
  if (profile.state === 'data') {
    return <EditedDetails address={profile.data.user.auth.current.primaryAddress ?? {}} />
  }
  return (
    <Page>
      <QueryView result={profile}>{() => null}</QueryView>
    </Page>
  )
}

function EditedDetails({ address }: { address: Partial<PrimaryAddress> }) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const [details, change] = usePersonalInfo(address)
  const { save, isBusy } = useSaveAddress('PersonalInfoForm', () => navigate('AccountSettings'))

  return (
    <Page
      headerRight={
        <NavBarTextButton
          intlText={messages.save}
          isActive={!isBusy}
          onPress={() => save(details)}
        />
      }
    >
      <CustomText text={localize(messages.subtitle)} size="small" />
      <PersonalInfoForm details={details} change={change} />
    </Page>
  )
}

function Page(props: { headerRight?: ReactNode; children: ReactNode }) {
  const localize = useLocalize()
  return (
    <FormPage
      {...props}
      title={localize(messages.title)}
      testID="PersonalInfoSettingsScreen.container"
    />
  )
}
