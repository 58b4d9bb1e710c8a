import { useIntl } from 'react-intl'
import { useAppQuery } from '#/api/useAppQuery'
import { GetTransportVoucherUrlQuery } from '#/bookings/GetTransportVoucherUrlQuery'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { showDefaultErrorToastMessage } from '#/ui/notices/errorToast'
import { EnginePage } from './EnginePage'
import { messages } from './messages'
import { useCover } from './useCover'

/** The live voucher of a transport booking, as the engine shows it. */
export default function TransportVoucherWebViewScreen() {
  const intl = useIntl()
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const { bookingNumber } = useRouteParams<'TransportVoucherWebView'>()
  const { cover, liftSoon, liftNow } = useCover('spinner')
  // Without the cache, a connection that comes back does not take the open voucher away.
  const query = useAppQuery(GetTransportVoucherUrlQuery, {
    variables: { bookingNumber },
    fetchPolicy: 'no-cache',
    skip: !bookingNumber,
  })

  if (!bookingNumber) return null
  return (
    <EnginePage
      title={localize(messages.voucherTitle)}
      query={query}
      readAddress={({ user }) => {
        const { success, flightLiveVoucher } = user.auth.bookingVoucher
        return { success, url: flightLiveVoucher }
      }}
      cover={cover}
      onLoadEnd={liftSoon}
      onLoadFailure={liftNow}
      onRefusal={() => {
        showDefaultErrorToastMessage(intl)
        goBack()
      }}
    />
  )
}
