/*
 * Loads the static page 'faqUser', turns its HTML into categories with readFaq and lists them
 * above the contact block. A pressed category travels in the route with all its questions, so the
 * following screens need no request.
 */
import { StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { ContactBlock } from '#/booking_details/ContactBlock'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { FormPage } from '#/ui/frames/FormPage'
import { Sizes } from '#/ui/theme'
import { useStaticContentQuery } from '../staticContent/StaticContentQuery'
import { messages } from './messages'
import { readFaq } from './readFaq'
import { TitleList } from './TitleList'

export default function FaqScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  // The result is used twice: QueryView renders it, and its state picks the style of the
  // surrounding view.
  const page = useStaticContentQuery('faqUser')
  return (
    <FormPage title={localize(messages.help)} testID="FaqScreen.container">
      <View style={page.state === 'data' ? styles.list : styles.placeOfList}>
        <QueryView result={page}>
          {({ staticPage }) => (
            <TitleList
              entries={readFaq(staticPage?.html ?? '')}
              onPress={(parsedData) => navigate('FaqCategory', { parsedData })}
              buttonTestID="FaqScreen.categoryButton"
            />
          )}
        </QueryView>
      </View>
      <ContactBlock />
    </FormPage>
  )
}

/**
 * Until there is data, the minimum height reserves room for the centred content of QueryView and
 * keeps the contact block from sitting right under the title.
 */
const styles = StyleSheet.create({
  list: { marginBottom: Sizes.gutter },
  placeOfList: { minHeight: 280, justifyContent: 'center' },
})
