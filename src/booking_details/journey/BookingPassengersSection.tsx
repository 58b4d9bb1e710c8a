import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { PriceDivider } from '#/display/booking/PriceLine'
import { useLocalize } from '#/i18n/localization'
import { TextCell } from '#/ui/TextCell'
import { Sizes } from '#/ui/theme'
import { BookingDetailsSection, SectionCells, SectionHeading } from '../BookingDetailsSection'
import { messages } from './messages'

const titles = { MR: messages.mr, MRS: messages.mrs, MS: messages.ms }

export function BookingPassengersSection({
  passengers,
}: Pick<NonNullable<Booking['qwFlight']>, 'passengers'>) {
  const localize = useLocalize()
  return (
    <BookingDetailsSection>
      {passengers.map(({ title, firstName, lastName, email, telephone }, index) => (
        <Fragment key={index}>
          {index > 0 && <PriceDivider />}
          <View style={styles.heading}>
            <SectionHeading
              text={localize(messages.passenger, { index: passengers.length > 1 ? index + 1 : '' })}
            />
          </View>
          <SectionCells>
            <TextCell title={localize(messages.title)} text={localize(titles[title])} />
            <TextCell title={localize(messages.firstName)} text={firstName} />
            <TextCell title={localize(messages.lastName)} text={lastName} />
            <TextCell title={localize(messages.email)} text={email} />
            <TextCell title={localize(messages.telephone)} text={telephone} />
          </SectionCells>
        </Fragment>
      ))}
    </BookingDetailsSection>
  )
}

const styles = StyleSheet.create({
  heading: { margin: Sizes.gutter, marginBottom: Sizes.gutter / 4 },
})
