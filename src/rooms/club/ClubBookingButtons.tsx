import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ModalButton } from '#/ui/notices/ModalButton'
import { Colors, Sizes } from '#/ui/theme'
import { beginCheckout, type Checkout } from '../form/checkout'
import { type CheckoutUser, updateCheckoutFormFields } from '../form/updateCheckoutFormFields'
import { sectionStyles } from '../sectionStyles'
import { useLinkableBookingCheck } from './LinkableBookingCheckQuery'
import { messages } from './messages'

interface Props {
  user: CheckoutUser
  isYacht: boolean
  isBookable: boolean
  /** Present when the stay must be linked to the booking of another guest. */
  link?: { linkableDate: string; bookingNumber: string }
  onReviewPress: (isInquiry: boolean, checkout: Checkout) => void
}

/** Books the stay or asks for it; a linked booking only with the right booking number. */
export function ClubBookingButtons({ user, isYacht, isBookable, link, onReviewPress }: Props) {
  const localize = useLocalize()
  const check = useLinkableBookingCheck()
  const [linking, setLinking] = useState<'checking' | 'failed'>()

  // The answer to a check is for whoever stayed and waited for it.
  const departures = useRef(0)
  useFocusEffect(useCallback(() => () => void departures.current++, []))

  const review = (isInquiry: boolean, linkedNumber?: string) => {
    const checkout = beginCheckout()
    updateCheckoutFormFields(checkout, user, linkedNumber)
    onReviewPress(isInquiry, checkout)
  }

  const book = async () => {
    if (!link) return review(isYacht)
    const departuresBefore = departures.current
    setLinking('checking')
    const isRight = await check(link)
    const hasWaited = departures.current === departuresBefore
    setLinking(hasWaited && isRight === false ? 'failed' : undefined)
    if (hasWaited && isRight) review(isYacht, link.bookingNumber)
  }

  return (
    <View style={styles.buttons}>
      <CustomButton
        text={localize(isYacht ? messages.inquiry : messages.bookNow)}
        onPress={() => void book()}
        disabled={!isBookable || link?.bookingNumber === ''}
        showLoadingIndicator={linking === 'checking'}
        isAurelis
        fullWidth
      />
      {!isYacht && (
        <Pressable
          role="button"
          disabled={!isBookable}
          onPress={() => review(true)}
          style={({ pressed }) => [
            sectionStyles.link,
            styles.inquiry,
            pressed && sectionStyles.pressed,
          ]}
        >
          <CustomText
            text={localize(messages.inquiry)}
            color={isBookable ? Colors.black : Colors.textGreyLight}
            fontType="semiBold"
            size="small"
            textDecorationLine="underline"
          />
        </Pressable>
      )}
      <CustomText text={localize(messages.inquiryText)} size="smaller" align="center" />
      <CustomModal
        isVisible={linking === 'failed'}
        onRequestClose={() => setLinking(undefined)}
        backgroundColor={Colors.lightRed}
        content={
          <CustomText text={localize(messages.linkingFailed)} color={Colors.red} size="small" />
        }
        buttons={[
          <ModalButton
            key="ok"
            text={localize(messages.ok)}
            color={Colors.red}
            onPress={() => setLinking(undefined)}
          />,
        ]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  buttons: { gap: Sizes.gutter / 2 },
  inquiry: { alignSelf: 'center', paddingHorizontal: Sizes.gutter },
})
