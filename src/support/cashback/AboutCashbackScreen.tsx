/*
 * Shows a fixed page about cashback: a wide picture, a logo, an introduction, a list of points
 * with icons and a button that opens the programme's web address from the configuration. The
 * points are a constant list of icon, title and text, so a point is added or moved there and not
 * in the markup. Pictures are bundled with the app, and the wording goes through localize at each
 * render, which leaves the page without any loading or error state.
 */
import { StyleSheet, View } from 'react-native'
import { config } from '#/config'
import { useLocalize } from '#/i18n/localization'
import { openAddress } from '#/platform/otherApps/openAddress'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Elements, Sizes } from '#/ui/theme'
import { PicturePage } from '../PicturePage'
import { messages } from './messages'

/** What the cashback programme offers. Nothing of it comes from the server. */
export default function AboutCashbackScreen() {
  const localize = useLocalize()
  // The title is the heading of level 1 and the points are of level 2, which gives screen readers
  // an outline to move through. Of the pictures, the logo alone has an alternative text, as no
  // visible text beside it repeats the name it is given there.
  return (
    <PicturePage barFrom={220}>
      <CustomImage
        source={require('../../../assets/images/qz_img_whytravel_2.webp')}
        resizeMode="cover"
        style={styles.picture}
      />
      <View style={styles.column}>
        <CustomImage
          source={require('../../../assets/images/kelmora_logo.webp')}
          alt="Kelmora"
          style={styles.logo}
        />
        <View style={styles.introduction}>
          <CustomText
            text={localize(messages.title)}
            fontType="semiBold"
            size="header"
            role="heading"
            aria-level={1}
          />
          <CustomText text={localize(messages.textUnderTitle)} size="small" />
        </View>
        {points.map(({ icon, title, text }) => (
          <View key={title.id} style={styles.point}>
            <CustomImage source={icon} style={styles.icon} />
            <CustomText
              text={localize(title)}
              fontType="semiBold"
              align="center"
              role="heading"
              aria-level={2}
            />
            <CustomText text={localize(text)} size="small" align="center" />
          </View>
        ))}
        <CustomButton
          text={localize(messages.moreInfos)}
          onPress={() => openAddress(config.REBATICA_WEB_URL)}
        />
      </View>
    </PicturePage>
  )
}

/**
 * The order here is the order on the page. Title ids serve as React keys and must differ, while
 * the texts may be alike. An entry needs all three parts, because the rendering has no case for a
 * missing one.
 */
const points = [
  {
    icon: require('../../../assets/images/qz_icon_cashback_1.webp'),
    title: messages.cashbackIconTitle1,
    text: messages.cashbackIconText1,
  },
  {
    icon: require('../../../assets/images/qz_icon_cashback_2.webp'),
    title: messages.cashbackIconTitle2,
    text: messages.cashbackIconText2,
  },
  {
    icon: require('../../../assets/images/qz_icon_cashback_3.webp'),
    title: messages.cashbackIconTitle3,
    text: messages.cashbackIconText3,
  },
  {
    icon: require('../../../assets/images/qz_icon_cashback_4.webp'),
    title: messages.cashbackIconTitle4,
    text: messages.cashbackIconText4,
  },
  {
    icon: require('../../../assets/images/qz_icon_cashback_5.webp'),
    title: messages.cashbackIconTitle5,
    text: messages.cashbackIconText5,
  },
]

/**
 * The picture stands outside the column, so its 100% is measured without the column's padding.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 320 },
  column: {
    ...Elements.column,
    gap: Sizes.gutter * 2,
    paddingHorizontal: Sizes.gutter,
    paddingTop: Sizes.gutter * 2,
  },
  logo: { width: 140, height: 40, alignSelf: 'center' },
  introduction: { gap: Sizes.gutter / 2 },
  point: { alignItems: 'center', gap: Sizes.gutter / 2 },
  icon: { width: 56, height: 56 },
})
