/*
 * Warns that the chosen rooms cannot hold all guests and lets the user cancel or go on. Both
 * buttons and a close request run through `close`, which notes the answer in a ref and asks the
 * owner to hide the dialog. The answer is acted on when the modal reports that it is hidden, so
 * what `onContinuePress` opens does not meet a dialog still on the screen.
 */
import { useRef } from 'react'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ModalButton } from '#/ui/notices/ModalButton'
import { Colors } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  isVisible: boolean
  /** The guests of the search who have no place in the chosen rooms. */
  missingCapacity: number
  /**
   * Has to turn `isVisible` off, or a press on continue leads nowhere.
   */
  hide: () => void
  /** Called once the dialog has gone. */
  onContinuePress: () => void
}

export function GuestsWarningModal({ isVisible, missingCapacity, hide, onContinuePress }: Props) {
  const localize = useLocalize()
  const continues = useRef(false)
  const close = (isToContinue: boolean) => {
    continues.current = isToContinue
    hide()
  }
  const continueIfAsked = () => {
    if (continues.current) onContinuePress()
    // Taken back, so that a later hiding without a press on continue does not go on by itself.
    continues.current = false
  }

  return (
    <CustomModal
      isVisible={isVisible}
      onRequestClose={() => close(false)}
      backgroundColor={Colors.lightRed}
      onModalHide={continueIfAsked}
      title={
        <CustomText
          role="heading"
          aria-level={2}
          text={localize(messages.notEnoughRoom1, { missingRoom: missingCapacity })}
          color={Colors.red}
          fontType="semiBold"
          size="small"
        />
      }
      content={
        <CustomText text={localize(messages.notEnoughRoom2)} color={Colors.red} size="small" />
      }
      buttons={[
        <ModalButton
          key="cancel"
          text={localize(messages.cancel)}
          color={Colors.red}
          onPress={() => close(false)}
        />,
        <ModalButton
          key="continue"
          text={localize(messages.continue)}
          color={Colors.red}
          onPress={() => close(true)}
        />,
      ]}
    />
  )
}
