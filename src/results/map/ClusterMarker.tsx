import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { MapMarker } from '#/platform/map/MapView'
import { CustomText } from '#/ui/CustomText'
import { Colors } from '#/ui/theme'
import { messages } from '../messages'
import { type Cluster } from './clusters'

interface Props extends Pick<Cluster, 'coordinate' | 'count'> {
  /** The selected hotel is among them. A phone draws the marker once: another look needs another key. */
  active: boolean
  onPress: () => void
}

export function ClusterMarker({ coordinate, count, active, onPress }: Props) {
  const label = useLocalize()(messages.resultsCount, { count })
  return (
    <MapMarker coordinate={coordinate} label={label} tracksViewChanges={false} onPress={onPress}>
      <View style={[styles.circle, active && styles.active]}>
        <CustomText
          text={String(count)}
          color={active ? Colors.greenyBlue : Colors.white}
          fontType="semiBold"
          size="small"
          numberOfLines={1}
        />
      </View>
    </MapMarker>
  )
}

const styles = StyleSheet.create({
  circle: {
    // A long number makes it wider.
    minWidth: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderWidth: 2,
    borderRadius: 16,
    borderColor: Colors.greenyBlue,
    backgroundColor: Colors.greenyBlue,
  },
  active: { backgroundColor: Colors.white },
})
