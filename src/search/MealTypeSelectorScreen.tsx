import { Animated, Pressable, StyleSheet } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { useLocalConfiguration } from '#/session/localConfiguration'
import { CustomText } from '#/ui/CustomText'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Sizes } from '#/ui/theme'
import { mealTypeFromString, mealTypeToMessage } from './mealTypes'
import { messages } from './messages'
import { useSearchFilters } from './searchFilters'

export default function MealTypeSelectorScreen() {
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const search = useSearchFilters()
  const { setMealType } = useRouteParams<'MealTypeSelector'>()
  const { availableMealTypes } = useLocalConfiguration()
  const named = availableMealTypes.filter((code) => mealTypeFromString(code) !== 'Any')
  const { scrollPosY, scrollProps } = useScrollPosY()
  useStatusBar('DarkContentWhite')

  const choose = (code: string) => {
    const handOver = setMealType ?? search.setMealType
    handOver(code)
    goBack()
  }

  return (
    <HeaderScreenContainer title={localize(messages.mealType)} scrollPosY={scrollPosY}>
      <Animated.ScrollView {...scrollProps} contentContainerStyle={styles.list}>
        {['', ...named].map((code) => (
          <Pressable
            key={code}
            role="button"
            onPress={() => choose(code)}
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
          >
            <CustomText text={localize(mealTypeToMessage(code))} size="small" />
          </Pressable>
        ))}
      </Animated.ScrollView>
    </HeaderScreenContainer>
  )
}

const styles = StyleSheet.create({
  list: { paddingVertical: Sizes.gutter * 2.5, paddingHorizontal: Sizes.gutter },
  row: {
    minHeight: 52,
    justifyContent: 'center',
    paddingVertical: Sizes.gutter / 2,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  pressed: { opacity: 0.5 },
})
