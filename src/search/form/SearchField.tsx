/*
 * Lays out an optional icon beside one line of text, and leaves what to say to the fields built on
 * it. They hand on `onPress`, `isSmall` and `showIcon` and add their own icon, colours and
 * content. Whether there is an `onPress` decides if the result can be pressed at all.
 */
import { type ReactNode } from 'react'
import { type ImageRequireSource, Pressable, StyleSheet, View } from 'react-native'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { FieldText } from './FieldText'

/** What every field of a search can be told. */
export interface SearchFieldProps {
  onPress?: () => void
  isSmall?: boolean
  showIcon?: boolean
}

interface Props extends SearchFieldProps {
  icon: ImageRequireSource
  iconColor?: string
  color?: string
  children: ReactNode
}

/** One value of a search. */
export function SearchField({
  onPress,
  isSmall = false,
  showIcon = true,
  icon,
  iconColor = Colors.textGreyDark,
  color,
  children,
}: Props) {
  const row = [styles.row, isSmall && styles.smallRow]
  const content = (
    <>
      {showIcon && <CustomImage source={icon} tintColor={iconColor} style={styles.icon} />}
      <View style={styles.text}>
        <FieldText size="small" color={color}>
          {children}
        </FieldText>
      </View>
    </>
  )
  // A plain view has no button role, so the field can sit inside a `Labelled`, which is the button
  // there.
  if (!onPress) return <View style={row}>{content}</View>
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [row, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter },
  smallRow: { gap: Sizes.gutter / 2 },
  icon: { width: 20, height: 20 },
  text: { flexShrink: 1 },
  pressed: { opacity: 0.5 },
})
