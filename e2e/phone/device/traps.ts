import { type Phone } from '../Phone'
import { type View, within } from '../views'

/** What would close the app on a real phone, as the sources of the installed libraries tell. */
export function findTrap(view: View, { platform, mapsKey, cardKit }: Phone): string | undefined {
  if (view.kind === 'CardField' && !cardKit.hasKey) return 'The card field came before its key.'
  if (platform === 'ios') return undefined
  if (view.kind === 'RNMapsMapView' && !mapsKey) return 'A map was made without a key.'
  if (view.kind === 'RNMapsMarker' && [...within(view)].some(isPicture))
    return 'A map marker holds a picture.'
}

const isPicture = ({ kind }: View) => kind === 'ViewManagerAdapter_ExpoImage'
