import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { Elements, Sizes } from '#/ui/theme'

interface Props {
  title?: string
  children: ReactNode
}

/** The card around each block of a booking. Its content reaches the edges. */
export function BookingDetailsSection({ title, children }: Props) {
  return (
    <View style={styles.card}>
      {title !== undefined && (
        <View style={styles.title}>
          <SectionHeading text={title} />
        </View>
      )}
      {children}
    </View>
  )
}

export function SectionHeading({ text }: { text: string }) {
  return <CustomText text={text} fontType="semiBold" role="heading" aria-level={2} />
}

/** Texts and buttons within a section, one below the other. */
export function SectionContent({ children }: { children: ReactNode }) {
  return <View style={styles.content}>{children}</View>
}

/** `TextCell`s within a section: they bring half of their margin themselves. */
export function SectionCells({ children }: { children: ReactNode }) {
  return <View style={styles.cells}>{children}</View>
}

const styles = StyleSheet.create({
  card: {
    ...Elements.blockWithShadow,
    marginBottom: 2 * Sizes.gutter,
    paddingBottom: Sizes.gutter / 2,
  },
  title: {
    marginTop: Sizes.gutter * 1.5,
    marginHorizontal: Sizes.gutter,
    marginBottom: Sizes.gutter / 2,
  },
  content: {
    gap: (Sizes.gutter * 3) / 4,
    paddingHorizontal: Sizes.gutter,
    paddingBottom: Sizes.gutter / 2,
  },
  cells: { paddingHorizontal: Sizes.gutter / 2, paddingBottom: Sizes.gutter / 2 },
})
