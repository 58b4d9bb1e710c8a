import { NavigationContainer } from '@react-navigation/native'
import { render, screen, userEvent, within } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { LanguageProvider } from '#/i18n/localization'
import { defaultPrice } from '../price/defaultPrice'
import { PropertiesSlider } from './PropertiesSlider'

type Item = ComponentProps<typeof PropertiesSlider>['properties'][number]

const hotel = (name: string, facts: Partial<Item['property']> = {}): Item['property'] => ({
  id: name,
  name,
  images: { items: [] },
  address: { city: 'Vienna', country: 'Austria' },
  ...facts,
})
const price = {
  ...defaultPrice,
  priceDisplay: '€ 85',
  priceBeforeDiscountDisplay: '€ 100',
  cashbackPriceDisplay: '€ 3.40',
  nivolets: 4,
}

const openHotel = jest.fn()
const slider = (properties: Item[]) => (
  <NavigationContainer>
    <LanguageProvider language="EN_US">
      <PropertiesSlider properties={properties} navigateToHotelDetails={openHotel} />
    </LanguageProvider>
  </NavigationContainer>
)

afterEach(() => jest.restoreAllMocks())

test('the order is drawn once and stays when the properties are loaded again', async () => {
  const items = ['A', 'B', 'C'].map((name) => ({ property: hotel(name) }))
  const shownNames = () =>
    [0, 1, 2].map((index) =>
      ['A', 'B', 'C'].find((name) =>
        within(screen.getByTestId(`PropertyThumbnailItem.${index}`)).queryByText(name),
      ),
    )
  jest.spyOn(Math, 'random').mockReturnValue(0)
  const view = await render(slider(items))
  expect(shownNames()).toEqual(['B', 'C', 'A'])

  jest.spyOn(Math, 'random').mockReturnValue(0.99)
  await view.rerender(slider([...items]))
  expect(shownNames()).toEqual(['B', 'C', 'A'])
})

test('a press on a card opens its property, one on its cashback explains that', async () => {
  const property = hotel('Hotel Lindenhof')
  await render(slider([{ property, price }]))

  await userEvent.press(screen.getByText(/Cashback/))
  expect(screen.getByText(/Rebatica members/)).toBeVisible()
  expect(openHotel).not.toHaveBeenCalled()

  await userEvent.press(screen.getByText('Hotel Lindenhof'))
  expect(openHotel.mock.lastCall?.[0]).toBe(property)
})

test('a campaign shows the price before it, and a missing price is a dash', async () => {
  await render(
    slider([
      { property: hotel('A'), price: { ...price, campaignDiscountPercent: 15 } },
      { property: hotel('B'), price },
      { property: hotel('C') },
    ]),
  )
  expect(screen.getAllByText('€ 100')).toHaveLength(1)
  expect(screen.getByText('€ 100')).toHaveStyle({ textDecorationLine: 'line-through' })
  expect(screen.getAllByText('€ 85')).toHaveLength(2)
  expect(screen.getByText('-')).toBeVisible()
})

const priceDeal = { type_: 'PRICE_DEAL', dealPercent: 30, client: 'VOYARO' } as const
const benefitDeal = { type_: 'BENEFIT_DEAL', dealPercent: 20, client: 'VOYARO' } as const

test.each([
  ['the price deal before the benefit deal', [benefitDeal, priceDeal], 'Save up to 30%'],
  ['the benefit deal alone', [benefitDeal], 'Save up to 20%'],
  ['no deal beside a price deal without a percentage', [benefitDeal, { ...priceDeal, dealPercent: null }], undefined], // prettier-ignore
])('a card shows %s', async (_, dealTypes, badge) => {
  await render(slider([{ property: { ...hotel('A'), dealTypes } as Item['property'], price }]))
  expect(screen.queryByText(/Save/)?.props.children).toBe(badge)
})

test('a place without a city is its country', async () => {
  await render(slider([{ property: hotel('A', { address: { country: 'Malta' } }), price }]))
  expect(screen.getByText('Malta')).toBeVisible()
})
