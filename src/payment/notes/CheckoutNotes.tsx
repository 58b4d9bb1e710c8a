import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CheckoutCard } from '#/checkout/CheckoutCard'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { hasNotes, PropertyPolicy } from '#/rooms/policy/PropertyPolicy'
import { type PricedZantorOffer } from '#/rooms/pricedRoomsFields'
import { gradient } from '#/ui/gradient'
import { TextButton } from '#/ui/TextButton'
import { Colors } from '#/ui/theme'
import { messages } from './messages'

const maxHeight = 150

/** The beginning of the supplier's remarks on an offer and its rooms. */
export function CheckoutNotes({ offer }: { offer: PricedZantorOffer }) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const [height, setHeight] = useState(0)
  if (!hasNotes(offer)) return null

  const isCut = height > maxHeight
  return (
    <CheckoutCard title={localize(messages.importantRemarks)}>
      <View style={[styles.window, { height: Math.min(height, maxHeight) }]}>
        <View
          style={styles.notes}
          onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        >
          <PropertyPolicy offer={offer} hideCancellationPolicies />
        </View>
        {isCut && <View style={styles.fade} />}
      </View>
      {isCut && (
        <TextButton
          align="flex-start"
          text={localize(messages.readMore)}
          onPress={() => navigate('PropertyPolicy', { offer, hideCancellationPolicies: true })}
        />
      )}
    </CheckoutCard>
  )
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  // Out of the flow it keeps its natural height, however little of it shows.
  notes: { position: 'absolute', top: 0, right: 0, left: 0 },
  fade: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 40,
    pointerEvents: 'none',
    ...gradient(Colors.whiteTransparent, Colors.white),
  },
})
