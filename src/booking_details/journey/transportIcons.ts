import type { ImageRequireSource } from 'react-native'
import type { TransportLeg } from '#/display/booking/bookingData'

type TransportType = TransportLeg['segments'][number]['transportType']
type Icons = Record<'badge' | 'departure' | 'arrival', ImageRequireSource>

const onTheGround = {
  departure: require('../../../assets/images/transport/qz-icon-departure-transport.webp'),
  arrival: require('../../../assets/images/transport/qz-icon-arrival-transport.webp'),
}
const bus = {
  ...onTheGround,
  badge: require('../../../assets/images/transport/qz-icon-bus-badge.webp'),
}

export const transportIcons: Record<TransportType, Icons> = {
  PLANE: {
    badge: require('../../../assets/images/transport/qz-icon-flight-badge.webp'),
    departure: require('../../../assets/images/transport/qz-icon-departure-flight.webp'),
    arrival: require('../../../assets/images/transport/qz-icon-arrival-flight.webp'),
  },
  TRAIN: {
    ...onTheGround,
    badge: require('../../../assets/images/transport/qz-icon-train-badge.webp'),
  },
  BOAT: {
    ...onTheGround,
    badge: require('../../../assets/images/transport/qz-icon-ferry-badge.webp'),
  },
  BUS: bus,
  UNKNOWN: bus,
}

export const bulletIcon: ImageRequireSource = require('../../../assets/images/transport/qz-icon-bullet.webp')
