import { type ReactNode, type Ref } from 'react'
import { type ImageRequireSource, type StyleProp, type ViewStyle } from 'react-native'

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

interface EdgePadding {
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
  onPress?: () => void
  /** A picture of the app, which stands on the coordinate with its tip. */
  pin?: Pin
  /**
   * What is centred on the coordinate if there is no pin: views and texts alone. Android takes a
   * picture of them, into which a picture cannot be drawn.
   */
  children?: ReactNode
  /** Whether Android keeps taking new pictures, as the look is changing. */
  tracksViewChanges?: boolean
}

export interface Pin {
  picture: ImageRequireSource
  width: number
  height: number
}

/** The colour of the map until its streets have arrived. */
export const groundColor = '#EEF2F1'
