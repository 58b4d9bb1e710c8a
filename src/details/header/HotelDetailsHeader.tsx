import { type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { HotelSwiper } from '#/display/pictures/HotelSwiper'
import { HotelStars } from '#/display/property/HotelStars'
import { PartnershipBadge } from '#/display/property/PartnershipBadge'
import { PropertyDealBadge } from '#/display/property/PropertyDealBadge'
import { useLocalize } from '#/i18n/localization'
import { Badge } from '#/ui/Badge'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { BlockLink } from '../BlockLink'
import { type GenericProperty } from '../GenericPropertyQuery'
import { messages } from './messages'
import { useSwiperHeight } from './useSwiperHeight'

interface Props {
  property: GenericProperty
  onSeeOnMapPress: () => void
  /** Called when there is no photo, or the first one cannot be loaded. */
  onHotelImagesUnavailable?: () => void
}

/** Photos, badges, name and address. A property of the club has its photos elsewhere. */
export function HotelDetailsHeader({ property, onSeeOnMapPress, onHotelImagesUnavailable }: Props) {
  const localize = useLocalize()
  const { name, address, aurelis } = property
  return (
    <View>
      {!aurelis && (
        <Photos property={property} onHotelImagesUnavailable={onHotelImagesUnavailable} />
      )}
      <View style={styles.lines}>
        {!aurelis && <Badges property={property} />}
        <CustomText role="heading" aria-level={1} text={name} {...(aurelis ? club : regular)} />
        <CustomText text={getAddressLine(property)} color={Colors.textGreyLight} size="small" />
      </View>
      {address.location && (
        <BlockLink
          text={localize(messages.seeOnMap)}
          onPress={onSeeOnMapPress}
          isAurelis={aurelis}
          fontType={aurelis ? 'semiBold' : 'regular'}
        />
      )}
    </View>
  )
}

const regular = { fontType: 'semiBold', size: 'header' } as const
const club = { fontType: 'lora', size: 'titleSmaller', color: Colors.black } as const

function Photos({
  property: { name, images, dealTypes },
  onHotelImagesUnavailable,
}: Omit<Props, 'onSeeOnMapPress'>) {
  return (
    <View>
      <HotelSwiper
        photos={images.items.map(({ src }) => src)}
        height={useSwiperHeight()}
        alt={name}
        onFirstImageUnavailable={onHotelImagesUnavailable}
      />
      <PropertyDealBadge dealTypes={dealTypes} style={styles.deal} />
    </View>
  )
}

function Badges({ property: { voyaroProperty, stars } }: Pick<Props, 'property'>) {
  const accommodationType = voyaroProperty?.accommodationTypes.find((type) => type !== null)
  return (
    <View style={styles.badges}>
      <PartnershipBadge partnership={voyaroProperty?.partnership} />
      {accommodationType && <HotelBadge name={accommodationType.name} />}
      <HotelStars stars={stars} wrapperStyle={styles.stars} />
    </View>
  )
}

function HotelBadge({ name, size }: { name: string } & Pick<ComponentProps<typeof Badge>, 'size'>) {
  return (
    <View style={styles.badge}>
      <Badge
        text={name}
        size={size}
        textColor={Colors.textGreyLight}
        backgroundColor={Colors.lightGrey}
        borderColor={Colors.lightGrey}
      />
    </View>
  )
}

function getAddressLine({ address: { street, city, country }, voyaroProperty }: GenericProperty) {
  const town = [voyaroProperty?.zip, city].filter(Boolean).join(' ')
  return [street, town, country].filter(Boolean).join(', ')
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  lines: { marginHorizontal: gutter, marginBottom: 2, gap: 2 },
  deal: { top: 4, right: gutter * 2 },
  badges: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginBottom: 4 },
  badge: { marginRight: gutter / 2, marginBottom: 2 },
  stars: { marginBottom: 2 },
})
