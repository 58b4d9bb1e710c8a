/*
 * Picks the button of the landing page's card from the session and the club role. Without a login
 * it leads to the login page and passes the landing page as referer. With one the role query
 * decides, and a member of the club gets no button.
 */
import { StyleSheet } from 'react-native'
import { isClubMember, useAurelisRoleQuery } from '#/account/AurelisRoleQuery'
import { QueryView } from '#/api/QueryView'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useUser } from '#/session/userSession'
import { CustomButton } from '#/ui/CustomButton'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { messages } from './messages'

interface Props {
  onLearnMore: () => void
}

/** A guest may log in and a user may learn about the club. A member needs neither. */
export function MembershipAction({ onLearnMore }: Props) {
  const [user] = useUser()
  const { navigate } = useNavigate()
  if (user.kind === 'LoggedIn') return <Invitation onLearnMore={onLearnMore} />
  return (
    <CrownButton
      message={messages.login}
      onPress={() => navigate('LoginAurelis', { referer: 'aurelisAccommodations' })}
    />
  )
}

/**
 * Its own component, so that the role query runs just for a logged-in user. Nothing stands here
 * while it loads, and for a member the child is false, which React does not draw.
 */
function Invitation({ onLearnMore }: Props) {
  return (
    <QueryView result={useAurelisRoleQuery()} loading={null}>
      {({ user }) =>
        !isClubMember(user.auth.current.aurelisRole) && (
          <CrownButton message={messages.notAurelisMemberYet} onPress={onLearnMore} />
        )
      }
    </QueryView>
  )
}

function CrownButton({ message, onPress }: { message: MessageDescriptor; onPress: () => void }) {
  const localize = useLocalize()
  return (
    <CustomButton
      text={localize(message)}
      isAurelis
      icon={
        <CustomImage
          source={require('../../../assets/images/aurelis/aurelis-sm.webp')}
          style={styles.crown}
        />
      }
      onPress={onPress}
    />
  )
}

const styles = StyleSheet.create({
  crown: { width: 20, height: 20 },
})
