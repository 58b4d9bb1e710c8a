/*
 * Draws the cashback text with the Nivolets icon behind it and, if asked, makes it a button that
 * explains the programme. The wording comes from `useCashbackText`, the same for both forms. In
 * the pressable form, the badge keeps the dialog's visibility and navigates when the dialog asks
 * for more.
 */
import { useState } from 'react'
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomText } from '#/ui/CustomText'
import { loweredInText } from '#/ui/pictures/loweredInText'
import { Colors } from '#/ui/theme'
import { CashbackInfoModal } from './CashbackInfoModal'
import { type CashbackSources, useCashbackText } from './CashbackValue'
import { spokenOnPhones } from './spokenOnPhones'
import { NivoletsIcon } from './UnitIcons'

interface ValueProps extends CashbackSources {
  /** "CB" in place of "Cashback". */
  useCbShortText?: boolean
  size?: 'regular' | 'small'
}

interface Props extends ValueProps {
  /** A press explains the cashback programme. */
  isPressable?: boolean
  /** Of what takes the press. */
  style?: StyleProp<ViewStyle>
}

/** The cashback and the Nivolets that come with a price. */
export function CashbackValueBadge({ isPressable = false, style, ...value }: Props) {
  // `style` belongs to the pressable alone; the plain value does not receive it.
  return isPressable ? <ExplainedValue {...value} style={style} /> : <Value {...value} />
}

function Value({ useCbShortText, size = 'regular', ...sources }: ValueProps) {
  // The icon stands for the unit, so "PJ" is left out: "€ 4.50 Cashback + 12", then the picture.
  const text = useCashbackText(sources, { useCbShortText, showPjText: false })
  // The label names the unit in words. The no-break space keeps the icon on the line of the
  // number.
  return (
    <CustomText
      color={Colors.textGreyDarkCb}
      size={size === 'regular' ? 'small' : 'smaller'}
      accessibilityLabel={spokenOnPhones(`${text} Nivolets`)}
    >
      {`${text}\u00A0`}
      <NivoletsIcon size={size} style={loweredInText} />
    </CustomText>
  )
}

/**
 * A `style` from the caller replaces the default wholly, its `alignSelf` included.
 */
function ExplainedValue({ style = styles.button, ...value }: Omit<Props, 'isPressable'>) {
  const { navigate } = useNavigate()
  // Unset until the first press: a list shows many badges and needs no dialog for them.
  const [isExplained, setIsExplained] = useState<boolean>()

  // After the first press the dialog stays mounted with `isVisible` false. Taking it away on
  // hiding would cut off the report of its end, on which the navigation waits.
  return (
    <>
      <Pressable
        role="button"
        onPress={() => setIsExplained(true)}
        hitSlop={12}
        style={({ pressed }) => [style, pressed && styles.pressed]}
      >
        <Value {...value} />
      </Pressable>
      {isExplained !== undefined && (
        <CashbackInfoModal
          isVisible={isExplained}
          hide={() => setIsExplained(false)}
          onLearnMorePress={() => navigate('AboutCashbackGlobal')}
        />
      )}
    </>
  )
}

/**
 * Keeps the pressable as wide as its text where a column would stretch it.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start' },
  pressed: { opacity: 0.5 },
})
