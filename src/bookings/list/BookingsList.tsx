import { type FlashListRef } from '@shopify/flash-list'
import { useEffect, useRef } from 'react'
import { Platform, RefreshControl, StyleSheet, View } from 'react-native'
import { useNavigate } from '#/navigation/useNavigate'
import { RecyclingList } from '#/platform/RecyclingList'
import { Colors, Elements, Sizes } from '#/ui/theme'
import type { ListedBooking } from '../GetUserBookingsQuery'
import { noteListMotion } from '../listMotion'
import type { BookingsStatusFilter, BookingsTypeFilter } from './bookingFilters'
import { BookingsListEmptyBlock } from './BookingsListEmptyBlock'
import { BookingsListItem } from './BookingsListItem'
import { RefreshButton } from './RefreshButton'
import { TypePills } from './TypePills'

interface Props {
  /** Already narrowed down by the two filters. */
  bookings: ListedBooking[]
  statusFilter: BookingsStatusFilter
  typeFilter: BookingsTypeFilter
  setTypeFilter: (typeFilter: BookingsTypeFilter) => void
  refreshing: boolean
  onRefresh: () => void
  hasCashbackConnection: boolean
}

const canBePulled = Platform.OS !== 'web'

export function BookingsList({
  bookings,
  statusFilter,
  typeFilter,
  setTypeFilter,
  refreshing,
  onRefresh,
  hasCashbackConnection,
}: Props) {
  const list = useRef<FlashListRef<ListedBooking>>(null)
  const { setParams } = useNavigate()

  useEffect(() => {
    setParams({ scrollToTop: () => list.current?.scrollToOffset({ offset: 0, animated: true }) })
  }, [setParams])
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [statusFilter])

  return (
    <RecyclingList
      ref={list}
      testID="BookingsList.flatList"
      data={bookings}
      keyExtractor={({ bookingNumber }) => bookingNumber}
      getItemType={({ bookingType }) => bookingType}
      renderItem={({ item }) => (
        <View style={styles.row}>
          <BookingsListItem booking={item} hasCashbackConnection={hasCashbackConnection} />
        </View>
      )}
      onScroll={noteListMotion}
      showsVerticalScrollIndicator={false}
      refreshControl={
        canBePulled ? (
          <RefreshControl
            refreshing={refreshing}
            onRefresh={onRefresh}
            tintColor={Colors.greenyBlue}
            colors={[Colors.greenyBlue]}
          />
        ) : undefined
      }
      ListHeaderComponent={
        <View style={styles.header}>
          <TypePills typeFilter={typeFilter} setTypeFilter={setTypeFilter} />
          {!canBePulled && <RefreshButton refreshing={refreshing} onRefresh={onRefresh} />}
        </View>
      }
      ListEmptyComponent={
        <BookingsListEmptyBlock
          isAnonymous={false}
          statusFilter={statusFilter}
          typeFilter={typeFilter}
        />
      }
    />
  )
}

const styles = StyleSheet.create({
  header: { ...Elements.column, flexDirection: 'row', alignItems: 'center' },
  row: { ...Elements.column, paddingHorizontal: Sizes.gutter, paddingBottom: Sizes.gutter * 1.5 },
})
