/*
 * Lets the guest plan a trip as a list of legs, either as a round trip or with several stops, and
 * then shows the prices for it. The legs, the trip type and whether prices are shown live in
 * useFlightLegs; this component draws one LegBox per leg and sends each change back through edit.
 * Airports, dates and passengers are picked on other screens, which receive a callback in their
 * route parameters. The calculate button and the price results take turns, so an edit that hides
 * the prices brings the button back.
 */
import { type RefObject } from 'react'
import { Pressable, type ScrollView, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { Choice } from '#/ui/choices/Choice'
import { CustomText } from '#/ui/CustomText'
import { RadioButton } from '#/ui/choices/RadioButton'
import { Colors, Sizes } from '#/ui/theme'
import { WhiteButton } from '../../WhiteButton'
import { type AurelisCountry } from '../AurelisFlightInputDataQuery'
import { AurelisFlightInquiryCalculation } from '../price/AurelisFlightInquiryCalculation'
import { findHomeAirport, prepareAirports } from './airports'
import { addFlight, changeLeg, deleteFlight, setDates } from './flightLegs'
import { LegBox } from './LegBox'
import { messages } from './messages'
import { RoundIcon } from './RoundIcon'
import { useFlightLegs } from './useFlightLegs'

interface Props {
  countries: readonly AurelisCountry[]
  /** What scrolls around the form. */
  pageRef: RefObject<ScrollView | null>
}

const passengerCounts = [0, 1, 2, 3, 4, 5, 6, 7, 8]

/** Plans a private flight leg by leg. */
export function AurelisFlightInquiry({ countries, pageRef }: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const airports = prepareAirports(countries)
  const home = findHomeAirport(airports)
  const trip = useFlightLegs(home)
  const { tripType, legs, edit } = trip
  const isMultiCity = tripType === 'multiCity'

  // The index is fixed when the row is pressed, so the airport chosen later lands in the leg from
  // which the picker was opened.
  const pickArrival = (index: number) =>
    navigate('AurelisFlightDestination', {
      returnAirport: home,
      airports,
      tripType,
      setAirport: (airport) => trip.chooseArrival(index, airport),
    })
  // The earliest date is the departure of the leg before: the second leg cannot start before the
  // first. For the first leg the index is -1, which finds nothing, so no limit is passed.
  const pickDates = (index: number) =>
    navigate('AurelisFlightDatePicker', {
      isSingleDateSelection: isMultiCity,
      dateFrom: legs[index]?.dateFrom,
      dateTo: legs[index]?.dateTo,
      minDate: legs[index - 1]?.dateFrom,
      useDarkTheme: true,
      // With several stops a leg has a single day, so the start date is used for both ends; a
      // round trip keeps its return date. The inner legs are those that edit hands over, not the
      // ones captured when the picker was opened, so changes made since are not overwritten.
      updateDates: (from, to) =>
        edit((legs) => setDates(legs, index, from, isMultiCity ? from : to)),
    })
  // The counts travel as strings, the form in which a leg stores them, and become numbers when the
  // flights are prepared for the server.
  const pickPassengers = (index: number) =>
    navigate('AurelisOptionPicker', {
      items: passengerCounts.map((count) => ({
        value: String(count),
        label: localize(messages.person, { count }),
      })),
      // Sets the value and its valid mark together, so that a leg marked as incomplete loses the
      // mark once passengers are chosen.
      setValue: (passengers) =>
        edit((legs) => changeLeg(legs, index, { passengers, passengersValid: true })),
    })

  // The first leg gets no delete handler, so a trip cannot lose its start this way. Legs have no
  // id of their own and are keyed by position, so a LegBox should keep no state that belongs to
  // one particular flight: after a deletion the next leg moves into its place.
  return (
    <View style={styles.form}>
      <View role="radiogroup" style={styles.row}>
        {(['roundTrip', 'multiCity'] as const).map((type) => (
          <Choice
            key={type}
            role="radio"
            isSelected={type === tripType}
            onPress={() => trip.switchTo(type)}
            style={styles.control}
          >
            <RadioButton theme="dark" isSelected={type === tripType} />
            <CustomText text={localize(messages[type])} color={Colors.white} size="small" />
          </Choice>
        ))}
      </View>
      {legs.map((leg, index) => (
        <LegBox
          key={index}
          leg={leg}
          number={index + 1}
          isMultiCity={isMultiCity}
          onArrivalPress={() => pickArrival(index)}
          onDatesPress={() => pickDates(index)}
          onPassengersPress={() => pickPassengers(index)}
          onChange={(change) => edit((legs) => changeLeg(legs, index, change))}
          onDelete={index > 0 ? () => edit((legs) => deleteFlight(legs, index)) : undefined}
        />
      ))}
      <View style={styles.row}>
        {isMultiCity && (
          <Pressable
            role="button"
            onPress={() => edit(addFlight)}
            style={({ pressed }) => [styles.control, pressed && styles.pressed]}
          >
            <RoundIcon source={require('../../../../assets/images/aurelis/plus-sign.webp')} />
            <CustomText text={localize(messages.addFlight)} color={Colors.white} size="small" />
          </Pressable>
        )}
        {legs.length > 0 && !trip.isCalculationShown && (
          <View style={styles.calculate}>
            <WhiteButton text={localize(messages.calculate)} onPress={trip.calculate} />
          </View>
        )}
      </View>
      {trip.isCalculationShown && (
        <AurelisFlightInquiryCalculation
          tripType={tripType}
          flights={legs}
          hideCalculationResults={trip.hideCalculationResults}
          pageRef={pageRef}
        />
      )}
    </View>
  )
}

const { gutter } = Sizes

/**
 * The row wraps, and the calculate button grows into whatever width is left beside the control for
 * adding a flight, or takes the full row in a round trip. The minimum height of 44 keeps the
 * controls easy to hit.
 */
const styles = StyleSheet.create({
  form: { gap: gutter },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: gutter * 2 },
  control: { flexDirection: 'row', alignItems: 'center', gap: gutter * 0.75, minHeight: 44 },
  calculate: { flexGrow: 1 },
  pressed: { opacity: 0.8 },
})
