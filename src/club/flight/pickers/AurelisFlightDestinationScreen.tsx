/*
 * Lets the member search for an arrival airport and hands the chosen one back to the form. The
 * route params bring the airports and the callback; the search text is the only state here, and
 * the sections are worked out from it on each render. A tap on a row goes through `usePick`, which
 * calls `setAirport` and then leaves the screen.
 */
import { useHeaderHeight } from '@react-navigation/elements'
import { useState } from 'react'
import { KeyboardAvoidingView, SectionList, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/i18n/localization'
import { usePick } from '#/navigation/usePick'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CustomText } from '#/ui/CustomText'
import { CustomTextInput } from '#/ui/forms/CustomTextInput'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { airportSections } from './airportSections'
import { messages } from './messages'
import { PickerRow } from './PickerRow'

export default function AurelisFlightDestinationScreen() {
  const localize = useLocalize()
  const {
    returnAirport,
    airports = [],
    setAirport,
    tripType,
  } = useRouteParams<'AurelisFlightDestination'>()
  // Accepts one choice per visit, so a double tap does not go back twice.
  const pick = usePick(setAirport)
  const { bottom } = useSafeAreaInsets()
  // The view starts below the header, so the keyboard padding has to count that height too.
  const headerHeight = useHeaderHeight()
  const [searchText, setSearchText] = useState('')
  useStatusBar('LightContentTransparent')

  // Offers the airport to return to as a section of its own, for multi-city trips only. In a round
  // trip the way back is already part of the one leg.
  const wayHome =
    tripType === 'multiCity' && returnAirport
      ? [{ key: 'home', title: localize(messages.returnFlight), data: [returnAirport] }]
      : []
  // The way home comes first and skips the search. The "No results" text needs this whole list to
  // be empty, so it does not appear while a return flight is offered.
  const sections = [...wayHome, ...airportSections(airports, searchText)]

  // Handled taps are let through while the keyboard is open; otherwise the first tap on a row
  // would only close the keyboard. Every section but the first gets a dividing line, found by
  // comparing its key with that of `sections[0]`.
  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      style={styles.screen}
    >
      <View style={styles.search}>
        <View style={styles.column}>
          <CustomTextInput
            value={searchText}
            onChangeText={setSearchText}
            placeholder={localize(messages.destination)}
            clearPlaceholderOnFocus={false}
            autoFocus
            color={Colors.white}
            selectionColor={Colors.darkGold}
            fontType="semiBold"
            size="header"
          />
        </View>
      </View>
      <SectionList
        sections={sections}
        keyExtractor={({ iataCode }, index) => `${iataCode} ${index}`}
        renderItem={({ item }) => (
          <PickerRow text={item.name} code={item.iataCode} onPress={() => pick(item)} />
        )}
        renderSectionHeader={({ section }) => (
          <View style={styles.column}>
            <View style={[styles.header, section.key !== sections[0]?.key && styles.divided]}>
              <CustomText
                role="heading"
                aria-level={2}
                text={section.title}
                color={Colors.darkGold}
                fontType="semiBold"
                size="small"
              />
            </View>
          </View>
        )}
        ListEmptyComponent={
          <View style={[styles.column, styles.noResults]}>
            <CustomText
              text={localize(messages.noResultsTitle)}
              color={Colors.white}
              fontType="semiBold"
              align="center"
            />
            <CustomText
              text={localize(messages.noResultsText)}
              color={Colors.textGreyLightCb}
              size="small"
              align="center"
            />
          </View>
        }
        initialNumToRender={30}
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingBottom: bottom + gutter }}
      />
    </KeyboardAvoidingView>
  )
}

/**
 * The component above may use this because it renders after the module has loaded, but `styles`
 * reads it at once and has to stay below.
 */
const { gutter } = Sizes

const styles = StyleSheet.create({
  screen: { flex: 1 },
  search: { paddingBottom: gutter / 2, borderBottomWidth: 1, borderBottomColor: Colors.darkGrey },
  column: { ...Elements.column, paddingHorizontal: gutter },
  header: { paddingTop: gutter * 1.25, paddingBottom: gutter / 4 },
  divided: { marginTop: gutter / 2, borderTopWidth: 1, borderTopColor: Colors.darkGreyCb },
  noResults: { gap: gutter / 2, paddingTop: gutter * 3 },
})
