/*
 * Renders supplier notes as a heading with HTML paragraphs below it, and exports the check that
 * tells which notes have anything to show. `PropertyNotes` draws its heading even for an empty
 * list, so its caller filters with `hasText` first and leaves the component out when nothing
 * remains.
 */
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { HtmlContent } from '#/ui/html/HtmlContent'
import { Sizes } from '#/ui/theme'
import type { ZantorRateNote } from '../pricedRoomsFields'
import { messages } from './messages'

export type Note = Pick<ZantorRateNote, 'text'>

/**
 * One non-empty paragraph is enough: texts '' and 'Quiet' pass, and `PropertyNote` skips the ''
 * when drawing. A null note gives undefined, which `!!` turns into false.
 */
export const hasText = (note: Note | null): note is Note => !!note?.text.some(({ text }) => text)

/** What the supplier has to say on an offer, a room or a booking. */
export function PropertyNotes({
  notes,
  textColor,
}: {
  notes: readonly Note[]
  textColor?: string
}) {
  const localize = useLocalize()
  return (
    <View>
      <CustomText
        text={localize(messages.feesPolicy)}
        fontType="semiBold"
        size="small"
        color={textColor}
      />
      {notes.map((note, index) => (
        <PropertyNote key={index} note={note} textColor={textColor} />
      ))}
    </View>
  )
}

function PropertyNote({ note, textColor }: { note: Note; textColor?: string }) {
  return note.text.map(
    ({ text }, index) =>
      !!text && (
        <View key={index} style={styles.paragraph}>
          <HtmlContent
            html={text}
            applyHorizontalPadding={false}
            paragraphMarginVertical={Sizes.gutter / 2}
            textColor={textColor}
          />
        </View>
      ),
  )
}

const styles = StyleSheet.create({
  paragraph: { marginTop: Sizes.gutter / 4 },
})
