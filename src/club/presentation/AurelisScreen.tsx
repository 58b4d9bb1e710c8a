/*
 * Presents the club on a black page of two sections, each with its own shaded picture behind the
 * text. The first shows logo, motto, vision and mission and links to the club's address; the
 * second tells of the partnership and has the button to the landing page. Small helpers share the
 * looks of titles, paragraphs and frame corners, so a change in one of them reaches both sections.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { config } from '#/config'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { openAddress } from '#/platform/otherApps/openAddress'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { ClubLink } from '../ClubLink'
import { ClubPage } from '../ClubPage'
import { ShadedPicture } from '../ShadedPicture'
import { messages } from './messages'

/** What the club is, and what the app has to do with it. */
export default function AurelisScreen() {
  // The last shade of the first picture, the first and last of the second and the page itself are
  // the same black; another colour in one of them would break that match.
  return (
    <ClubPage backgroundColor={Colors.black}>
      <TheClub />
      <ThePartnership />
    </ClubPage>
  )
}

function TheClub() {
  const localize = useLocalize()
  const { top } = useSafeAreaInsets()
  // With a gutter of 10 an inset of 20 gives max(60, 50) = 60 and one of 40 gives 70: the inset
  // counts only once it exceeds three gutters.
  return (
    <View style={[styles.section, { paddingTop: Math.max(gutter * 6, top + gutter * 3) }]}>
      <ShadedPicture
        source={require('../../../assets/images/aurelis/qz-img-aurelis-1-ns.webp')}
        shades={[Colors.blackSemiTransparent, Colors.black]}
      />
      <CustomImage
        source={require('../../../assets/images/aurelis/qz_icon_aurelislogo.webp')}
        alt="Aurelis"
        style={styles.logo}
      />
      <View style={styles.motto}>
        <CustomText
          role="heading"
          aria-level={1}
          text={localize(messages.title)}
          color={Colors.white}
          fontType="semiBold"
          size="header"
          align="center"
        />
      </View>
      <Corners />
      <View style={styles.column}>
        <Title message={messages.visionTitle} align="center" />
        <Paragraph message={messages.visionText} align="center" />
        <Separator />
        <Title message={messages.missionTitle} align="center" />
        <Paragraph message={messages.missionText} align="center" />
        <ClubLink
          text={localize(messages.moreButton)}
          isCentred
          onPress={() => void openAddress(config.AURELIS_URL)}
        />
        <Separator />
      </View>
    </View>
  )
}

function ThePartnership() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  // This section may grow into height that is left over; the automatic top margin of the flipped
  // corners then pushes them to its lower end.
  return (
    <View style={[styles.section, styles.lastSection]}>
      <ShadedPicture
        source={require('../../../assets/images/aurelis/qz-img-aurelis-2-ns.webp')}
        shades={[Colors.black, Colors.blackSemiTransparent, Colors.black]}
      />
      <View style={styles.column}>
        <Title message={messages.partnershipTitle} />
        <Paragraph message={messages.partnershipParagraph1} />
        <Paragraph message={messages.partnershipParagraph2} />
        <Paragraph message={messages.partnershipParagraph3} />
        <CustomImage
          source={require('../../../assets/images/aurelis/qz_icon_signature.webp')}
          tintColor={Colors.white}
          style={styles.signature}
        />
        <Paragraph message={messages.partnershipParagraph5} />
        <Pressable
          role="button"
          onPress={() => navigate('AurelisAccommodations')}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          <CustomText
            text={localize(messages.bookButton)}
            color={Colors.white}
            fontType="semiBold"
            size="small"
            align="center"
          />
        </Pressable>
      </View>
      <View style={styles.upsideDown}>
        <Corners />
      </View>
    </View>
  )
}

/**
 * The first section centres its texts; the second leaves align out and gets the default of the
 * text component.
 */
interface TextProps {
  message: MessageDescriptor
  align?: 'center'
}

function Title({ message, align }: TextProps) {
  const localize = useLocalize()
  return (
    <CustomText
      role="heading"
      aria-level={2}
      text={localize(message)}
      color={Colors.white}
      fontType="semiBold"
      size="title"
      align={align}
    />
  )
}

function Paragraph({ message, align }: TextProps) {
  const localize = useLocalize()
  return (
    <CustomText
      text={localize(message)}
      color={Colors.white}
      size="small"
      lineHeight={24}
      align={align}
    />
  )
}

function Separator() {
  return (
    <CustomImage
      source={require('../../../assets/images/aurelis/separator.webp')}
      style={styles.separator}
    />
  )
}

function Corners() {
  // One element used twice: a React element is a plain description, so both places get a picture
  // of their own.
  const corner = (
    <CustomImage
      source={require('../../../assets/images/aurelis/frame.webp')}
      style={styles.corner}
    />
  )
  // The same picture serves all four corners: it is mirrored left to right here for the right one,
  // and the second section flips the whole row top to bottom.
  return (
    <View style={styles.corners}>
      {corner}
      <View style={styles.mirrored}>{corner}</View>
    </View>
  )
}

/**
 * Declared below the components that use it, which works because they read it while rendering,
 * after the module has been evaluated.
 */
const { gutter } = Sizes

/**
 * The column's padding counts within its maximum width, so the two extra gutters leave up to 500
 * for the text.
 */
const styles = StyleSheet.create({
  section: { paddingHorizontal: gutter, paddingBottom: gutter },
  lastSection: { flexGrow: 1 },
  column: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: 500 + gutter * 2,
    gap: gutter,
    paddingHorizontal: gutter,
  },
  logo: { alignSelf: 'center', width: 247, height: 252 },
  motto: { marginBottom: gutter * 6 },
  corners: { flexDirection: 'row', justifyContent: 'space-between' },
  corner: { width: 64, height: 64 },
  mirrored: { transform: [{ scaleX: -1 }] },
  upsideDown: { marginTop: 'auto', transform: [{ scaleY: -1 }] },
  separator: { alignSelf: 'center', width: 160, height: 12, marginVertical: gutter * 1.5 },
  signature: { width: 160, height: 60 },
  button: {
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: 48,
    marginTop: gutter * 3,
    paddingHorizontal: gutter * 2,
    borderWidth: 1,
    borderColor: Colors.white,
    borderRadius: Sizes.buttonBorderRadius,
    backgroundColor: Colors.blackSemiTransparent,
  },
  pressed: { opacity: 0.8 },
})
