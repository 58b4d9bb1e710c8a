import { useRoute } from '@react-navigation/native'
import { type RouteName, type Routes } from './routes'

/** The parameters of the route that shows this screen, as in `useRouteParams<'HotelDetails'>()`. */
export function useRouteParams<Name extends RouteName>(): NonNullable<Routes[Name]> {
  return (useRoute().params ?? {}) as NonNullable<Routes[Name]>
}
