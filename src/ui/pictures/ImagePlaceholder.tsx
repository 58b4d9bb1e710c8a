import { type DimensionValue, StyleSheet, View } from 'react-native'
import { Image, type ImageProps } from '#/platform/Image'
import { Colors } from '../theme'

export type PlaceholderImageType =
  'Plane' | 'Bus' | 'Ferry' | 'Train' | 'TransportCombined' | 'Room' | 'Hotel' | 'Generic'

interface Props {
  width: DimensionValue
  height: DimensionValue
  imageType?: PlaceholderImageType
}

/** Stands in the place of a missing picture. */
export function ImagePlaceholder({ width, height, imageType = 'Generic' }: Props) {
  return (
    <View style={[styles.box, { width, height }]}>
      <Image accessibilityLabel="" {...pictures[imageType]} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    backgroundColor: Colors.lightGrey,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
  },
  transport: { width: '70%', height: '70%', maxWidth: 64, maxHeight: 64 },
  whole: { width: '100%', height: '100%' },
  generic: { width: 100, height: 100, maxWidth: '70%', maxHeight: '70%' },
})

type Picture = Omit<ImageProps, 'accessibilityLabel'>

const pictures: Record<PlaceholderImageType, Picture> = {
  Plane: transportPicture(require('../../../assets/images/transport/qz-icon-thankyou-flight.webp')),
  Bus: transportPicture(require('../../../assets/images/transport/qz-icon-thankyou-bus.webp')),
  Ferry: transportPicture(require('../../../assets/images/transport/qz-icon-thankyou-ferry.webp')),
  Train: transportPicture(require('../../../assets/images/transport/qz-icon-thankyou-train.webp')),
  TransportCombined: transportPicture(
    require('../../../assets/images/transport/qz-icon-thankyou-combined-4.webp'),
  ),
  Room: {
    source: require('../../../assets/images/qz_img_placeholder_room.webp'),
    contentFit: 'cover',
    style: styles.whole,
  },
  Hotel: {
    source: require('../../../assets/images/qz_img_placeholder_hotel.webp'),
    contentFit: 'cover',
    style: styles.whole,
  },
  Generic: {
    source: require('../../../assets/images/qz_icon_placeholder.webp'),
    contentFit: 'contain',
    tintColor: Colors.lightestGrey,
    style: styles.generic,
  },
}

function transportPicture(source: ImageProps['source']): Picture {
  return { source, contentFit: 'contain', style: styles.transport }
}
