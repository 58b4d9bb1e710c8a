/*
 * Shows one question with its answer, both taken from the route parameters, and offers a way to
 * support below. The answer has been reduced to escaped text by readFaq, yet it still has to be
 * rendered as HTML so that its entities are decoded.
 */
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { FormPage } from '#/ui/frames/FormPage'
import { HtmlContent } from '#/ui/html/HtmlContent'
import { TextButton } from '#/ui/TextButton'
import { messages } from './messages'

export default function FaqContentScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const { parsedData: question } = useRouteParams<'FaqContent'>()
  // Without a question in the route nothing is rendered.
  if (!question) return null
  return (
    <FormPage title={question.title} testID="FaqContent.container">
      <HtmlContent html={question.answer} applyHorizontalPadding={false} />
      <TextButton
        text={`${localize(messages.answer)} ${localize(messages.message)}`}
        align="flex-start"
        onPress={() => navigate('ContactOptions')}
        testID="FaqContent.contactButton"
      />
    </FormPage>
  )
}
