import { type ReactElement, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { mapAmenitiesBest, mapAmenitiesTypes } from '#/display/property/amenities'
import { useLocalize } from '#/i18n/localization'
import { animateLayout } from '#/ui/animateLayout'
import { Colors, Sizes } from '#/ui/theme'
import { BlockLink } from '../BlockLink'
import { BlockTitle } from '../BlockTitle'
import { Divider } from '../Divider'
import { type VoyaroProperty } from '../GenericPropertyQuery'
import { Amenity } from './Amenity'
import { messages } from './messages'

type Amenities = Pick<VoyaroProperty, 'amenitiesBest' | 'amenitiesTypes'>

export function hasAmenities(amenities: Amenities) {
  const { best, groups } = getNamed(amenities)
  return best.length > 0 || groups.length > 0
}

function getNamed({ amenitiesBest, amenitiesTypes }: Amenities) {
  const hasName = ({ name }: { name: string }) => name !== ''
  return {
    best: mapAmenitiesBest(amenitiesBest).filter(hasName),
    groups: mapAmenitiesTypes(amenitiesTypes)
      .map((group) => ({ ...group, amenities: group.amenities.filter(hasName) }))
      .filter((group) => hasName(group) || group.amenities.length > 0),
  }
}

/** The best amenities at once, and all of them by their kind on request. */
export function HotelDetailsAmenities({
  property,
  isAurelis,
}: {
  property: Amenities
  isAurelis: boolean
}) {
  const localize = useLocalize()
  const [isExpanded, setIsExpanded] = useState(false)
  const { best, groups } = getNamed(property)

  const toggleShowAll = () => {
    animateLayout()
    setIsExpanded(!isExpanded)
  }

  return (
    <View style={styles.block}>
      <BlockTitle text={localize(messages.hotelAmenities)} isAurelis={isAurelis} />
      {best.length > 0 && (
        <TwoColumns gap={gutter * 0.75}>
          {best.map((amenity, index) => (
            <Amenity
              key={index}
              {...amenity}
              iconColor={Colors.textGreyLight}
              fontType="semiBold"
            />
          ))}
        </TwoColumns>
      )}
      {isExpanded && (
        <>
          <Divider space={0} />
          <TwoColumns gap={gutter * 2}>
            {groups.map(({ id, name, iconName, amenities }) => (
              <View key={id} style={styles.group}>
                <Amenity
                  name={name}
                  iconName={iconName}
                  iconColor={Colors.textGreyLight}
                  fontType="semiBold"
                />
                {amenities.map(({ name }, index) => (
                  <Amenity key={index} name={name} />
                ))}
              </View>
            ))}
          </TwoColumns>
        </>
      )}
      {groups.length > 0 && (
        <BlockLink
          text={localize(isExpanded ? messages.close : messages.seeAll)}
          onPress={toggleShowAll}
          isAurelis={isAurelis}
        />
      )}
    </View>
  )
}

/** Of an odd number, the right column has one more. */
function TwoColumns({ gap, children }: { gap: number; children: ReactElement[] }) {
  const half = Math.floor(children.length / 2)
  return (
    <View style={styles.columns}>
      <View style={{ flex: 1, gap }}>{children.slice(0, half)}</View>
      <View style={{ flex: 1, gap }}>{children.slice(half)}</View>
    </View>
  )
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  block: { gap: gutter },
  columns: { flexDirection: 'row', gap: gutter / 2, marginHorizontal: gutter },
  group: { gap: gutter / 4 },
})
