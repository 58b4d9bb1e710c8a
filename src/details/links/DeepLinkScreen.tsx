import { useApolloClient } from '@apollo/client/react'
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { reportError } from '#/reporting/reportError'
import { useSearchFilters } from '#/search/searchFilters'
import { LoadingIndicator } from '#/ui/LoadingIndicator'
import { ErrorMessage } from '#/ui/notices/ErrorMessage'
import { useStatusBar } from '#/ui/statusBar'
import { type DeepLinkHotelDetail, DeepLinkQuery } from './DeepLinkQuery'
import { readLinkedDates } from './readLinkedDates'

/** Asks what a shared link stands for, and gives way to that hotel. */
export default function DeepLinkScreen() {
  const { id } = useRouteParams<'DeepLink'>()
  const client = useApolloClient()
  const { replace } = useNavigate()
  const { setDates, setGuests } = useSearchFilters()
  const isFocused = useIsFocused()
  const [showError, setShowError] = useState(false)
  useStatusBar('DarkContentTransparent')

  const ask = useEffectEvent(async () => {
    if (id == null) throw new Error('Empty id')
    const { data } = await client.query({ query: DeepLinkQuery, variables: { id } })
    if (!data) throw new Error('Empty response')
    if (!data.deepLinkHotelDetail) throw new Error('Empty filters')
    return data.deepLinkHotelDetail
  })

  const open = useEffectEvent(
    ({ hotelId, checkInDate, checkOutDate, rooms }: DeepLinkHotelDetail) => {
      const dates = checkInDate && checkOutDate && readLinkedDates(checkInDate, checkOutDate)
      if (dates) setDates(dates)
      if (rooms.length > 0) {
        setGuests(
          rooms.map(({ adultsCount, childrenAges }) => ({
            adults: adultsCount,
            children: childrenAges.length,
            childrenAge: childrenAges,
          })),
        )
      }
      replace('HotelDetails', { propertyId: hotelId })
    },
  )

  useEffect(() => {
    if (!isFocused || showError) return
    // An answer that comes after the person has left must not change their search.
    let isAwaited = true
    ask()
      .then((link) => isAwaited && open(link))
      .catch((error: Error) => {
        if (!isAwaited) return
        reportError(error.message, 'DeepLinkScreen')
        setShowError(true)
      })
    return () => {
      isAwaited = false
    }
  }, [isFocused, showError])

  return <View style={styles.page}>{showError ? <ErrorMessage /> : <LoadingIndicator />}</View>
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
})
