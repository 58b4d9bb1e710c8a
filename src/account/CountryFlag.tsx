import { StyleSheet, View } from 'react-native'
import { Image } from '#/platform/Image'
import flags from '../../assets/images/flags.json'
import { Colors } from '#/ui/theme'

const flagWidth = 24
const flagHeight = 16

interface Props {
  country?: string
  /** Read out by browsers, unless it stands beside the flag. */
  name?: string | null
}

/** All flags lie in one picture; the one that is wanted is moved behind this window. */
export function CountryFlag({ country, name }: Props) {
  const index = flags.countries.indexOf(country ?? '')
  return (
    <View style={styles.flag}>
      {index >= 0 && (
        <Image
          source={require('../../assets/images/flags.webp')}
          contentFit="fill"
          accessibilityLabel={name ?? ''}
          style={{
            width: flagWidth * flags.columns,
            height: flagHeight * Math.ceil(flags.countries.length / flags.columns),
            left: -flagWidth * (index % flags.columns),
            top: -flagHeight * Math.floor(index / flags.columns),
          }}
        />
      )}
      <View style={styles.flagEdge} />
    </View>
  )
}

const styles = StyleSheet.create({
  flag: {
    width: flagWidth,
    height: flagHeight,
    borderRadius: 2,
    overflow: 'hidden',
    backgroundColor: Colors.lighterGrey,
  },
  // Many flags have white parts.
  flagEdge: {
    ...StyleSheet.absoluteFill,
    borderWidth: 1,
    borderColor: Colors.blackMostlyTransparent,
    borderRadius: 2,
  },
})
