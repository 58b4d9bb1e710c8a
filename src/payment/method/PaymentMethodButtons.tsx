import { StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { type PaymentMethod } from '#/rooms/form/paymentChoices'
import { Choice } from '#/ui/choices/Choice'
import { CustomText } from '#/ui/CustomText'
import { Sizes } from '#/ui/theme'
import { messages } from './messages'
import { methodLooks } from './methodLooks'
import { optionFrame } from './optionFrame'
import { type PaymentType } from './paymentType'

interface Props {
  methods: PaymentMethod[]
  chosen: PaymentType
  onPress: (method: PaymentMethod) => void
  isAurelis: boolean
}

export function PaymentMethodButtons({ methods, chosen, onPress, isAurelis }: Props) {
  const localize = useLocalize()
  const question = localize(messages.paymentMethod)
  return (
    <>
      <CustomText text={question} fontType="semiBold" size="small" />
      <View role="radiogroup" aria-label={question} style={styles.row}>
        {methods.map((method) => {
          const { name, Brand } = methodLooks[method]
          return (
            <Choice
              key={method}
              role="radio"
              aria-label={localize(name)}
              isSelected={method === chosen}
              onPress={() => onPress(method)}
              style={[styles.button, optionFrame(method === chosen, isAurelis)]}
            >
              <Brand />
            </Choice>
          )
        })}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Sizes.gutter / 2 },
  button: {
    flexGrow: 1,
    flexBasis: 140,
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: Sizes.gutter / 2,
  },
})
