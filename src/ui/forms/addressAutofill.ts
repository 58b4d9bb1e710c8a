import { Platform, type TextInputProps } from 'react-native'

type Autofill = Pick<TextInputProps, 'autoComplete' | 'textContentType'>

/**
 * What the system may fill into the lines of an address. React Native passes the browsers' names for the
 * first two on to Android as the region and the city, and knows none for the city.
 */
export const addressAutofill: Record<'street' | 'secondLine' | 'city', Autofill> =
  Platform.OS === 'android'
    ? {
        street: { autoComplete: 'street-address' },
        secondLine: { autoComplete: 'off' },
        city: { autoComplete: 'postal-address-locality' },
      }
    : {
        street: { autoComplete: 'address-line1' },
        secondLine: { autoComplete: 'address-line2' },
        city: { textContentType: 'addressCity' },
      }
