import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { useIsConnected } from '#/api/connectivity'
import { useLocalize } from '#/i18n/localization'
import { pressedBySpace } from '#/platform/focus'
import { CustomText } from '#/ui/CustomText'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { useIsNarrow } from '#/ui/useIsNarrow'
import type { BookingsStatusFilter } from './bookingFilters'
import { messages } from './messages'

interface Props {
  statusFilter: BookingsStatusFilter
  setStatusFilter: (statusFilter: BookingsStatusFilter) => void
}

const tabs = [
  { value: 'open_', label: messages.openBookings, testID: 'Bookings.openBookingsFilterButton' },
  {
    value: 'cancelled',
    label: messages.cancelledBookings,
    testID: 'Bookings.cancelledBookingsFilterButton',
  },
  { value: 'past', label: messages.pastBookings, testID: 'Bookings.pastBookingsFilterButton' },
] as const

/** Only the open bookings are kept on the device: the other two tabs need a connection. */
export function StatusTabs({ statusFilter, setStatusFilter }: Props) {
  const localize = useLocalize()
  const isConnected = useIsConnected()
  const isNarrow = useIsNarrow()
  return (
    <View style={styles.line}>
      <ScrollView
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        style={Elements.column}
      >
        <View role="tablist" style={styles.tabs}>
          {tabs.map(({ value, label, testID }) => {
            const isSelected = value === statusFilter
            const isDisabled = value !== 'open_' && !isConnected
            const restColor = isDisabled ? Colors.textGreyLight : Colors.textGreyDark
            return (
              <Pressable
                key={value}
                testID={testID}
                role="tab"
                aria-selected={isSelected}
                disabled={isDisabled}
                onPress={() => setStatusFilter(value)}
                {...(!isDisabled && pressedBySpace(() => setStatusFilter(value)))}
                style={({ pressed }) => [
                  styles.tab,
                  isNarrow && styles.narrowTab,
                  isSelected && styles.selected,
                  pressed && styles.pressed,
                ]}
              >
                <CustomText
                  text={localize(label)}
                  color={isSelected ? Colors.greenyBlue : restColor}
                  fontType={isSelected ? 'semiBold' : 'regular'}
                  size="small"
                  numberOfLines={1}
                />
              </Pressable>
            )
          })}
        </View>
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { borderBottomWidth: 1, borderBottomColor: Colors.lightGrey },
  tabs: { flexDirection: 'row', paddingHorizontal: Sizes.gutter, paddingTop: Sizes.gutter / 2 },
  tab: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: Sizes.gutter,
    borderBottomWidth: 3,
    borderBottomColor: Colors.transparent,
  },
  narrowTab: { paddingHorizontal: Sizes.gutter * 0.625 },
  selected: { borderBottomColor: Colors.greenyBlue },
  pressed: { opacity: 0.7 },
})
