import { useApolloClient } from '@apollo/client/react'
import type { ApolloClient } from '@apollo/client'
import { useState } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { ask } from '#/api/ask'
import { useIsConnected } from '#/api/connectivity'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { printDocument } from '#/platform/otherApps/printing'
import { reportError } from '#/reporting/reportError'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { showDefaultErrorToastMessage } from '#/ui/notices/errorToast'
import { Colors, Sizes } from '#/ui/theme'
import { GetTransportVoucherUrlQuery } from './GetTransportVoucherUrlQuery'
import { messages } from './messages'

interface Props {
  bookingNumber: string
  /** One sentence with two links in place of two buttons. */
  showAsTextWithLinks?: boolean
}

/** The two ways to the voucher of a journey. Both need a connection. */
export function TransportBookingVoucherBlock({ bookingNumber, showAsTextWithLinks }: Props) {
  const localize = useLocalize()
  const formatter = useIntl()
  const client = useApolloClient()
  const { navigate } = useNavigate()
  const isConnected = useIsConnected()
  const [isLoading, setIsLoading] = useState(false)
  if (!isConnected) return null

  const openVoucher = () => navigate('TransportVoucherWebView', { bookingNumber })
  const print = async () => {
    if (isLoading) return
    setIsLoading(true)
    await printVoucher(client, bookingNumber).catch((error: Error) => {
      showDefaultErrorToastMessage(formatter)
      reportError(error.message, 'TransportBookingVoucherBlock')
    })
    setIsLoading(false)
  }

  if (showAsTextWithLinks) {
    return (
      <CustomText size="small">
        {localize(messages.confirmationTextVoucher, {
          confirmationLiveVoucher: (
            <CustomText
              {...link}
              text={localize(messages.confirmationLiveVoucher)}
              aria-label={localize(messages.onlineVoucher)}
              color={Colors.greenyBlue}
              onPress={openVoucher}
            />
          ),
          confirmationPrintVoucher: (
            <CustomText
              {...link}
              text={localize(messages.confirmationPrintVoucher)}
              aria-label={localize(messages.printVoucher)}
              color={isLoading ? Colors.textGreyLight : Colors.greenyBlue}
              onPress={print}
            />
          ),
        })}
      </CustomText>
    )
  }
  return (
    <View style={styles.buttons}>
      <CustomButton text={localize(messages.onlineVoucher)} onPress={openVoucher} />
      <CustomButton
        text={localize(messages.printVoucher)}
        backgroundColor={Colors.greenWhite}
        underlayColor={Colors.lightGreenyBlue}
        textColor={Colors.greenyBlue}
        showLoadingIndicator={isLoading}
        onPress={print}
      />
    </View>
  )
}

async function printVoucher(client: ApolloClient, bookingNumber: string) {
  const data = await ask(client, GetTransportVoucherUrlQuery, { bookingNumber })
  if (!data) throw new Error('Empty response')
  const { success, flightPdfVoucher } = data.user.auth.bookingVoucher
  if (!success || !flightPdfVoucher) throw new Error('Invalid voucher')
  await printDocument(flightPdfVoucher)
}

const link = { fontType: 'semiBold', size: 'small' } as const

const styles = StyleSheet.create({
  buttons: { gap: Sizes.gutter / 2 },
})
