/*
 * Registers a small app that shows one of four contents at a time and starts with nothing. Whoever
 * drives the page calls window.show with a key of the contents, and the new content replaces the
 * old at once. The same 50 properties stand behind the plain boxes, the slider and the bare cards,
 * so the three can be compared.
 */
import { NavigationContainer } from '@react-navigation/native'
import { registerRootComponent } from 'expo'
import { useState } from 'react'
import { flushSync } from 'react-dom'
import { ScrollView, View } from 'react-native'
import { PropertiesSlider } from '#/display/property/PropertiesSlider'
import { PropertyThumbnail } from '#/display/property/PropertyThumbnail'
import { LanguageProvider } from '#/i18n/localization'

const price = {
  value: 85,
  currency: 'EUR' as const,
  priceDisplay: '€85.00',
  priceBeforeDiscountDisplay: '€100.00',
  campaignDiscountPercent: 15,
  cashbackPriceDisplay: '€3.40',
  nivolets: 4.3,
}
const deal = { type_: 'PRICE_DEAL', dealPercent: 20, client: 'VOYARO' } as const
/**
 * Every third hotel has a deal, from index 0 to 48, which makes 17 of 50.
 */
const properties = Array.from({ length: 50 }, (_, index) => ({
  price,
  property: {
    id: String(index),
    name: `Hotel ${index}`,
    images: { items: [{ src: `${location.origin}/pictures/${index}.webp` }] },
    address: { city: 'Vienna', country: 'Austria' },
    stars: 4,
    reviewScore: 4.3,
    reviewScoreDescription: 'Excellent',
    dealTypes: index % 3 ? [] : [deal],
  },
}))

const contents = {
  nothing: () => null,
  plainRow: () => (
    <ScrollView horizontal>
      {properties.map(({ property }) => (
        <View key={property.id} style={{ width: 252, height: 340, margin: 8, borderWidth: 1 }} />
      ))}
    </ScrollView>
  ),
  row: () => <PropertiesSlider properties={properties} navigateToHotelDetails={() => {}} />,
  cards: () =>
    properties.map(({ property }) => (
      <PropertyThumbnail
        key={property.id}
        property={property}
        price={price}
        navigateToHotelDetails={() => {}}
      />
    )),
}

export type Content = keyof typeof contents

function Page() {
  const [content, setContent] = useState<Content>('nothing')
  // flushSync puts the new content into the document before show returns, so a caller can time the
  // call or look at the result right after it.
  Object.assign(window, { show: (next: Content) => flushSync(() => setContent(next)) })
  return contents[content]()
}

registerRootComponent(() => (
  <NavigationContainer>
    <LanguageProvider language="EN_US">
      <Page />
    </LanguageProvider>
  </NavigationContainer>
))
