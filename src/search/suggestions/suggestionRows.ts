import { type FragmentOf, type ResultOf } from '#/api/graphql'
import { createLocation, type SearchLocation } from '#/display/searchLocation'
import { type ItemType } from '#/reporting/analytics'
import { type AutocompleteItemFields, type GraphqlSuggestions } from './GraphqlSuggestions'

/** How many suggestions of each category are asked for, until the person wants more. */
export const itemsPerCategoryLimit = 3

type Suggestions = ResultOf<typeof GraphqlSuggestions>['autocompleteSuggestionsV2']

/** With a `showMoreText` the list ends in such a row if a category may hold more than it shows. */
export function toRows(suggestions: Suggestions, showMoreText?: string): SearchLocation[] {
  const categories = [
    toSuggestionItems(suggestions.googleSuggestions, 'google_suggestion'),
    toSuggestionItems(suggestions.cities, 'city'),
    toSuggestionItems(suggestions.hotels, 'hotel'),
  ]
  const rows = categories.flat()
  if (showMoreText && categories.some(({ length }) => length >= itemsPerCategoryLimit)) {
    rows.push(createLocation({ itemType: 'show_more', text: showMoreText }))
  }
  return rows
}

function toSuggestionItems(items: FragmentOf<typeof AutocompleteItemFields>[], itemType: ItemType) {
  return items.map(({ id, text, subtext, type_, coordinate, multiPolygon, placeProvider }) =>
    createLocation({
      itemType,
      id,
      text,
      type: type_,
      ...(subtext && { subtext }),
      ...(coordinate && { poi: { lat: coordinate.latitude, lng: coordinate.longitude } }),
      ...(multiPolygon && { multiPolygon }),
      ...(placeProvider && { placeProvider }),
    }),
  )
}
