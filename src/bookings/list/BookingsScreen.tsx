import { useState } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { QueryView } from '#/api/QueryView'
import { useLocalize } from '#/i18n/localization'
import { useUser } from '#/session/userSession'
import { CustomText } from '#/ui/CustomText'
import { tabTitlePosY } from '#/ui/frames/frameSizes'
import { showDefaultErrorToastMessage } from '#/ui/notices/errorToast'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { useGetUserBookingsQuery } from '../GetUserBookingsQuery'
import {
  type BookingsStatusFilter,
  type BookingsTypeFilter,
  getFilteredBookings,
} from './bookingFilters'
import { BookingsList } from './BookingsList'
import { BookingsListEmptyBlock } from './BookingsListEmptyBlock'
import { messages } from './messages'
import { StatusTabs } from './StatusTabs'

export default function BookingsScreen() {
  const localize = useLocalize()
  const [user] = useUser()
  const { top } = useSafeAreaInsets()
  const [statusFilter, setStatusFilter] = useState<BookingsStatusFilter>('open_')
  const [typeFilter, setTypeFilter] = useState<BookingsTypeFilter>('all')
  useStatusBar('DarkContentWhite')

  return (
    <View testID="Bookings.container" style={[styles.page, { paddingTop: top }]}>
      <View style={styles.title}>
        <CustomText
          text={localize(messages.bookingsAndEnquiries)}
          fontType="semiBold"
          size="header"
          role="heading"
          aria-level={1}
        />
      </View>
      <StatusTabs statusFilter={statusFilter} setStatusFilter={setStatusFilter} />
      {user.kind === 'LoggedIn' ? (
        <ContentLoggedIn
          statusFilter={statusFilter}
          typeFilter={typeFilter}
          setTypeFilter={setTypeFilter}
        />
      ) : (
        <BookingsListEmptyBlock isAnonymous statusFilter={statusFilter} />
      )}
    </View>
  )
}

interface ContentProps {
  statusFilter: BookingsStatusFilter
  typeFilter: BookingsTypeFilter
  setTypeFilter: (typeFilter: BookingsTypeFilter) => void
}

function ContentLoggedIn({ statusFilter, typeFilter, setTypeFilter }: ContentProps) {
  const formatter = useIntl()
  const result = useGetUserBookingsQuery(statusFilter === 'open_' ? 'UPCOMING' : 'PAST_CANCELLED')
  const [isRefreshing, setIsRefreshing] = useState(false)

  const refresh = async () => {
    setIsRefreshing(true)
    const answer = await result.refetch()
    setIsRefreshing(false)
    if (!answer) showDefaultErrorToastMessage(formatter)
  }

  return (
    <QueryView result={result}>
      {({ user: { auth } }) =>
        auth.bookings.items.length === 0 ? (
          <BookingsListEmptyBlock isAnonymous={false} statusFilter={statusFilter} />
        ) : (
          <BookingsList
            bookings={getFilteredBookings(auth.bookings.items, statusFilter, typeFilter)}
            statusFilter={statusFilter}
            typeFilter={typeFilter}
            setTypeFilter={setTypeFilter}
            refreshing={isRefreshing}
            onRefresh={refresh}
            hasCashbackConnection={auth.current.hasCashbackConnection}
          />
        )
      }
    </QueryView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.white },
  title: { ...Elements.column, paddingTop: tabTitlePosY, paddingHorizontal: Sizes.gutter },
})
