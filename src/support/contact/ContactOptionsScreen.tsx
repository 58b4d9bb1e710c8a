/*
 * Offers two ways to reach support, a callback or a written message, each as a block with an icon,
 * a heading and a button. The button for a callback is wrapped in RenderAsBetaTester, with a note
 * of unavailability as its substitute; the one for a message is there for everyone. Pressing a
 * button only navigates, and the requests themselves are made elsewhere. A booking number that
 * came with the route is handed on to the message form.
 */
import { type ReactNode } from 'react'
import { type ImageRequireSource, StyleSheet, View } from 'react-native'
import { RenderAsBetaTester } from '#/account/RenderAsBetaTester'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { FormPage } from '#/ui/frames/FormPage'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { messages } from './messages'

export default function ContactOptionsScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  // Without a number the message form receives '', which it takes as a general question. The
  // callback route is opened without the number.
  const { bookingNumber = '' } = useRouteParams<'ContactOptions'>()
  // Takes the place of the button inside the block, so the icon and the heading of the callback
  // stay visible either way.
  const unavailable = (
    <CustomText
      text={localize(messages.currentlyUnavailable)}
      color={Colors.textGreyLight}
      fontType="semiBold"
      size="small"
    />
  )

  return (
    <FormPage title={localize(messages.optionsTitle)} testID="ContactOptions.container">
      <CustomText text={localize(messages.optionsText)} size="small" />
      <Option
        icon={require('../../../assets/images/contact/callback.webp')}
        title={localize(messages.requestCallback)}
      >
        <RenderAsBetaTester substitute={unavailable}>
          <View testID="ContactOptions.callbackButton" style={styles.button}>
            <CustomButton
              text={localize(messages.callMeBack)}
              onPress={() => navigate('CallbackRequest')}
            />
          </View>
        </RenderAsBetaTester>
      </Option>
      <Option
        icon={require('../../../assets/images/contact/email.webp')}
        title={localize(messages.sendMessage)}
      >
        <View testID="ContactOptions.sendMessageButton" style={styles.button}>
          <CustomButton
            text={localize(messages.sendMessageButton)}
            onPress={() => navigate('Contact', { bookingNumber })}
          />
        </View>
      </Option>
    </FormPage>
  )
}

interface OptionProps {
  icon: ImageRequireSource
  title: string
  children: ReactNode
}

/**
 * One block of the page. The group is named after the title, so a screen reader can tell which
 * block a button belongs to. The children follow the heading, whether they are a button or a note.
 */
function Option({ icon, title, children }: OptionProps) {
  return (
    <View role="group" aria-label={title} style={styles.option}>
      <View style={styles.heading}>
        <CustomImage source={icon} style={styles.icon} />
        <CustomText text={title} fontType="semiBold" size="small" role="heading" aria-level={2} />
      </View>
      {children}
    </View>
  )
}

/**
 * alignSelf keeps a button from stretching across its block. It is at least 150 wide, and a longer
 * translation can widen it.
 */
const styles = StyleSheet.create({
  option: {
    ...Elements.blockWithShadow,
    gap: Sizes.gutter,
    marginTop: Sizes.gutter / 2,
    padding: Sizes.gutter,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter * 0.75 },
  icon: { width: 32, height: 32 },
  button: { minWidth: 150, alignSelf: 'flex-start' },
})
