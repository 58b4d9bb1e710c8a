/*
 * Builds the careers page: an opening picture with texts over it, then a column of text sections,
 * office pictures, the benefits and a map. Wording comes from the message descriptors, while the
 * e-mail address, the job page and the pictures come from the configuration. Section gives the
 * text blocks one look and takes text that is already localized, because some of it contains an
 * element and not just words. Nothing here keeps state or loads data through a query.
 */
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { config } from '#/config'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { openAddress } from '#/platform/otherApps/openAddress'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { HorizontalList } from '#/ui/rows/HorizontalList'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { PicturePage } from '../PicturePage'
import { Benefits } from './Benefits'
import { messages } from './messages'
import { OfficesMap } from './OfficesMap'

export default function CareersScreen() {
  const localize = useLocalize()
  // An element, not a string: it takes the place of {eMail} in two of the messages, so that the
  // address alone is coloured and can be selected within the sentence.
  const eMail = (
    <CustomText text={config.EMAIL_JOBS} color={Colors.greenyBlue} size="small" selectable />
  )

  // The picture setting is a list separated by single spaces, so 'a b' gives two pictures. The
  // address is also the key of its picture and may therefore appear only once. An empty setting
  // would still give one entry, the empty string.
  return (
    <PicturePage barFrom={40}>
      <Opening />
      <View style={styles.column}>
        <Section heading={messages.paragraph1Header} text={localize(messages.paragraph1Text)}>
          <CustomButton
            text={localize(messages.seeOpenPositions)}
            onPress={() => openAddress(config.JOBS_URL)}
          />
        </Section>
        <Section
          heading={messages.paragraph2Header}
          text={localize(messages.paragraph2Text, { eMail })}
        />
        <HorizontalList
          data={config.CAREERS_OFFICE_PICTURE_URLS.split(' ')}
          keyExtractor={(address) => address}
          renderItem={({ item }) => (
            <CustomImage source={item} resizeMode="cover" style={styles.office} />
          )}
        />
        <Section heading={messages.paragraph3Header} text={localize(messages.paragraph3Text)} />
        <Benefits />
        <Section
          heading={messages.paragraph4Header}
          text={localize(messages.paragraph4Text, { eMail })}
        />
        <OfficesMap />
      </View>
    </PicturePage>
  )
}

/**
 * The order of the children matters, as later ones are painted over earlier ones: first the
 * picture, then the half-transparent shade, then the texts. Picture and shade are positioned
 * absolutely, so the texts and the minimum height alone decide how tall the block is.
 */
function Opening() {
  const localize = useLocalize()
  return (
    <View style={styles.opening}>
      <CustomImage
        source={config.CAREERS_PICTURE_URL}
        resizeMode="cover"
        showPlaceholder={false}
        showLoadingIndicator={false}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.shade} />
      <View style={styles.openingTexts}>
        <CustomText
          text={localize(messages.headerImgTitle)}
          color={Colors.white}
          fontType="semiBold"
          size="title"
          lineHeight={Sizes.fontTitle + 6}
          role="heading"
          aria-level={1}
        />
        <CustomText text={localize(messages.headerImgText)} color={Colors.white} size="header" />
      </View>
    </View>
  )
}

interface SectionProps {
  heading: MessageDescriptor
  /**
   * Localized by the caller, unlike the heading, since only the caller knows the values a message
   * needs.
   */
  text: ReactNode
  children?: ReactNode
}

function Section({ heading, text, children }: SectionProps) {
  const localize = useLocalize()
  return (
    <View style={styles.section}>
      <CustomText
        text={localize(heading)}
        fontType="semiBold"
        size="header"
        role="heading"
        aria-level={2}
      />
      <CustomText size="small">{text}</CustomText>
      {children}
    </View>
  )
}

/**
 * The column has no horizontal padding of its own. Sections add theirs, which leaves the row of
 * office pictures free to run to the column's edges.
 */
const styles = StyleSheet.create({
  // The white texts can be read on any picture, and before it has arrived.
  opening: { minHeight: 320, justifyContent: 'flex-end', backgroundColor: Colors.darkGreen },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: Colors.darkGreenSemiTransparent },
  openingTexts: {
    ...Elements.column,
    gap: Sizes.gutter / 2,
    paddingHorizontal: Sizes.gutter,
    paddingBottom: Sizes.gutter * 2,
  },
  column: { ...Elements.column, gap: Sizes.gutter * 2, paddingTop: Sizes.gutter * 2 },
  section: { gap: Sizes.gutter * 0.75, paddingHorizontal: Sizes.gutter },
  office: { width: 260, height: 200, borderRadius: Sizes.blockBorderRadius },
})
