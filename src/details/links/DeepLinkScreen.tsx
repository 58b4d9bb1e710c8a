import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { type Routes } from '#/navigation/routes'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { reportError } from '#/reporting/reportError'
import { readLinkedRooms } from '#/search/encodedGuests'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { ErrorMessage } from '#/ui/notices/ErrorMessage'
import { useStatusBar } from '#/ui/statusBar'
import { type DeepLinkHotelDetail, useDeepLinkQuery } from './DeepLinkQuery'
import { readLinkedDates } from './readLinkedDates'

const reportContext = 'DeepLinkScreen'

/** Asks what a shared link stands for, and gives way to that hotel. */
export default function DeepLinkScreen() {
  const { id } = useRouteParams<'DeepLink'>()
  const result = useDeepLinkQuery(id)
  useStatusBar('DarkContentTransparent')

  return (
    <View style={styles.page}>
      <QueryView result={result} context={reportContext}>
        {({ deepLinkHotelDetail: link }) =>
          link ? <DeepLinkHandler {...link} /> : <UnknownLink askAgain={result.refetch} />
        }
      </QueryView>
    </View>
  )
}

function DeepLinkHandler({ hotelId, checkInDate, checkOutDate, rooms }: DeepLinkHotelDetail) {
  const { goBack, replace } = useNavigate()
  const navigation = useNavigation()
  const isFocused = useIsFocused()

  const open = useEffectEvent(() => {
    const hotel = {
      propertyId: hotelId,
      customDates:
        checkInDate && checkOutDate ? readLinkedDates(checkInDate, checkOutDate) : undefined,
      customGuests: readLinkedRooms(rooms),
    }
    const below = navigation.getState()?.routes.at(-2)?.params as Routes['HotelDetails'] | undefined
    if (below?.answerLink?.(hotel) === 'shown') goBack()
    else replace('HotelDetails', hotel)
  })
  // An answer that comes after the person has left must not change their search.
  useEffect(() => {
    if (isFocused) open()
  }, [isFocused])

  return <LoadingIndicator />
}

function UnknownLink({ askAgain }: { askAgain: () => void }) {
  useEffect(() => reportError('Empty filters', reportContext), [])
  return <ErrorMessage onTryAgain={askAgain} />
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
