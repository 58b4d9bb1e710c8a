import { ActionSheetIOS, Linking, Platform } from 'react-native'

interface Place {
  latitude: number
  longitude: number
  title: string
}

interface ChooserTexts {
  title: string
  message: string
  cancel: string
}

/** Shows a place in a map app of the device, or in a browser on a map's web site. */
export function openInMapApp(place: Place, texts: ChooserTexts) {
  const point = `${place.latitude},${place.longitude}`
  // Brackets would end the name early in a geo address.
  const name = encodeURIComponent(place.title).replaceAll('(', '%28').replaceAll(')', '%29')

  if (Platform.OS === 'ios') void chooseOnIos(point, name, texts)
  // Android itself lets the person choose among the apps that take such an address.
  else if (Platform.OS === 'android') open(`geo:${point}?q=${point}(${name})`)
  else open(`https://maps.google.com/?q=${point}(${name})`)
}

async function chooseOnIos(point: string, name: string, { title, message, cancel }: ChooserTexts) {
  const appleMaps = `https://maps.apple.com/?ll=${point}&q=${name}`
  const googleMaps = `comgooglemaps://?q=${point}(${name})`
  if (!(await Linking.canOpenURL(googleMaps).catch(() => false))) return open(appleMaps)

  ActionSheetIOS.showActionSheetWithOptions(
    { title, message, options: ['Apple Maps', 'Google Maps', cancel], cancelButtonIndex: 2 },
    (index) => {
      const address = [appleMaps, googleMaps][index]
      if (address) open(address)
    },
  )
}

/** On a device without any map app nothing happens. */
function open(address: string) {
  Linking.openURL(address).catch(() => {})
}
