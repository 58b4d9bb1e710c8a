import * as Leaflet from 'leaflet'
import { config } from '#/config'
import { type Coordinate, groundColor, type MapHandle, type Region, type Sight } from './mapTypes'

export type OpenMap = ReturnType<typeof openMap>

interface Listeners {
  onSightChange: (sight: Sight) => void
  onPress: () => void
}

export function openMap(ground: HTMLElement, region: Region, listeners: Listeners) {
  const map = Leaflet.map(ground, {
    zoomControl: false,
    attributionControl: false,
    boxZoom: false,
    trackResize: false,
    worldCopyJump: true,
    zoomSnap: 0.25,
    minZoom: 1,
    maxZoom: 19,
  })
  Leaflet.tileLayer(config.MAP_TILES_URL, { maxZoom: 19, errorTileUrl: plainTile }).addTo(map)

  map.on('moveend', () => listeners.onSightChange(sightOf(map)))
  map.on('click', ({ originalEvent }) => {
    if (!(originalEvent.target as Element).closest('.map-marker')) listeners.onPress()
  })
  const stopWatchingDrags = ignoreClickAfterDrag(map, ground)

  /** A map on a screen that lies under another has no size: it is fitted when it has one again. */
  let waitingFit: (() => void) | undefined
  const fit = (bounds: Leaflet.LatLngBounds, options: Leaflet.FitBoundsOptions) => {
    const fitNow = () => void map.fitBounds(bounds, options)
    waitingFit = ground.clientWidth === 0 ? fitNow : undefined
    if (waitingFit) return
    map.invalidateSize({ animate: false })
    fitNow()
  }
  const sizes = new ResizeObserver(() => {
    if (ground.clientWidth === 0) return
    map.invalidateSize({ animate: false })
    waitingFit?.()
    waitingFit = undefined
  })
  sizes.observe(ground)
  map.setView(toLatLng(region), 12)
  fit(boundsOf(region), { animate: false })

  const fitToCoordinates: MapHandle['fitToCoordinates'] = (coordinates, options) => {
    const { top, right, bottom, left } = options.edgePadding
    fit(Leaflet.latLngBounds(coordinates.map(toLatLng)), {
      paddingTopLeft: [left, top],
      paddingBottomRight: [right, bottom],
      animate: options.animated,
    })
  }

  return {
    fitToCoordinates,

    zoomTo(centre: Coordinate, zoom: number) {
      // At another zoom the marker that was pressed goes, and the keyboard's focus would go with it.
      if (zoom !== map.getZoom()) ground.focus({ preventScroll: true })
      map.setView(toLatLng(centre), zoom)
    },

    allow({ scrollEnabled, zoomEnabled }: { scrollEnabled: boolean; zoomEnabled: boolean }) {
      const turn = (handler: Leaflet.Handler, isOn: boolean) =>
        isOn ? handler.enable() : handler.disable()
      turn(map.dragging, scrollEnabled)
      turn(map.keyboard, scrollEnabled)
      turn(map.scrollWheelZoom, scrollEnabled && zoomEnabled)
      turn(map.doubleClickZoom, zoomEnabled)
      turn(map.touchZoom, zoomEnabled)
      ground.setAttribute('tabindex', scrollEnabled ? '0' : '-1')
    },

    addMarker(content: HTMLElement, coordinate: Coordinate) {
      const icon = Leaflet.divIcon({ html: content, className: '', iconSize: [0, 0] })
      const options = { icon, interactive: false, keyboard: false }
      const marker = Leaflet.marker(toLatLng(coordinate), options).addTo(map)
      // The Tab key also reaches markers beyond the edge, or under what lies over the map's foot.
      const comeIntoSight = ({ key }: KeyboardEvent) => {
        if (key !== 'Tab') return
        const paddingBottomRight = Leaflet.point(60, ground.clientHeight * 0.4)
        map.panInside(marker.getLatLng(), { paddingTopLeft: [60, 60], paddingBottomRight })
      }
      content.addEventListener('keyup', comeIntoSight)
      return marker.on('remove', () => content.removeEventListener('keyup', comeIntoSight))
    },

    close() {
      sizes.disconnect()
      stopWatchingDrags()
      // The end of a zoom that is under way would look for the map's parts.
      Object.assign(map, { _animatingZoom: false })
      map.remove()
    },
  }
}

/** A marker moves with the mouse that drags the map, so the browser takes the drag for a click. */
function ignoreClickAfterDrag(map: Leaflet.Map, ground: HTMLElement) {
  const listeners = new AbortController()
  const early = { capture: true, signal: listeners.signal }
  let wasDragged = false
  map.on('dragstart', () => (wasDragged = true))
  ground.addEventListener('pointerdown', () => (wasDragged = false), early)
  ground.addEventListener('keydown', () => (wasDragged = false), early)
  ground.addEventListener('click', (event) => wasDragged && event.stopPropagation(), early)
  return () => listeners.abort()
}

function sightOf(map: Leaflet.Map): Sight {
  const bounds = map.getBounds()
  return {
    west: bounds.getWest(),
    south: bounds.getSouth(),
    east: bounds.getEast(),
    north: bounds.getNorth(),
    zoom: map.getZoom(),
  }
}

function boundsOf({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) {
  return Leaflet.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  )
}

function toLatLng({ latitude, longitude }: Coordinate) {
  return Leaflet.latLng(latitude, longitude)
}

/** Stands for a tile that does not arrive. Its faint lines show that the map moves. */
const plainTile = `data:image/svg+xml,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256">
    <path fill="${groundColor}" d="M0 0h256v256H0z"/>
    <path stroke="#E2E9E7" d="M0 32h256M0 96h256M0 160h256M0 224h256M32 0v256M96 0v256M160 0v256M224 0v256"/>
  </svg>`,
)}`

// What the library needs of its style sheet. Imported, all of that would hold up the first page.
document.head.append(
  Object.assign(document.createElement('style'), {
    textContent: `
      .leaflet-container { z-index: 0; overflow: clip; outline-offset: -2px; -webkit-tap-highlight-color: transparent }
      .leaflet-pane, .leaflet-layer, .leaflet-tile-container, .leaflet-tile, .leaflet-marker-icon { position: absolute; left: 0; top: 0; user-select: none }
      .leaflet-map-pane { will-change: transform }
      .leaflet-tile-pane { z-index: 1; pointer-events: none }
      .leaflet-marker-pane { z-index: 2 }
      .leaflet-tile { visibility: hidden; mix-blend-mode: plus-lighter }
      .leaflet-tile-loaded { visibility: inherit }
      .leaflet-zoom-animated { transform-origin: 0 0 }
      .leaflet-zoom-anim .leaflet-zoom-animated { transition: transform 0.25s cubic-bezier(0, 0, 0.25, 1) }
      .leaflet-touch-zoom { touch-action: pan-x pan-y }
      .leaflet-touch-drag { touch-action: none }
      .leaflet-grab { cursor: grab }
      .leaflet-dragging .leaflet-grab { cursor: grabbing }
      .map-marker { display: block; width: max-content; padding: 0; border: 0; background: none }
      button.map-marker { cursor: pointer }
    `,
  }),
)
