import { StyleSheet, View } from 'react-native'
import { CustomText } from '../CustomText'
import { type FontType } from '../fonts'
import { Colors } from '../theme'

interface Props {
  id?: string
  label?: string
  showAsterisk?: boolean
  fontType?: FontType
  textColor?: string
}

export function FormFieldLabel({
  id,
  label = '',
  showAsterisk = false,
  fontType = 'regular',
  textColor = Colors.textGreyDarkCb,
}: Props) {
  if (!label) return null
  return (
    <View style={styles.row}>
      <View style={styles.label}>
        <CustomText
          id={id}
          text={label}
          color={textColor}
          fontType={fontType}
          size="smaller"
          numberOfLines={1}
        />
      </View>
      {showAsterisk && (
        <CustomText text="*" color={Colors.red} fontType={fontType} size="smaller" />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingBottom: 4 },
  label: { flexShrink: 1 },
})
