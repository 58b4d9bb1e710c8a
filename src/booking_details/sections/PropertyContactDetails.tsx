/*
 * Renders the hotel's address, e-mail and phone below a divider, as a part of a card rather than a
 * section of its own. The address is joined from whichever parts are known, and pressing it offers
 * the map apps if the property has coordinates.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { useLocalize } from '#/i18n/localization'
import { openInMapApp } from '#/platform/otherApps/mapApps'
import { TextCell } from '#/ui/TextCell'
import { Colors, Sizes } from '#/ui/theme'
import { CardDivider } from '../BookingCard'
import { SectionCells, SectionHeading } from '../BookingDetailsSection'
import { messages } from './messages'

export function PropertyContactDetails({ property }: { property: Booking['staticPropertyData'] }) {
  const localize = useLocalize()
  const { street, zip, city, country, location } = property.address
  // Empty parts are dropped before each join, so no stray comma or space is left. With street
  // 'Main St 1', no zip, city 'Rome' and country 'Italy' this gives 'Main St 1, Rome, Italy'. With
  // neither zip nor city the inner join yields '', which the outer filter removes.
  const address = [street, [zip, city].filter(Boolean).join(' '), country]
    .filter(Boolean)
    .join(', ')

  // The divider goes away together with the heading, so the card does not end in an empty block.
  if (!address && !property.email && !property.phone) return null

  // The map is opened by coordinates and not by the address text, so without a location there is
  // nothing to open. The Pressable is disabled in that case too.
  const openMap = () =>
    location &&
    openInMapApp(
      { latitude: location.latitude, longitude: location.longitude, title: property.name },
      {
        title: localize(messages.openInMapsDialogTitle),
        message: localize(messages.openInMapsDialogText),
        cancel: localize(messages.openInMapsDialogCancel),
      },
    )

  // An empty address is turned into false by `!!`, because React Native does not allow a bare
  // string as a child of a View.
  return (
    <>
      <CardDivider />
      <SectionCells>
        <View style={styles.title}>
          <SectionHeading text={localize(messages.hotelInfo)} />
        </View>
        {!!address && (
          <Pressable
            role="link"
            disabled={!location}
            onPress={openMap}
            style={({ pressed }) => pressed && styles.pressed}
          >
            <TextCell text={address} textColor={Colors.greenyBlue} />
          </Pressable>
        )}
        <TextCell title={localize(messages.email)} text={property.email} />
        <TextCell title={localize(messages.telefone)} text={property.phone} />
      </SectionCells>
    </>
  )
}

const styles = StyleSheet.create({
  title: { marginHorizontal: Sizes.gutter / 2, marginVertical: Sizes.gutter / 4 },
  pressed: { opacity: 0.5 },
})
