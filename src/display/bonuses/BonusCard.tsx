/*
 * Shows a bonus as a photo with a title band and, on request, a checkbox. The choice belongs to
 * the owner: a press hands the wanted state to `onSelect`, and the band moves once `isSelected`
 * comes back changed. `useBand` drives that movement and shares a ref with the press handler,
 * which ignores presses while the band is under way.
 */
import { useEffect, useRef, useState } from 'react'
import { Animated, Platform, Pressable, StyleSheet, View } from 'react-native'
import { Checkmark } from '#/ui/choices/Checkmark'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { type Bonus } from './mapBonuses'

interface Props {
  bonus: Pick<Bonus, 'photos' | 'title' | 'teaserDescription'>
  isSelected?: boolean
  /**
   * Enables the press and shows the checkmark. The checkbox role hangs on `onSelect` instead.
   */
  isSelectable?: boolean
  isAurelis?: boolean
  showTeaser?: boolean
  onSelect?: (isSelected: boolean) => void
}

/** A bonus with its title on a band, which rises over the whole photo while the bonus is chosen. */
export function BonusCard({
  bonus: { photos, title, teaserDescription },
  isSelected = false,
  isSelectable = false,
  isAurelis = false,
  showTeaser = true,
  onSelect,
}: Props) {
  const { bandOffset, isMoving } = useBand(isSelected)
  // Keeps the title readable in both positions. Lowered by 140, the band shows its top 40, which
  // the title fills; fully risen, the title moves down 70 and stands in the middle, from 70 to 110
  // of 180.
  const titleOffset = bandOffset.interpolate({
    inputRange: [0, lowered],
    outputRange: [lowered / 2, 0],
  })
  const color = isAurelis ? Colors.blackBarelyTransparent : Colors.darkGreenSemiTransparent

  return (
    <View style={styles.card}>
      <Pressable
        role={onSelect && 'checkbox'}
        aria-label={onSelect && title}
        aria-checked={onSelect && isSelected}
        disabled={!isSelectable}
        // A double tap must not take the bonus back. Disabled, the card would lose a keyboard's focus.
        onPress={() => !isMoving.current && onSelect?.(!isSelected)}
        style={styles.photo}
      >
        <CustomImage source={photos[0] ?? ''} resizeMode="cover" style={StyleSheet.absoluteFill} />
        <Animated.View
          style={[styles.band, { backgroundColor: color, transform: [{ translateY: bandOffset }] }]}
        >
          <Animated.View style={[styles.title, { transform: [{ translateY: titleOffset }] }]}>
            <CustomText
              text={title}
              color={Colors.white}
              fontType="semiBold"
              size="badge"
              align="center"
              lineHeight={14}
              numberOfLines={2}
            />
          </Animated.View>
        </Animated.View>
        {isSelectable && (
          <View style={styles.checkmark}>
            <Checkmark isSelected={isSelected} />
          </View>
        )}
      </Pressable>
      {showTeaser && <CustomText text={teaserDescription} size="small" />}
    </View>
  )
}

function useBand(isSelected: boolean) {
  const toValue = isSelected ? 0 : lowered
  const [bandOffset] = useState(() => new Animated.Value(toValue))
  const [hasMoved, setHasMoved] = useState(false)
  // Kept to tell a real change from the first showing, when the band already stands in its place.
  const [firstValue] = useState(toValue)
  const isMoving = useRef(false)
  // Set while rendering, so React renders again at once and the effect below already sees it.
  if (!hasMoved && toValue !== firstValue) setHasMoved(true)

  useEffect(() => {
    // Without this a card just mounted would animate to where it is and ignore presses meanwhile.
    if (!hasMoved) return
    const move = Animated.timing(bandOffset, { toValue, useNativeDriver: Platform.OS !== 'web' })
    isMoving.current = true
    // A stopped movement reports `finished` as false and leaves the ref true, because the next
    // movement takes over from it.
    move.start(({ finished }) => finished && (isMoving.current = false))
    return () => move.stop()
  }, [hasMoved, bandOffset, toValue])
  return { bandOffset, isMoving }
}

const photoHeight = 180
const titleHeight = 40
const lowered = photoHeight - titleHeight
const { gutter } = Sizes

const styles = StyleSheet.create({
  card: { width: 240, gap: gutter / 2 },
  photo: { height: photoHeight, borderRadius: Sizes.blockBorderRadius, overflow: 'hidden' },
  band: { ...StyleSheet.absoluteFill, paddingHorizontal: gutter },
  title: { height: titleHeight, justifyContent: 'center' },
  checkmark: { position: 'absolute', top: (gutter * 2) / 3, left: (gutter * 2) / 3 },
})
