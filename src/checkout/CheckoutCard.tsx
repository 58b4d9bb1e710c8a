import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { Elements, Sizes } from '#/ui/theme'

/** A block of a checkout step. The step keeps the room between its blocks. */
export function CheckoutCard({
  title,
  titleId,
  children,
}: {
  title?: string
  /** For a field that the title names. */
  titleId?: string
  children: ReactNode
}) {
  return (
    <View style={styles.card}>
      {title !== undefined && (
        <CustomText
          id={titleId}
          role="heading"
          aria-level={2}
          text={title}
          fontType="semiBold"
          size="bigger"
        />
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  card: { ...Elements.blockWithShadow, gap: Sizes.gutter * 0.75, padding: Sizes.gutter },
})
