/*
 * Tries the outcomes in a fixed order: prices, then loading, then a notice. Prices come first, so
 * a result that already yields them stays on view even if its state is loading again.
 */
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { type PricedRooms } from '#/rooms/HotelDetailPricedRoomsQuery'
import { ErrorMessage } from '#/ui/notices/ErrorMessage'
import { getPricedRooms, type PricedResult } from '../useHotel'

interface Props {
  result: PricedResult
  loading: ReactNode
  children: (priced: PricedRooms) => ReactNode
}

/** An answer without prices is a failure, and must not look as if all rooms were taken. */
export function PricedRoomsView({ result, loading, children }: Props) {
  const priced = getPricedRooms(result)
  if (priced) return children(priced)
  // Whatever passes this line has neither prices nor a load under way. The function given to
  // QueryView ignores the answer and offers another try.
  if (result.state === 'loading') return loading
  return (
    <View style={styles.notice}>
      <QueryView result={result}>{() => <ErrorMessage onTryAgain={result.refetch} />}</QueryView>
    </View>
  )
}

const styles = StyleSheet.create({
  notice: { minHeight: 120, alignItems: 'center', justifyContent: 'center' },
})
