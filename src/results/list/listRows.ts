import { type MessageDescriptor } from '#/i18n/localization'
import { messages } from '../messages'
import { type PricedGenericProperty, type Results } from '../SearchResultsQuery'

export interface Heading {
  title: string
  subtitle?: string
}

export type ListRow = Heading | PricedGenericProperty

interface Options {
  searchedHotelId?: string
  customTitle?: string
  localize: (message: MessageDescriptor, values?: { count: number }) => string
}

/** The results with their headings. A hotel that was searched stands first, however they are sorted. */
export function getListRows(
  results: Results,
  { searchedHotelId, customTitle, localize }: Options,
): ListRow[] {
  if (searchedHotelId === undefined) {
    const title = customTitle ?? localize(messages.resultsCount, { count: results.length })
    return title ? [{ title }, ...results] : [...results]
  }
  const searched = results.find(({ property }) => property.id === searchedHotelId)
  const others = results.filter((result) => result !== searched)
  const first: ListRow[] = searched
    ? [{ title: localize(messages.searchedFor) }, searched]
    : [{ title: localize(messages.sorry), subtitle: localize(messages.hotelNotMatchingFilters) }]
  if (others.length === 0) return first
  return [
    ...first,
    { title: localize(searched ? messages.closeBy : messages.startExploring) },
    ...others,
  ]
}
