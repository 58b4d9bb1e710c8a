import { Fragment, type ReactNode } from 'react'
import { useIntl } from 'react-intl'
import { type ImageRequireSource, StyleSheet, View } from 'react-native'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { Badge } from '#/ui/Badge'
import { CustomText } from '#/ui/CustomText'
import { InfoBox, InfoText } from '#/ui/InfoBox'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { BookingDetailsSection } from '../BookingDetailsSection'
import { getDurationText } from './durationText'
import { messages } from './messages'
import { bulletIcon, transportIcons } from './transportIcons'

type Leg = NonNullable<Booking['qwFlight']>['legs'][number]
type Segment = Leg['segments'][number]

/** The rides of one leg as a timeline. */
export function BookingFlightsSection({ leg, title }: { leg: Leg; title?: string }) {
  return (
    <BookingDetailsSection title={title}>
      <View style={[styles.timeline, !title && styles.untitled]}>
        {leg.segments.map((segment, index) => {
          const next = leg.segments[index + 1]
          return (
            <Fragment key={index}>
              <Ride segment={segment} />
              <RideFacts segment={segment} baggage={leg.baggage} />
              {next && <Change from={segment} to={next} />}
            </Fragment>
          )
        })}
      </View>
    </BookingDetailsSection>
  )
}

function Ride({ segment }: { segment: Segment }) {
  const formatter = useIntl()
  const icons = transportIcons[segment.transportType]
  const connector = <Row mark={<View style={styles.connector} />} />
  return (
    <>
      <Row mark={<CustomImage source={icons.badge} style={styles.badge} />}>
        <CustomText text={segment.flightNumberLong} fontType="semiBold" size="small" />
      </Row>
      <Row>
        <InfoText text={dayjs(segment.startDate).format('dddd, D MMMM YYYY')} />
      </Row>
      {connector}
      <FlightStageDetails
        icon={icons.departure}
        date={segment.startDate}
        airport={departureOf(segment)}
      />
      {connector}
      <Row mark={<CustomImage source={bulletIcon} style={styles.bullet} />}>
        <CustomText text={getDurationText(formatter, segment.durationInMinutes)} size="smaller" />
      </Row>
      {connector}
      <FlightStageDetails
        icon={icons.arrival}
        date={segment.endDate}
        airport={`${segment.arrivalAirportName} (${segment.arrivalAirport})`}
      />
    </>
  )
}

function departureOf({ departureAirportName, departureAirport }: Segment) {
  return `${departureAirportName} (${departureAirport})`
}

function FlightStageDetails(props: { icon: ImageRequireSource; date: string; airport: string }) {
  return (
    <Row mark={<CustomImage source={props.icon} style={styles.stage} />}>
      <View style={styles.stageTexts}>
        <View style={styles.time}>
          <CustomText text={getTimeText(props.date)} fontType="semiBold" size="small" />
        </View>
        <View style={styles.texts}>
          <CustomText text={props.airport} size="small" />
        </View>
      </View>
    </Row>
  )
}

/**
 * A time without an offset is that of the station's clock, and shows as it is written: the device's own
 * clock may leave out that hour.
 */
function getTimeText(date: string) {
  const hasOffset = /(Z|[+-]\d\d:?\d\d)$/.test(date)
  return hasOffset ? dayjs(date).format('HH:mm') : date.slice(11, 16)
}

const baggageMessages = {
  PC: messages.baggageAllowancePc,
  SB: messages.baggageAllowanceSb,
  KG: messages.baggageAllowanceKg,
}

function RideFacts({ segment, baggage }: { segment: Segment; baggage: Leg['baggage'] }) {
  const localize = useLocalize()
  const allowance = baggage
    ? localize(baggageMessages[baggage.type_], { quantity: baggage.quantity })
    : localize(messages.baggageAllowanceNoInfo)
  return (
    <Row>
      <InfoBox>
        <View style={styles.number}>
          <Badge
            text={segment.flightNumber}
            textColor={Colors.greenyBlue}
            backgroundColor={Colors.greenWhite}
            borderColor={Colors.greenWhite}
          />
        </View>
        <View>
          {!!segment.pnr && (
            <InfoText text={`${localize(messages.pnr)}: ${segment.pnr}`} selectable />
          )}
          <InfoText text={`${localize(messages.cabinClass)}: ${segment.cabinClass}`} />
          <InfoText text={`${localize(messages.baggageAllowance)}: ${allowance}`} />
        </View>
      </InfoBox>
    </Row>
  )
}

function Change({ from, to }: { from: Segment; to: Segment }) {
  const localize = useLocalize()
  const wait = getDurationText(useIntl(), dayjs(to.startDate).diff(from.endDate, 'minute'))
  const place = localize(messages.changePlanesText, { airport: departureOf(to) })
  return (
    <View style={styles.change}>
      <Row mark={<View style={styles.changeLine} />}>
        <CustomText text={`${wait}   •   ${place}`} size="smaller" />
      </Row>
    </View>
  )
}

function Row({ mark, children }: { mark?: ReactNode; children?: ReactNode }) {
  return (
    <View style={styles.row}>
      <View style={styles.mark}>{mark}</View>
      <View style={styles.texts}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  timeline: { padding: Sizes.gutter / 2, paddingRight: Sizes.gutter },
  untitled: { paddingTop: Sizes.gutter * 1.5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter / 4 },
  mark: { width: 40, alignItems: 'center' },
  texts: { flex: 1 },
  connector: { width: 1, height: 15, backgroundColor: Colors.lightGrey },
  badge: { width: 24, height: 24 },
  stage: { width: 20, height: 20 },
  bullet: { width: 8, height: 8 },
  stageTexts: { flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter / 2 },
  time: { minWidth: 42 },
  number: { alignItems: 'flex-start' },
  change: { marginVertical: Sizes.gutter * 1.25 },
  changeLine: { width: 24, height: 1, backgroundColor: Colors.grey },
})
