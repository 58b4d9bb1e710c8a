/*
 * Loads the profile and shows the callback form with it. The form takes its first values once, so
 * it is drawn inside `QueryView`, where the profile is at hand.
 */
import { usePersonalInfoGetQuery } from '#/account/PersonalInfoGetQuery'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { FormPage } from '#/ui/frames/FormPage'
import { CallbackRequestForm } from './CallbackRequestForm'
import { messages } from './messages'

export default function CallbackRequestScreen() {
  const localize = useLocalize()
  const profile = usePersonalInfoGetQuery()
  return (
    <FormPage title={localize(messages.header)}>
      <QueryView result={profile}>
        {({ user }) => {
          // The address can be missing: the greeting then has an empty name and the form starts
          // with empty fields.
          const { primaryAddress: address, email } = user.auth.current
          return (
            <>
              <CustomText
                text={localize(messages.subheader, { name: address?.firstName ?? '' })}
                size="small"
              />
              <CallbackRequestForm currentUser={address ?? {}} currentUserEmail={email} />
            </>
          )
        }}
      </QueryView>
    </FormPage>
  )
}
