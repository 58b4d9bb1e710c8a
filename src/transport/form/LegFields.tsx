import { StyleSheet, View } from 'react-native'
import { createLocation } from '#/display/searchLocation'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { FieldBox, Labelled } from '#/search/form/FieldBox'
import { SearchFieldDates } from '#/search/form/SearchFieldDates'
import { SearchFieldLocation } from '#/search/form/SearchFieldLocation'
import { IconAction } from '#/ui/IconAction'
import { Sizes } from '#/ui/theme'
import { type FlightDestination } from '../transportSearch'
import { messages } from './messages'
import { type FormLeg, toLegDates } from './transportForm'

interface Props {
  leg: FormLeg
  isRoundTrip: boolean
  dateBounds: { minDate: string; maxDate?: string }
  onChange: (change: Partial<FormLeg>) => void
  /** Each action is offered only with its function. */
  onAdd?: () => void
  onDelete?: () => void
}

/** From where, to where and when. Each field opens its picker. */
export function LegFields({ leg, isRoundTrip, dateBounds, onChange, onAdd, onDelete }: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const dates = { checkIn: leg.departureDate, checkOut: leg.returnDate }

  const pickDates = () =>
    navigate('TransportDatePicker', {
      isSingleDateSelection: !isRoundTrip,
      dateFrom: leg.departureDate,
      dateTo: leg.returnDate,
      ...dateBounds,
      updateDates: (departure, returning) => onChange(toLegDates(departure, returning)),
    })

  return (
    <View style={styles.leg}>
      <PlaceField
        label={messages.origin}
        placeholder={messages.leavingFrom}
        place={leg.origin}
        onChange={(origin) => onChange({ origin })}
      />
      <PlaceField
        label={messages.destination}
        placeholder={messages.goingTo}
        place={leg.destination}
        onChange={(destination) => onChange({ destination })}
      />
      <FieldBox>
        <Labelled label={messages.departing} onPress={pickDates}>
          <SearchFieldDates dates={dates} showCheckOut={false} showIcon={false} />
        </Labelled>
        {isRoundTrip && (
          <Labelled label={messages.returning} onPress={pickDates} isSecondHalf>
            <SearchFieldDates dates={dates} showCheckIn={false} showIcon={false} />
          </Labelled>
        )}
      </FieldBox>
      {(onAdd || onDelete) && (
        <View style={styles.actions}>
          {onAdd && (
            <IconAction
              icon={require('../../../assets/images/qz-icon-add.webp')}
              text={localize(messages.addTransport)}
              onPress={onAdd}
            />
          )}
          {onDelete && (
            <View style={styles.delete}>
              <IconAction
                icon={require('../../../assets/images/qz-icon-delete.webp')}
                text={localize(messages.deleteTransport)}
                onPress={onDelete}
              />
            </View>
          )}
        </View>
      )}
    </View>
  )
}

interface PlaceFieldProps {
  label: MessageDescriptor
  placeholder: MessageDescriptor
  place?: FlightDestination
  onChange: (place: FlightDestination) => void
}

function PlaceField({ label, placeholder, place, onChange }: PlaceFieldProps) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  return (
    <FieldBox>
      <Labelled
        label={label}
        onPress={() =>
          navigate('DestinationSuggestionsGlobal', { location: place, setLocation: onChange })
        }
      >
        <SearchFieldLocation
          location={createLocation({ text: place?.name ?? '' })}
          customPlaceholder={localize(placeholder)}
          showIcon={false}
        />
      </Labelled>
    </FieldBox>
  )
}

const styles = StyleSheet.create({
  leg: { gap: Sizes.gutter * 0.75 },
  // The actions are higher than they look, for the finger.
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: Sizes.gutter,
    marginVertical: -Sizes.gutter / 2,
  },
  delete: { marginStart: 'auto' },
})
