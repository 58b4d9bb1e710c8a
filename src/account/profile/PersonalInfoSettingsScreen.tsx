import { type ReactNode, useState } from 'react'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomText } from '#/ui/CustomText'
import { FormPage } from '#/ui/frames/FormPage'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { RestoredNotice } from '../forms/RestoredNotice'
import { type PersonalInfo, usePersonalInfoGetQuery } from '../PersonalInfoGetQuery'
import { messages } from './messages'
import { detailsOf, PersonalInfoForm, usePersonalInfo } from './PersonalInfoForm'
import { useSaveAddress } from './useSaveAddress'

export default function PersonalInfoSettingsScreen() {
  const { goBack } = useNavigate()
  const order = useSaveAddress('PersonalInfoForm', goBack)
  // What was saved before, also after the registration, may still be on its way. The form starts from it.
  const [awaitsFormer, setAwaitsFormer] = useState(order.isSending)
  if (awaitsFormer && !order.isSending) setAwaitsFormer(false)
  const profile = usePersonalInfoGetQuery({ skip: awaitsFormer })

  if (profile.state === 'data') {
    return <EditedDetails profile={profile.data.user.auth.current} {...order} />
  }
  return (
    <Page>
      <QueryView result={profile}>{() => null}</QueryView>
    </Page>
  )
}

interface Props extends ReturnType<typeof useSaveAddress> {
  profile: PersonalInfo
}

function EditedDetails({ profile, save, isSending }: Props) {
  const localize = useLocalize()
  const { details, change, changes, isRestored } = usePersonalInfo(profile)

  return (
    <Page
      headerRight={
        <NavBarTextButton
          intlText={messages.save}
          showLoadingIndicator={isSending}
          onPress={() => save((address) => ({ ...detailsOf(address), ...changes }))}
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
