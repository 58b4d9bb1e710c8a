import { useNavigation } from '@react-navigation/native'

/** Hands a choice over and closes the picker. A second tap while it closes must not close the form too. */
export function usePick<Value>(handOver?: (value: Value) => void) {
  const navigation = useNavigation()
  return (value: Value) => {
    if (!navigation.isFocused()) return
    handOver?.(value)
    navigation.goBack()
  }
}
