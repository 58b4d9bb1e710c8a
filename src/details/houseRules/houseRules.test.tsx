import { render, screen } from '@testing-library/react-native'
import { LanguageProvider } from '#/i18n/localization'
import { getTaxesTexts } from './getTaxesTexts'
import { HotelDetailsPaymentRules } from './HotelDetailsPaymentRules'

const fees = (...texts: (string | null)[]) => ({ items: texts.map((feeText) => ({ feeText })) })

test.each([
  ['no rooms', [], []],
  [
    'the first list that is there',
    [{ fee1: null, fee2: fees('a', null, 'b'), fee3: fees('c') }],
    ['a', 'b'],
  ],
  ['also when it has no text', [{ fee1: fees(null), fee2: fees('a') }], []],
  ['never a second rate', [{}, { fee1: fees('a') }], []],
])('taxes: %s', (_, rates, texts) => {
  expect(getTaxesTexts([{ rates }])).toEqual(texts)
})

test.each([
  [[221, 166, 215, 229], 'Cheques, Cash also accepted.'],
  [[229, 166, 225], 'Cash and Traveller’s cheques also accepted.'],
  [[225, null, 229, 166], 'Traveller’s cheques, Cash also accepted.'],
])('the means of payment %j are one logo and "%s"', async (ids, sentence) => {
  const group = (id: number, amenityIds: (number | null)[]) => ({
    id,
    name: null,
    iconName: null,
    amenities: amenityIds.map((id) => ({ id, name: `Card ${id}`, iconName: null })),
  })
  await render(
    <LanguageProvider language="EN_US">
      <HotelDetailsPaymentRules amenitiesTypes={[null, group(14, [158, 166]), group(15, ids)]} />
    </LanguageProvider>,
  )
  expect(await screen.findByText(sentence)).toBeOnTheScreen()
  expect(screen.getByLabelText(/^Card \d+$/)).toHaveAccessibleName('Card 229')
})
