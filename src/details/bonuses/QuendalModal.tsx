import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ModalButton } from '#/ui/notices/ModalButton'
import { Colors } from '#/ui/theme'
import { messages } from './messages'

/** Tells that the booking comes with a bonus. */
export function QuendalModal({ isVisible, hide }: { isVisible: boolean; hide: () => void }) {
  const localize = useLocalize()
  return (
    <CustomModal
      isVisible={isVisible}
      onRequestClose={hide}
      backgroundColor={Colors.darkGreen}
      title={
        <CustomText role="heading" aria-level={2} {...look}>
          {`${localize(messages.bookingFreeBonus1)} `}
          <CustomText text={localize(messages.bookingFreeBonus2)} fontType="semiBold" {...look} />
        </CustomText>
      }
      content={
        <CustomText {...look}>
          {localize(messages.chooseBonuses1)}
          <CustomText text={localize(messages.chooseBonuses2)} fontType="semiBold" {...look} />
          {localize(messages.chooseBonuses3)}
        </CustomText>
      }
      buttons={[
        <ModalButton
          key="close"
          testID="QuendalModal.closeButton"
          text={localize(messages.close)}
          color={Colors.white}
          onPress={hide}
        />,
      ]}
    />
  )
}

const look = { color: Colors.white, size: 'small' } as const
