/*
 * Checks which colours the arrows get on both layers of the header, and that a press reaches the
 * handler. Each row renders the header with its second layer and lists the expected tints from the
 * bottom layer up.
 */
import { render, screen, userEvent } from '@testing-library/react-native'
import { IntlProvider } from 'react-intl'
import { processColor } from 'react-native'
import { Colors } from '../theme'
import { NavigationHeader } from './NavigationHeader'

/**
 * Collects the tinted elements in tree order: the shadow if there is one, the first arrow, then
 * that of the second layer.
 */
const getArrowColors = () =>
  screen.container
    .queryAll(({ props }) => props.tintColor !== undefined)
    .map(({ props }) => props.tintColor)

test.each([
  { arrowColor: 'grey', keepSame: false, colors: [Colors.textGreyLight, Colors.white] },
  { arrowColor: 'grey', keepSame: true, colors: [Colors.textGreyLight, Colors.textGreyLight] },
  { arrowColor: 'black', keepSame: false, colors: [Colors.black, Colors.white] },
  // The first black one is the shadow.
  {
    arrowColor: 'white',
    keepSame: false,
    colors: [Colors.black, Colors.white, Colors.textGreyLight],
  },
  { arrowColor: 'white', keepSame: true, colors: [Colors.black, Colors.white, Colors.white] },
] as const)(
  'a $arrowColor arrow, kept on the second layer: $keepSame',
  async ({ arrowColor, keepSame, colors }) => {
    const onBackPress = jest.fn()
    await render(
      <IntlProvider locale="en">
        <NavigationHeader
          arrowColor={arrowColor}
          keepSameArrowColor={keepSame}
          animated
          onBackPress={onBackPress}
        />
      </IntlProvider>,
    )
    expect(getArrowColors()).toEqual(colors.map(processColor))

    // `getByRole` throws on several matches, so this also proves that the two layers share one
    // button.
    await userEvent.press(screen.getByRole('button', { name: 'Back' }))
    expect(onBackPress).toHaveBeenCalledTimes(1)
  },
)
