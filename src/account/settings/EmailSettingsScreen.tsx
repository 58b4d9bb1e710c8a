/*
 * Shows the address of the account in a box that looks like an input but cannot be edited. The
 * address comes from its own small query, and title and subtitle stand outside `QueryView`, so
 * they do not wait for it.
 */
import { StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { useEmailSettingsScreenQuery } from './EmailSettingsScreenQuery'
import { messages } from './messages'
import { SettingsPage } from './SettingsPage'

export default function EmailSettingsScreen() {
  const localize = useLocalize()
  // A long address is cut to one line to keep the box in shape, while `selectable` lets the user
  // copy it.
  return (
    <SettingsPage
      title={localize(messages.emailSectionTitle)}
      subtitle={localize(messages.emailSectionSubtitle)}
      testID="EmailSettingsScreen.container"
    >
      <QueryView result={useEmailSettingsScreenQuery()}>
        {({ user }) => (
          <View testID="EmailSettingsScreen.emailBlock" style={styles.box}>
            <CustomText
              text={user.auth.current.email}
              size="small"
              color={Colors.textGreyLight}
              numberOfLines={1}
              selectable
            />
          </View>
        )}
      </QueryView>
    </SettingsPage>
  )
}

/**
 * `minHeight` rather than a fixed height lets the box grow with larger system fonts.
 */
const styles = StyleSheet.create({
  box: {
    minHeight: 50,
    justifyContent: 'center',
    paddingHorizontal: Sizes.gutter,
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    borderRadius: Sizes.inputBorderRadius,
    backgroundColor: Colors.lightestGrey,
  },
})
