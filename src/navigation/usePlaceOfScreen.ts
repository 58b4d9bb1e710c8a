import { useNavigationState, useRoute } from '@react-navigation/native'

/** The place of this screen among the open ones of its stack, from the lowest up. */
export function usePlaceOfScreen(): number {
  const { key } = useRoute()
  return useNavigationState(({ routes }) => routes.findIndex((route) => route.key === key))
}
