import { createIntl } from 'react-intl'
import { getDurationText } from './durationText'

test.each([
  [59, '59m'],
  [60, '1h'],
  [125, '2h 5m'],
  [0, ''],
  [-70, ''],
])('%d minutes read "%s"', (minutes, text) => {
  expect(getDurationText(createIntl({ locale: 'en' }), minutes)).toBe(text)
})
