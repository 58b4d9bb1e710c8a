import { Fragment, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { animateLayout } from '#/ui/animateLayout'
import { HtmlContent } from '#/ui/html/HtmlContent'
import { Sizes } from '#/ui/theme'
import { BlockLink } from '../BlockLink'
import { BlockTitle } from '../BlockTitle'
import { Divider } from '../Divider'
import { messages } from './messages'

/** What the supplier writes: the first group of paragraphs at once, the others on request. */
export function HotelDetailsTexts({ groups }: { groups: string[][] }) {
  const localize = useLocalize()
  const [isExpanded, setIsExpanded] = useState(false)
  const shown = isExpanded ? groups : groups.slice(0, 1)

  const showMore = () => {
    animateLayout()
    setIsExpanded(true)
  }

  return (
    <View style={styles.block}>
      <BlockTitle text={localize(messages.aboutThisProperty)} />
      {shown.flat().map((html, index) => (
        <Fragment key={index}>
          {index > 0 && <Divider space={0} />}
          <HtmlContent html={html} isFlush />
        </Fragment>
      ))}
      {shown.length < groups.length && (
        <BlockLink text={localize(messages.showMore)} onPress={showMore} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: Sizes.gutter },
})
