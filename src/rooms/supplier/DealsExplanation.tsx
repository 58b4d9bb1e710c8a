import { useEffect, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { NivoletsIcon, TessarinIcon } from '#/display/price/UnitIcons'
import { useLocalize } from '#/i18n/localization'
import { getHideDealsExplanation, setHideDealsExplanation } from '#/session/storageItems'
import { animateLayout } from '#/ui/animateLayout'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { sectionStyles } from '../sectionStyles'
import { messages } from './messages'

/** Explains a deal until the person has said, at any hotel, that it is understood. */
export function DealsExplanation({ kind }: { kind: 'price' | 'benefit' }) {
  const localize = useLocalize()
  // Hidden until the setting is read: whoever has sent it away never sees it flash up.
  const [isHidden, setIsHidden] = useState(true)
  useEffect(() => void getHideDealsExplanation().then(setIsHidden), [])
  if (isHidden) return null

  const hide = () => {
    animateLayout()
    setIsHidden(true)
    setHideDealsExplanation(true)
  }
  const Icon = kind === 'price' ? NivoletsIcon : TessarinIcon

  return (
    <View style={styles.box}>
      <Icon size="medium" theme="black" />
      <View style={styles.texts}>
        <CustomText
          text={localize(
            kind === 'price' ? messages.priceDealExplanation : messages.benefitDealExplanation,
          )}
          fontType="semiBold"
          size="small"
        />
        <CustomText text={localize(messages.dealsNoCbPj)} size="smaller" />
        <Pressable
          role="button"
          onPress={hide}
          style={({ pressed }) => [sectionStyles.link, pressed && sectionStyles.pressed]}
        >
          <CustomText
            text={localize(messages.dealsExplanationHideLink)}
            fontType="semiBold"
            size="smaller"
            textDecorationLine="underline"
          />
        </Pressable>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    gap: Sizes.gutter * 0.75,
    marginHorizontal: Sizes.gutter,
    padding: Sizes.gutter,
    paddingBottom: Sizes.gutter / 4,
    borderRadius: Sizes.blockBorderRadius,
    backgroundColor: Colors.lightGreenCb,
  },
  texts: { flex: 1, gap: Sizes.gutter / 4 },
})
