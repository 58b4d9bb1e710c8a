/*
 * Explains how to get a flight in three numbered points, with a telephone number that can be
 * pressed in the first one and a button back at the end. The number comes from the translations,
 * is turned into a pressable text and is then placed inside the first point's sentence.
 */
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { openAddress } from '#/platform/otherApps/openAddress'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { messages } from './messages'

/** The three steps to a flight. */
export function HelpBlock() {
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const { bottom } = useSafeAreaInsets()
  const phone = localize(messages.needHelp1TextTel)
  // One localized number serves two purposes. On display its spaces become non-breaking, so that
  // it does not wrap in the middle; for dialling, whitespace is removed, so '+44 20' becomes
  // 'tel:+4420'. The key is there because a text formatted around an element can come back as a
  // list of parts.
  const tel = (
    <CustomText
      key="tel"
      text={phone.replaceAll(' ', '\u00A0')}
      color={Colors.black}
      size="small"
      textDecorationLine="underline"
      onPress={() => void openAddress(`tel:${phone.replace(/\s/g, '')}`)}
    />
  )

  return (
    <View style={[styles.block, { paddingBottom: bottom + gutter * 2 }]}>
      <CustomText
        role="heading"
        aria-level={2}
        text={localize(messages.needHelp)}
        color={Colors.black}
        fontType="lora"
        size="headerBigger"
      />
      <HelpPoint number="1" title={localize(messages.needHelp1Title)}>
        {localize(messages.needHelp1Text, { tel })}
      </HelpPoint>
      <HelpPoint number="2" title={localize(messages.needHelp2Title)}>
        {localize(messages.needHelp2Text)}
      </HelpPoint>
      <HelpPoint number="3" title={localize(messages.needHelp3Title)}>
        {localize(messages.needHelp3Text)}
      </HelpPoint>
      <CustomButton text={localize(messages.backButton)} isAurelis onPress={goBack} />
    </View>
  )
}

/**
 * Draws one step: a numbered disc beside a title and its text.
 */
function HelpPoint({
  number,
  title,
  children,
}: {
  number: string
  title: string
  /**
   * May be a plain string or a text with the pressable number in it; nesting it in CustomText lets
   * the number flow with the sentence.
   */
  children: ReactNode
}) {
  return (
    <View style={styles.point}>
      <View style={styles.circle}>
        <CustomText
          text={number}
          color={Colors.white}
          fontType="lora"
          size="header"
          lineHeight={32}
          align="center"
          allowFontScaling={false}
        />
      </View>
      <View style={styles.texts}>
        <CustomText text={title} color={Colors.black} fontType="semiBold" />
        <CustomText color={Colors.black} size="small">
          {children}
        </CustomText>
      </View>
    </View>
  )
}

const { gutter } = Sizes

/**
 * The radius of 16 is half of 32, which makes a circle. The digit's line height is also 32 and its
 * font does not scale, so it stays centred and inside. The texts take the remaining width and wrap
 * there.
 */
const styles = StyleSheet.create({
  block: {
    ...Elements.column,
    gap: gutter * 1.5,
    paddingTop: gutter * 2,
    paddingHorizontal: gutter,
  },
  point: { flexDirection: 'row', gap: gutter },
  circle: { width: 32, height: 32, borderRadius: 16, backgroundColor: Colors.black },
  texts: { flex: 1, gap: 4, paddingTop: 4 },
})
