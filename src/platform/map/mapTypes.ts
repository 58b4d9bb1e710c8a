import { type ReactNode, type Ref } from 'react'
import { type StyleProp, type ViewStyle } from 'react-native'

export interface Coordinate {
  latitude: number
  longitude: number
}

/** A centre, and the degrees that are seen around it from edge to edge. */
export interface Region extends Coordinate {
  latitudeDelta: number
  longitudeDelta: number
}

/** What the map shows when it has come to rest. At zoom 0 the world is 256 points wide. */
export interface Sight {
  west: number
  south: number
  east: number
  north: number
  zoom: number
}

export interface EdgePadding {
  top: number
  right: number
  bottom: number
  left: number
}

export interface MapHandle {
  /** Shows all of these, as near as can be. Without effect until `onReady`. */
  fitToCoordinates: (
    coordinates: Coordinate[],
    options: { edgePadding: EdgePadding; animated: boolean },
  ) => void
  /** Glides there. `zoom` is as in a `Sight`. */
  zoomTo: (centre: Coordinate, zoom: number) => void
}

export interface MapViewProps {
  ref?: Ref<MapHandle>
  initialRegion: Region
  /** What screen readers call the map. */
  label?: string
  /** Whether a drag moves the map. Otherwise it scrolls the page, and so does a mouse's wheel. */
  scrollEnabled?: boolean
  zoomEnabled?: boolean
  /** The map has its size and can be fitted. */
  onReady?: () => void
  onSightChange?: (sight: Sight) => void
  /** A press beside all markers. */
  onPress?: () => void
  style?: StyleProp<ViewStyle>
  testID?: string
  /** `MapMarker`s. */
  children?: ReactNode
}

export interface MapMarkerProps {
  coordinate: Coordinate
  /** What screen readers say. Without it they skip the marker. */
  label?: string
  zIndex?: number
  /** A pin stands on the coordinate with its tip; any other marker is centred on it. */
  pinHeight?: number
  /** Phones take a picture of the marker's view. While this is on, they keep taking new ones. */
  tracksViewChanges?: boolean
  onPress?: () => void
  children: ReactNode
}

/** The colour of the map until its streets have arrived. */
export const groundColor = '#EEF2F1'
