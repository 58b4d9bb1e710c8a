/*
 * Lists the questions of the category handed over in the route, without a request of its own, and
 * passes a pressed question on whole to FaqContent.
 */
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { FormPage } from '#/ui/frames/FormPage'
import { TitleList } from './TitleList'

export default function FaqCategoryScreen() {
  const { navigate } = useNavigate()
  const { parsedData: category } = useRouteParams<'FaqCategory'>()
  // The parameter is optional in the route's type; without it the screen stays blank.
  if (!category) return null
  return (
    <FormPage title={category.title} testID="FaqCategory.container">
      <TitleList
        entries={category.questions}
        onPress={(parsedData) => navigate('FaqContent', { parsedData })}
        buttonTestID="FaqCategory.contentButton"
      />
    </FormPage>
  )
}
