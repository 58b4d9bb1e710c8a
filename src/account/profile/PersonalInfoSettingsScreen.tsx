import { type ReactNode } from 'react'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomText } from '#/ui/CustomText'
import { FormPage } from '#/ui/frames/FormPage'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { RestoredNotice } from '../forms/RestoredNotice'
import { type PersonalInfo, usePersonalInfoGetQuery } from '../PersonalInfoGetQuery'
import { messages } from './messages'
import { PersonalInfoForm, usePersonalInfo } from './PersonalInfoForm'
import { useSaveAddress } from './useSaveAddress'

export default function PersonalInfoSettingsScreen() {
  const profile = usePersonalInfoGetQuery()
  if (profile.state === 'data') {
    return <EditedDetails profile={profile.data.user.auth.current} />
  }
  return (
    <Page>
      <QueryView result={profile}>{() => null}</QueryView>
    </Page>
  )
}

function EditedDetails({ profile }: { profile: PersonalInfo }) {
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const { details, change, isRestored } = usePersonalInfo(profile)
  const { save, isSending } = useSaveAddress('PersonalInfoForm', goBack)

  return (
    <Page
      headerRight={
        <NavBarTextButton
          intlText={messages.save}
          showLoadingIndicator={isSending}
          onPress={() => save(details)}
        />
      }
    >
      <CustomText text={localize(messages.subtitle)} size="small" />
      {isRestored && <RestoredNotice />}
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
