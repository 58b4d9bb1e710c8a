import { Platform } from 'react-native'

/** The style of a ground that runs through these colours from the top down, as in a style sheet. */
export function gradient(...stops: string[]) {
  const image = `linear-gradient(${stops.join(', ')})`
  return Platform.select<object>({
    web: { backgroundImage: image },
    default: { experimental_backgroundImage: image },
  })
}
