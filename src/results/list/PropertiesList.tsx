import { type ReactElement, useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { focusClearOfBars } from '#/platform/focus'
import { RecyclingList } from '#/platform/RecyclingList'
import { CustomText } from '#/ui/CustomText'
import { type useScrollPosY } from '#/ui/frames/useScrollPosY'
import { Elements, Sizes } from '#/ui/theme'
import { useAnnouncement } from '#/ui/useAnnouncement'
import { SearchResultCard } from '../card/SearchResultCard'
import { type StaySummary } from '../card/staySummary'
import { messages } from '../messages'
import { type Results } from '../SearchResultsQuery'
import { getListRows, type Heading, type ListRow } from './listRows'

interface Props {
  results: Results
  searchedHotelId?: string
  customTitle?: string
  header?: ReactElement
  stay: StaySummary
  scroll: ReturnType<typeof useScrollPosY>
  onShowInMapPress?: (propertyId: string) => void
}

export function PropertiesList({
  results,
  searchedHotelId,
  customTitle,
  header,
  stay,
  scroll,
  onShowInMapPress,
}: Props) {
  const localize = useLocalize()
  const { scrollPosY, scrollProps } = scroll
  useAnnouncement(localize(messages.resultsCount, { count: results.length }))
  useEffect(() => () => scrollPosY.setValue(0), [scrollPosY])

  const showRow = ({ item }: { item: ListRow }) => (
    <View style={Elements.wideColumn}>
      {'title' in item ? (
        <SectionHeading {...item} />
      ) : (
        <SearchResultCard result={item} stay={stay} onShowInMapPress={onShowInMapPress} />
      )}
    </View>
  )

  return (
    <RecyclingList
      {...scrollProps}
      testID="PropertiesList"
      data={getListRows(results, { searchedHotelId, customTitle, localize })}
      renderItem={showRow}
      keyExtractor={(row) => ('title' in row ? row.title : row.property.id)}
      // Prices that are asked for anew, or a hotel that has gone, must not move what a finger is about to touch.
      maintainVisibleContentPosition={{}}
      getItemType={(row) => ('title' in row ? 'heading' : 'card')}
      ListHeaderComponent={header && <View style={Elements.wideColumn}>{header}</View>}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
      overrideProps={clearOfButtons}
    />
  )
}

function SectionHeading({ title, subtitle }: Heading) {
  return (
    <View style={styles.heading}>
      <CustomText role="heading" aria-level={2} text={title} fontType="semiBold" size="header" />
      {subtitle !== undefined && <CustomText text={subtitle} size="small" />}
    </View>
  )
}

const { gutter } = Sizes

const clearOfButtons = { style: focusClearOfBars({ bottom: gutter * 6 }) }

const styles = StyleSheet.create({
  // The buttons float above the end of the list.
  content: { paddingBottom: gutter * 6 },
  heading: {
    gap: gutter / 4,
    paddingHorizontal: gutter,
    paddingTop: gutter,
    paddingBottom: gutter / 4,
  },
})
