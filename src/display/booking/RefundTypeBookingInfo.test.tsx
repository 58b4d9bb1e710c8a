/*
 * Renders the cancellation terms with different props and compares the whole text that comes out,
 * including the case where nothing does. No translations are given to the provider, so the default
 * English messages are what the rows expect.
 */
import { render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { IntlProvider } from 'react-intl'
import { View } from 'react-native'
import { RefundTypeBookingInfo } from './RefundTypeBookingInfo'

const cheapestCancelPolicy = 'Not refundable.'
/**
 * The empty policy lets the terms of the club through; the first row puts a real one over it to
 * show which wins.
 */
const club = { cheapestCancelPolicy: '', isAurelis: true }

test.each<[ComponentProps<typeof RefundTypeBookingInfo>, string | RegExp]>([
  [
    { ...club, cheapestCancelPolicy },
    "Not refundable.(all dates and times refer to the hotel's local time)",
  ],
  [{ cheapestCancelPolicy, showLocalTimeInfo: false }, 'Not refundable.'],
  [{ cheapestCancelPolicy: '' }, ''],
  [club, 'Free cancellation up to 7 days before check-in. After that, a cancellation fee applies.'],
  [
    { ...club, showAurelisFullText: true },
    /^Free cancellation up to 7 days before check-in\..*a € 500 cancellation fee must be paid/,
  ],
])('the terms of %j read "%s"', async (props, text) => {
  // The wrapping view is still found when the component renders null, so the empty text can be
  // checked.
  await render(
    <IntlProvider locale="en">
      <View testID="terms">
        <RefundTypeBookingInfo {...props} />
      </View>
    </IntlProvider>,
  )
  expect(screen.getByTestId('terms')).toHaveTextContent(text)
})
