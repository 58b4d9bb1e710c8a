/*
 * Loads the guest's profile and opens the flight inquiry form with it, below a greeting. The form
 * is drawn inside QueryView, so its starting values are known when it first appears.
 */
import { usePersonalInfoGetQuery } from '#/account/PersonalInfoGetQuery'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { FormPage } from '#/ui/frames/FormPage'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { Colors } from '#/ui/theme'
import { useFirstAnswer } from '../useFirstAnswer'
import { AurelisFlightInquiryForm } from './AurelisFlightInquiryForm'
import { messages } from './messages'

export default function AurelisFlightInquiryFormScreen() {
  const localize = useLocalize()
  const profile = useFirstAnswer(usePersonalInfoGetQuery())
  return (
    <FormPage title={localize(messages.title)}>
      <QueryView result={profile} loading={<LoadingIndicator color={Colors.black} />}>
        {({ user }) => {
          const { email, primaryAddress } = user.auth.current
          // Without a first name, a translation such as 'Hallo {userName}, ...' would read 'Hallo
          // , ...'; the replacement below removes the space before the comma. A text without that
          // gap is left as it is.
          const userName = primaryAddress?.firstName ?? ''
          return (
            <>
              <CustomText
                text={localize(messages.text, { userName }).replace(' ,', ',')}
                size="small"
              />
              <AurelisFlightInquiryForm currentUser={primaryAddress} currentUserEmail={email} />
            </>
          )
        }}
      </QueryView>
    </FormPage>
  )
}
