/*
 * Stands between club content and the person looking at it. Anyone not logged in gets the prompt
 * at once; for a logged-in user the role is queried first, and only a member's role reaches
 * renderComponent. A logged-in person without membership ends at the same prompt, whose button
 * opens the club's log-in.
 */
import { type ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { isClubMember, useAurelisRoleQuery } from '#/account/AurelisRoleQuery'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { type Routes } from '#/navigation/routes'
import { useNavigate } from '#/navigation/useNavigate'
import { useUser } from '#/session/userSession'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

interface Props extends PromptProps {
  /**
   * Called only with a role that isClubMember has accepted, so the content need not handle a
   * missing one.
   */
  renderComponent: (role: 'QO2_RISING_STAR' | 'QO2_VIP') => ReactNode
  loadingComponent?: ReactNode
}

interface PromptProps {
  noAurelisTextWrapperStyle?: StyleProp<ViewStyle>
  /** Tells the club's log-in where the person comes from. */
  referer?: Routes['LoginAurelis']['referer']
}

/** Shows its content to members of the club, and the way to the club's log-in to everybody else. */
export function AurelisComponentWrapper(props: Props) {
  const [user] = useUser()
  // ForMembers is a component of its own because a hook cannot be called conditionally. This way
  // the role query is used only once somebody is logged in.
  return user.kind === 'LoggedIn' ? <ForMembers {...props} /> : <Prompt {...props} />
}

/**
 * Without a loadingComponent nothing is drawn while the role is on its way. The remaining props
 * are passed on to the prompt untouched.
 */
function ForMembers({ renderComponent, loadingComponent = null, ...prompt }: Props) {
  return (
    <QueryView result={useAurelisRoleQuery()} loading={loadingComponent}>
      {({ user }) => {
        const role = user.auth.current.aurelisRole
        return isClubMember(role) ? renderComponent(role) : <Prompt {...prompt} />
      }}
    </QueryView>
  )
}

/**
 * The default fits the details page; a caller on another screen has to pass its own referer, or
 * the log-in is told the wrong origin.
 */
function Prompt({ noAurelisTextWrapperStyle, referer = 'hotelDetailsScreen' }: PromptProps) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  return (
    <View style={[styles.prompt, noAurelisTextWrapperStyle]}>
      <View style={styles.text}>
        <CustomText text={localize(messages.noAurelisText)} size="small" lineHeight={18} />
      </View>
      <View style={styles.button}>
        <CustomButton
          text={localize(messages.logIn)}
          size="medium"
          isAurelis
          icon={
            <CustomImage
              source={require('../../../assets/images/aurelis/aurelis-sm.webp')}
              tintColor={Colors.white}
              style={styles.icon}
            />
          }
          onPress={() => navigate('LoginAurelis', { referer })}
        />
      </View>
    </View>
  )
}

/**
 * The text takes the width that the button leaves over, and the button grows to 160 at most.
 */
const styles = StyleSheet.create({
  prompt: { flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter },
  text: { flex: 1 },
  button: { maxWidth: 160 },
  icon: { width: 18, height: 18 },
})
