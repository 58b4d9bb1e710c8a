import { Pressable, StyleSheet } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CustomText } from '#/ui/CustomText'
import { FormPage } from '#/ui/frames/FormPage'
import { HtmlContent } from '#/ui/html/HtmlContent'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

export default function FaqContentScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const { parsedData: question } = useRouteParams<'FaqContent'>()
  if (!question) return null
  return (
    <FormPage title={question.title} testID="FaqContent.container">
      <HtmlContent html={question.answer} applyHorizontalPadding={false} />
      <Pressable
        role="button"
        testID="FaqContent.contactButton"
        onPress={() => navigate('ContactOptions')}
        style={({ pressed }) => [styles.link, pressed && styles.pressed]}
      >
        <CustomText
          text={`${localize(messages.answer)} ${localize(messages.message)}`}
          color={Colors.greenyBlue}
          fontType="semiBold"
          size="small"
        />
      </Pressable>
    </FormPage>
  )
}

const styles = StyleSheet.create({
  link: { paddingVertical: Sizes.gutter * 0.75 },
  pressed: { opacity: 0.5 },
})
