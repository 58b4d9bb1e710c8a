import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { useAdvancedSearchFilters } from './advancedSearchFilters'
import { getSelectedFiltersCount } from './filterProperties'
import { getSideWidth } from './map/mapLayout'
import { messages } from './messages'

interface Props {
  /** The one that shows; the button leads to the other. */
  viewType: 'list' | 'map'
  onFilterPress: () => void
  /** Absent where there are no maps. */
  onViewTypeButtonPress?: () => void
  viewTypeButtonDisabled?: boolean
}

export function SearchBottomActions({
  viewType,
  onFilterPress,
  onViewTypeButtonPress,
  viewTypeButtonDisabled = false,
}: Props) {
  const localize = useLocalize()
  const filtersCount = getSelectedFiltersCount(useAdvancedSearchFilters())
  // Beside a card there is less room.
  const minWidth = getSideWidth(useWindowDimensions()) ? 100 : 120
  const buttonStyle = ({ pressed }: { pressed: boolean }) => [
    styles.button,
    { minWidth },
    pressed && styles.pressed,
  ]
  return (
    <View style={styles.bar}>
      <Pressable role="button" onPress={onFilterPress} style={buttonStyle}>
        <CustomText text={localize(messages.filter)} fontType="semiBold" size="small" />
        {filtersCount > 0 && (
          <View style={styles.badge}>
            <CustomText
              text={String(filtersCount)}
              color={Colors.white}
              fontType="semiBold"
              size="smaller"
              lineHeight={16}
            />
          </View>
        )}
      </Pressable>
      {onViewTypeButtonPress && (
        <>
          <View style={styles.divider} />
          <Pressable
            role="button"
            onPress={onViewTypeButtonPress}
            disabled={viewTypeButtonDisabled}
            style={buttonStyle}
          >
            <CustomText
              text={localize(viewType === 'map' ? messages.list : messages.map)}
              color={viewTypeButtonDisabled ? Colors.lightGrey : Colors.textGreyDark}
              fontType="semiBold"
              size="small"
            />
          </Pressable>
        </>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignSelf: 'center',
    borderRadius: 22,
    backgroundColor: Colors.white,
    boxShadow: '0 2px 10px #00000040',
  },
  button: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: Sizes.gutter,
    borderRadius: 22,
  },
  pressed: { opacity: 0.5 },
  divider: { width: 1, marginVertical: 10, backgroundColor: Colors.lightGrey },
  badge: {
    minWidth: 16,
    minHeight: 16,
    alignItems: 'center',
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: Colors.greenyBlue,
  },
})
