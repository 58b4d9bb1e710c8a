import { type ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useBackPress } from '#/navigation/useBackPress'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { BottomBar } from '#/ui/frames/BottomBar'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'

interface Props {
  title: string
  text: ReactNode
  buttonText: string
  onPress: () => void
  testID: string
}

/** Says that a mail is on its way. Its button is the only way on. */
export function ConfirmationPage({ title, text, buttonText, onPress, testID }: Props) {
  const { top } = useSafeAreaInsets()
  useStatusBar('DarkContentWhite')
  useBackPress()

  return (
    <View testID={testID} style={[styles.page, { paddingTop: top }]}>
      <ScrollView contentContainerStyle={styles.content}>
        <CustomImage
          source={require('../../../assets/images/mail_sent.webp')}
          style={styles.picture}
        />
        <CustomText text={title} fontType="semiBold" size="header" role="heading" aria-level={1} />
        <CustomText size="small">{text}</CustomText>
      </ScrollView>
      <BottomBar>
        <CustomButton text={buttonText} onPress={onPress} />
      </BottomBar>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { ...Elements.column, gap: Sizes.gutter, padding: Sizes.gutter, paddingTop: 48 },
  picture: { width: 64, height: 64 },
})
