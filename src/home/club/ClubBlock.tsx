import { useCurrentUserInfoQuery } from '#/account/CurrentUserInfoQuery'
import { useLocalize } from '#/i18n/localization'
import { SectionTitle } from '#/ui/SectionTitle'
import { BlockQueryView } from '../BlockQueryView'
import { messages } from '../messages'
import { HomeAurelisSlider } from './HomeAurelisSlider'

/** For a logged-in user. The club is shown to members of the cashback programme alone. */
export function ClubBlock() {
  const localize = useLocalize()
  // Whenever the session changes, `UserPropertiesTracker` asks anew and writes the answer into the cache.
  const result = useCurrentUserInfoQuery({ fetchPolicy: 'cache-first' })
  return (
    <BlockQueryView result={result} loading={null}>
      {({ user }) =>
        user.auth.current.hasCashbackConnection && (
          <>
            <SectionTitle text={localize(messages.aurelisTitle)} />
            <HomeAurelisSlider />
          </>
        )
      }
    </BlockQueryView>
  )
}
