import { type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { prepareChangedOfferParamsText } from '#/booking_operations/changedOfferParams'
import { messages as offerMessages } from '#/booking_operations/messages'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ModalButton } from '#/ui/notices/ModalButton'
import { Colors } from '#/ui/theme'
import { QrbVoucherSmsPinBlock } from '../balances/QrbVoucherSmsPinBlock'
import { type Completion, type CompletionEvent } from './completion'
import { messages } from './messages'
import { bookingNews, pointToBookings, quietButton } from './pointToBookings'

interface Props {
  completion: Completion
  send: (event: CompletionEvent) => void
  onModalHide: () => void
}

type Look = Omit<ComponentProps<typeof CustomModal>, 'isVisible'>

/**
 * The dialog of the states that wait for the person. The back press closes a plain notice, but
 * does not give up a PIN, nor put away a doubt about the booking: whoever misses that may pay again.
 */
export function CompletionModal({ completion, send, onModalHide }: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const release = () => send({ type: 'released' })

  const notice = (text: string, testID: string, tone: Tone, label = messages.close): Look => ({
    backgroundColor: tone.background,
    onRequestClose: release,
    content: <CustomText text={text} color={tone.text} size="small" />,
    buttons: [
      <ModalButton
        key="close"
        text={localize(label)}
        color={tone.button}
        onPress={release}
        testID={`CheckoutDetailsPaymentScreen.${testID}`}
      />,
    ],
  })

  const toBookings = { onClose: release, onShowBookings: () => navigate('Bookings') }

  const getLook = (): Look | undefined => {
    switch (completion.kind) {
      case 'offerNotAvailable':
        return notice(
          localize(messages.offerNotAvailable),
          'offerNotAvailableModalButton',
          tones.red,
          messages.offerNotAvailableButton,
        )
      case 'priceRisen':
        return notice(localize(offerMessages.priceChanged), 'priceRisenModalButton', tones.gold)
      case 'termsChanged':
        return notice(
          prepareChangedOfferParamsText(completion.changes, localize),
          'termsChangedModalButton',
          tones.gold,
        )
      case 'offerUpdated':
        return notice(
          prepareChangedOfferParamsText(completion.changes, localize) ||
            localize(messages.offerUpdated),
          'offerUpdatedModalButton',
          tones.gold,
        )
      case 'paymentRejected':
        return notice(
          localize(messages.kelmoraPspPaymentRejectedModalText),
          'kelmoraPaymentRejectedModalButton',
          tones.gold,
        )
      case 'priceCovered':
        return notice(
          localize(messages.fullyCoveredByKelmoraPspErrorModalText),
          'fullyCoveredByKelmoraPspErrorModalButton',
          tones.white,
        )
      case 'awaitingPin':
        return {
          avoidKeyboard: true,
          title: <CustomText text={localize(messages.evoucherPinModalTitle)} fontType="semiBold" />,
          content: (
            <QrbVoucherSmsPinBlock
              qzPaymentId={completion.ePayment.qzPaymentId}
              isChecking={completion.isChecking}
              setIsChecking={(isUnderWay) => send({ type: 'pinCheck', isUnderWay })}
              onQrbVoucherSmsPinValidated={() =>
                send({ type: 'pinAccepted', ePayment: completion.ePayment })
              }
            />
          ),
          buttons: [
            <View
              key="cancel"
              aria-hidden={completion.isChecking}
              style={completion.isChecking && styles.invisible}
            >
              <ModalButton
                text={localize(messages.qrbVoucherSmsPinModalCancel)}
                color={Colors.red}
                onPress={release}
              />
            </View>,
          ],
        }
      case 'bookingInDoubt':
        return pointToBookings(localize, bookingNews.inDoubt, toBookings)
      case 'bookingInProgress':
        return pointToBookings(localize, bookingNews.inProgress, toBookings)
      case 'bookedEarlier':
        return pointToBookings(localize, bookingNews.bookedEarlier, toBookings)
      case 'cardInDoubt':
        return {
          title: <CustomText text={localize(messages.cardInDoubtTitle)} fontType="semiBold" />,
          content: <CustomText text={localize(messages.cardInDoubtText)} size="small" />,
          buttons: [
            <CustomButton
              key="leave"
              {...quietButton}
              text={localize(messages.showBookings)}
              onPress={() => navigate('Bookings')}
            />,
            <CustomButton
              key="ask"
              text={localize(messages.askAgain)}
              size="medium"
              showLoadingIndicator={completion.isAsking}
              onPress={() => send({ type: 'askedAgain' })}
            />,
          ],
        }
    }
  }

  const look = getLook()
  return <CustomModal {...look} isVisible={look !== undefined} onModalHide={onModalHide} />
}

type Tone = Record<'background' | 'text' | 'button', string>

const tones = {
  red: { background: Colors.red, text: Colors.lightRed, button: Colors.lightRed },
  gold: { background: Colors.lightGold, text: Colors.textGold, button: Colors.textGold },
  white: { background: Colors.white, text: Colors.textGreyDark, button: Colors.greenyBlue },
}

const styles = StyleSheet.create({
  invisible: { opacity: 0 },
})
