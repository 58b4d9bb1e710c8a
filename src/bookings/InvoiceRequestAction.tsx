import { useState } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { TextButton } from '#/ui/TextButton'
import { Colors } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  bookingNumber: string
  invoiceRequestedAt: string | null
  isCancelled: boolean
  displayAsButton?: boolean
  /** The link as the end of an inviting sentence. */
  fullSentence?: boolean
  isAurelis?: boolean
}

/** The way to ask for an invoice, or the word that this has been done. */
export function InvoiceRequestAction({
  bookingNumber,
  invoiceRequestedAt,
  isCancelled,
  displayAsButton = false,
  fullSentence = false,
  isAurelis = false,
}: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const [isRequested, setInvoiceRequested] = useState(false)

  if (invoiceRequestedAt || isRequested) {
    const text = invoiceRequestedAt
      ? localize(messages.invoiceReqestedOn, {
          date: dayjs(invoiceRequestedAt).format('D MMM YYYY'),
        })
      : localize(messages.invoiceReqested)
    if (displayAsButton && !invoiceRequestedAt) return <CustomButton text={text} disabled />
    return (
      <CustomText
        text={text}
        fontType="semiBold"
        size="small"
        align={fullSentence ? undefined : 'center'}
      />
    )
  }
  if (isCancelled) return null

  const openForm = () => navigate('InvoiceRequest', { bookingNumber, setInvoiceRequested })
  if (displayAsButton) {
    return <CustomButton text={localize(messages.requestInvoice)} onPress={openForm} />
  }
  const color = isAurelis ? Colors.black : Colors.greenyBlue
  if (!fullSentence) {
    return <TextButton text={localize(messages.requestInvoice)} color={color} onPress={openForm} />
  }
  return (
    <Pressable role="button" onPress={openForm} style={({ pressed }) => pressed && styles.pressed}>
      <CustomText size="small">
        {localize(messages.invoiceRequest)}{' '}
        <CustomText
          text={localize(messages.invoiceRequestBtn)}
          color={color}
          fontType="semiBold"
          size="small"
        />
      </CustomText>
    </Pressable>
  )
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.5 },
})
