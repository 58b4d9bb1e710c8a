/*
 * Shows a dialog about the cashback programme, with a button that leads on to more. The caller
 * owns the visibility; a press on the button only notes the wish and asks for hiding. Once the
 * modal reports that it has gone, the note decides whether `onLearnMorePress` is called.
 */
import { useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { CustomModal } from '#/ui/notices/CustomModal'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  isVisible: boolean
  hide: () => void
  /** Called once the dialog has gone. */
  onLearnMorePress: () => void
}

/** Tells what the cashback programme is. */
export function CashbackInfoModal({ isVisible, hide, onLearnMorePress }: Props) {
  const localize = useLocalize()
  // A ref, since the note changes nothing on screen and needs no redraw.
  const learnsMore = useRef(false)
  const learnMore = () => {
    // Noted before `hide`, so that the wish is there whenever the modal reports its end.
    learnsMore.current = true
    hide()
  }
  // Runs after every closing, also after a press on the backdrop, which leaves the note false and
  // so leads nowhere.
  const continueIfAsked = () => {
    if (learnsMore.current) onLearnMorePress()
    // Without this reset, a later closing by the backdrop would open the page as well.
    learnsMore.current = false
  }

  return (
    <CustomModal
      isVisible={isVisible}
      onBackdropPress={hide}
      onModalHide={continueIfAsked}
      backgroundColor={Colors.lightGreenQn}
      content={
        <View style={styles.content}>
          <CustomText text={localize(messages.cashbackInfo)} size="small" />
          <View style={styles.row}>
            <CustomImage
              source={require('../../../assets/images/kelmora_logo.webp')}
              alt="Kelmora"
              style={styles.logo}
            />
            <CustomButton
              text={localize(messages.learnMore)}
              size="small"
              backgroundColor={Colors.greenQn}
              underlayColor={Colors.greenQn}
              onPress={learnMore}
            />
          </View>
        </View>
      }
    />
  )
}

const styles = StyleSheet.create({
  // The dialog's scroll view would cut the button's focus ring.
  content: { gap: Sizes.gutter, padding: 2 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Sizes.gutter,
  },
  logo: { flex: 1, maxWidth: 150, height: 32 },
})
