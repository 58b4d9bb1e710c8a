import { type ReactNode } from 'react'
import { Pressable, ScrollView, StyleSheet, View } from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { BottomBar } from '#/ui/frames/BottomBar'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { useAnnouncement } from '#/ui/useAnnouncement'

interface Props {
  title: string
  text: string
  testID?: string
  /** The ways on. */
  children: ReactNode
}

/** Says why the checkout does not begin. */
export function Notice({ title, text, testID, children }: Props) {
  useAnnouncement(`${title} ${text}`)
  return (
    <View testID={testID} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <View role="alert" style={styles.texts}>
          <CustomText
            text={title}
            role="heading"
            aria-level={1}
            fontType="semiBold"
            size="header"
          />
          <CustomText text={text} size="small" />
        </View>
      </ScrollView>
      <BottomBar>{children}</BottomBar>
    </View>
  )
}

export function NoticeLink({ text, onPress }: { text: string; onPress: () => void }) {
  return (
    <Pressable
      role="link"
      onPress={onPress}
      style={({ pressed }) => [styles.link, pressed && styles.pressed]}
    >
      <CustomText
        text={text}
        color={Colors.greenyBlue}
        fontType="semiBold"
        size="small"
        align="center"
      />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { ...Elements.column, padding: Sizes.gutter },
  texts: { gap: Sizes.gutter },
  link: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
})
