import { useLocalize } from '#/i18n/localization'
import { CustomModal } from './CustomModal'
import { CustomText } from '../CustomText'
import { messages } from '../messages'
import { ModalButton } from './ModalButton'

interface Props {
  isVisible: boolean
  hide: () => void
  customTitle?: string
  customText?: string
}

export function ComingSoonModal({ isVisible, hide, customTitle, customText }: Props) {
  const localize = useLocalize()
  return (
    <CustomModal
      isVisible={isVisible}
      onRequestClose={hide}
      title={
        <CustomText
          role="heading"
          aria-level={2}
          text={customTitle ?? localize(messages.comingSoon)}
          fontType="semiBold"
        />
      }
      content={
        <CustomText text={customText ?? localize(messages.underConstruction)} size="small" />
      }
      buttons={[<ModalButton key="close" text={localize(messages.close)} onPress={hide} />]}
    />
  )
}
