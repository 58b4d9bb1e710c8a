/*
 * Draws one leg of a trip as a bordered panel of rows, with two checkboxes and an optional delete
 * button below. It holds no state: the leg comes in as a prop, and taps go back out through
 * callbacks, so a changed leg shows only once the parent passes it in again. The arrival, dates
 * and passengers rows just report the tap, while the checkboxes send a partial leg with the one
 * flag flipped.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { formatSearchDate } from '#/display/searchDates'
import { useLocalize } from '#/i18n/localization'
import { Checkmark } from '#/ui/choices/Checkmark'
import { Choice } from '#/ui/choices/Choice'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { panel } from '../panel'
import { type AurelisAirportChoice } from './airports'
import { type AurelisFlightLeg } from './flightLegs'
import { messages } from './messages'
import { RoundIcon } from './RoundIcon'

interface Props {
  leg: AurelisFlightLeg
  /** Its place in the trip, from 1. */
  number: number
  /**
   * Decides whether the dates row shows one day or two, and which arrival placeholder is used.
   */
  isMultiCity: boolean
  onArrivalPress: () => void
  onDatesPress: () => void
  onPassengersPress: () => void
  /**
   * Receives only the changed fields, for example `{ catering: true }`, so the parent has to merge
   * them into the leg.
   */
  onChange: (change: Partial<AurelisFlightLeg>) => void
  /**
   * Without it there is no delete button.
   */
  onDelete?: () => void
}

export function LegBox({
  leg,
  number,
  isMultiCity,
  onArrivalPress,
  onDatesPress,
  onPassengersPress,
  onChange,
  onDelete,
}: Props) {
  const localize = useLocalize()
  // A multi-city leg shows its one day, a round trip both. This list and `dayNames` have to keep
  // the same order, because the placeholder names the days that the value would show.
  const days = isMultiCity ? [leg.dateFrom] : [leg.dateFrom, leg.dateTo]
  const dayNames = isMultiCity ? [messages.date] : [messages.departureDate, messages.returnDate]

  // The dates row needs every day in `days`: a round trip with a departure but no return still
  // shows "Departure Date · Return Date". The passengers string "0" is truthy, so it reads "0
  // People", while the empty string falls through to the placeholder.
  return (
    <View role="group" aria-label={localize(messages.flightNumber, { number })} style={panel}>
      <Row
        value={nameOf(leg.departureAirport)}
        placeholder={localize(messages.precedingFlightDestination)}
        isValid={leg.departureAirportValid}
      />
      <Row
        value={nameOf(leg.arrivalAirport)}
        placeholder={localize(isMultiCity ? messages.grazOrStopover : messages.destination)}
        isValid={leg.arrivalAirportValid}
        onPress={onArrivalPress}
      />
      <Row
        value={
          days.every((day) => day !== undefined)
            ? days.map(formatSearchDate).join(' · ')
            : undefined
        }
        placeholder={dayNames.map((name) => localize(name)).join(' · ')}
        isValid={leg.datesValid}
        onPress={onDatesPress}
      />
      <Row
        value={leg.passengers && localize(messages.person, { count: Number(leg.passengers) })}
        placeholder={localize(messages.selectPassengers)}
        isValid={leg.passengersValid}
        onPress={onPassengersPress}
      />
      <View style={styles.lastLine}>
        <View style={styles.extras}>
          {(['catering', 'flightAttendant'] as const).map((extra) => (
            <Choice
              key={extra}
              role="checkbox"
              isSelected={leg[extra]}
              onPress={() => onChange({ [extra]: !leg[extra] })}
              style={styles.extra}
            >
              <Checkmark theme="aurelisDark" isSelected={leg[extra]} />
              <CustomText text={localize(messages[extra])} color={Colors.white} size="small" />
            </Choice>
          ))}
        </View>
        {onDelete && (
          <Pressable
            role="button"
            aria-label={localize(messages.removeFlight)}
            hitSlop={8}
            onPress={onDelete}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <RoundIcon source={require('../../../../assets/images/aurelis/delete.webp')} />
          </Pressable>
        )}
      </View>
    </View>
  )
}

/**
 * Gives for example "Nice (NCE)", or undefined without an airport, which lets the row show its
 * placeholder.
 */
const nameOf = (airport?: AurelisAirportChoice) =>
  airport && `${airport.name} (${airport.iataCode})`

interface RowProps {
  /**
   * Undefined and the empty string both count as no value.
   */
  value?: string
  placeholder: string
  isValid: boolean
  onPress?: () => void
}

function Row({ value, placeholder, isValid, onPress }: RowProps) {
  const line = [styles.row, !isValid && styles.wanting]
  // An invalid row is red even when it has a value, such as a date that has passed. Otherwise a
  // value is white and a placeholder grey.
  const color = !isValid ? Colors.lighterRed : value ? Colors.white : Colors.textGreyLightCb
  const text = (
    <View style={styles.text}>
      <CustomText
        text={value || placeholder}
        color={color}
        fontType={value ? 'medium' : 'regular'}
        size="small"
      />
    </View>
  )
  // The departure row passes no `onPress`, so it gets neither the button role nor the arrow.
  if (!onPress) return <View style={line}>{text}</View>
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [line, pressed && styles.pressed]}
    >
      {text}
      <CustomImage
        source={require('../../../../assets/images/aurelis/arrow-right-filter.webp')}
        tintColor={Colors.darkGold}
        style={styles.arrow}
      />
    </Pressable>
  )
}

/**
 * Has to stand above `styles`, which reads it as soon as the module loads.
 */
const { gutter } = Sizes

/**
 * `wanting` only recolours the line under a row, so it has to come after `row` in the style array
 * to win.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gutter,
    minHeight: 54,
    paddingVertical: gutter / 2,
    borderBottomWidth: 1,
    borderBottomColor: '#FFFFFF40',
  },
  wanting: { borderBottomColor: Colors.red },
  text: { flex: 1 },
  arrow: { width: 16, height: 16 },
  lastLine: { flexDirection: 'row', alignItems: 'center', paddingVertical: gutter / 2 },
  extras: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: gutter },
  extra: { flexDirection: 'row', alignItems: 'center', gap: gutter / 2, minHeight: 44 },
  pressed: { opacity: 0.6 },
})
