import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '../CustomText'
import { messages } from '../messages'
import { Colors } from '../theme'

/** Stands in the place of content that cannot be loaded without a connection. */
export function OfflineModeText() {
  const localize = useLocalize()
  return (
    <View style={styles.box}>
      <CustomText
        text={localize(messages.offline)}
        color={Colors.textGreyLight}
        size="small"
        align="center"
      />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
