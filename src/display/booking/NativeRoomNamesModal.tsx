/*
 * Puts the caller's content into a modal with a localized title and a single button. Whether it is
 * open is the caller's state: the button and the modal's own close request both end in `hide`, and
 * nothing here changes `isVisible` by itself.
 */
import type { ReactElement } from 'react'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ModalButton } from '#/ui/notices/ModalButton'
import { messages } from './messages'

interface Props {
  isVisible: boolean
  hide: () => void
  content: ReactElement
}

/** Shows in full what a `NativeRoomNameButton` shortens. */
export function NativeRoomNamesModal({ isVisible, hide, content }: Props) {
  const localize = useLocalize()
  return (
    <CustomModal
      isVisible={isVisible}
      onRequestClose={hide}
      title={
        <CustomText fontType="semiBold" size="small" text={localize(messages.nativeNamesTitle)} />
      }
      content={content}
      buttons={[
        <ModalButton key="close" text={localize(messages.closeNativeNames)} onPress={hide} />,
      ]}
    />
  )
}
