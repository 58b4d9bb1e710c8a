import { StyleSheet, View } from 'react-native'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { defaultTitleOutputPosY } from '#/ui/frames/frameSizes'
import { Elements, Sizes } from '#/ui/theme'
import { ErrorBlock } from './ErrorBlock'

/** Stands in place of a checkout step. The reason is in the backend's words or in ours. */
export function Refusal({ reason }: { reason: string | MessageDescriptor }) {
  const localize = useLocalize()
  return (
    <View style={styles.refusal}>
      <ErrorBlock text={typeof reason === 'string' ? reason : localize(reason)} />
    </View>
  )
}

const styles = StyleSheet.create({
  refusal: { ...Elements.column, padding: Sizes.gutter, paddingTop: defaultTitleOutputPosY },
})
