import { StyleSheet, View } from 'react-native'
import { mapAmenitiesTypes } from '#/display/property/amenities'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { type VoyaroProperty } from '../GenericPropertyQuery'
import { messages } from './messages'
import { Rule } from './Rule'

/** Cards by their logos, and the other means of payment in a sentence. */
export function HotelDetailsPaymentRules({
  amenitiesTypes,
}: Pick<VoyaroProperty, 'amenitiesTypes'>) {
  const localize = useLocalize()
  const means = mapAmenitiesTypes(amenitiesTypes)
    .flatMap((group) => (group.id === paymentGroupId ? group.amenities : []))
    .flatMap(({ id, name }) => (id == null ? [] : { id, name }))

  const others = means.reduce((text, { id }) => {
    const word = words[id]
    if (!word) return text
    const joint = id === travellerChequesId ? ` ${localize(messages.andConjunction)} ` : ', '
    return (text && text + joint) + localize(word)
  }, '')

  if (!others && !means.some(({ id }) => logos[id])) return null
  return (
    <Rule title={messages.cardsAcceptance} iconName="zahlungsmethoden">
      <View style={styles.logos}>
        {means.map(({ id, name }) => {
          const logo = logos[id]
          return (
            logo && (
              <CustomImage key={id} source={logo} alt={name || undefined} style={styles.logo} />
            )
          )
        })}
      </View>
      {others !== '' && (
        <CustomText text={`${others} ${localize(messages.alsoPossible).trim()}`} size="small" />
      )}
    </Rule>
  )
}

// The ids are those of the backend's amenities.
const paymentGroupId = 15
const travellerChequesId = 225

const words: Record<number, MessageDescriptor> = {
  166: messages.amenityCash,
  221: messages.amenityCheck,
  [travellerChequesId]: messages.amenityTravellercheques,
}

const logos: Record<number, number> = {
  158: require('../../../assets/images/payments/qz_icon_americanexpress.webp'),
  175: require('../../../assets/images/payments/qz_icon_dinersclub.webp'),
  184: require('../../../assets/images/payments/qz_icon_discover.webp'),
  193: require('../../../assets/images/payments/qz_icon_maestro.webp'),
  201: require('../../../assets/images/payments/qz_icon_jcb.webp'),
  208: require('../../../assets/images/payments/qz_icon_mastercard.webp'),
  229: require('../../../assets/images/payments/qz_icon_visa.webp'),
  233: require('../../../assets/images/payments/qz_icon_sofort.webp'),
}

const styles = StyleSheet.create({
  logos: { flexDirection: 'row', flexWrap: 'wrap', gap: 12, marginVertical: 6 },
  logo: { width: 48, height: 30 },
})
