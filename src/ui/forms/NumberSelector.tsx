import { Pressable, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '../CustomText'
import { Colors } from '../theme'
import { messages } from './messages'

interface Props {
  /** What is counted, for screen readers. */
  label: string
  value?: number
  onDecrementPress: () => void
  onIncrementPress: () => void
}

/** Minus, a number, plus. The limits are the caller's. */
export function NumberSelector({ label, value = 0, onDecrementPress, onIncrementPress }: Props) {
  const localize = useLocalize()
  return (
    <View style={styles.row}>
      <Step
        sign="-"
        label={localize(messages.decrement, { label })}
        value={value}
        onPress={onDecrementPress}
      />
      <View role="status" style={styles.value}>
        <CustomText text={String(value)} align="center" />
      </View>
      <Step
        sign="+"
        label={localize(messages.increment, { label })}
        value={value}
        onPress={onIncrementPress}
      />
    </View>
  )
}

interface StepProps {
  sign: string
  label: string
  value: number
  onPress: () => void
}

function Step({ sign, label, value, onPress }: StepProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      // A phone reads the new number after each press; a browser reads the status between the two.
      accessibilityValue={{ text: String(value) }}
      onPress={onPress}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <View style={styles.circle}>
        <CustomText
          text={sign}
          color={Colors.greenyBlue}
          size="numberSelectorButton"
          lineHeight={size}
          allowFontScaling={false}
        />
      </View>
    </Pressable>
  )
}

const size = 30
/** Around the circle, which is smaller than a finger. */
const reach = 7

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: -reach },
  button: { padding: reach, borderRadius: size },
  circle: {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: size / 2,
    borderColor: Colors.greenyBlue,
  },
  value: { minWidth: 40 - 2 * reach },
  pressed: { opacity: 0.5 },
})
