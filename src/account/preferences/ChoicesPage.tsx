import { type ReactNode } from 'react'
import { Animated, Pressable, StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { type QueryResult } from '#/api/useAppQuery'
import { CustomText } from '#/ui/CustomText'
import { defaultTitleOutputPosY } from '#/ui/frames/frameSizes'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { sortByText } from '#/ui/sortByText'

interface Choice {
  key: string
  name: string
  /** Stands at the end of the row: a text or a picture. */
  sign: ReactNode
  isSelected: boolean
  choose: () => void
}

interface Props<Data> {
  title: string
  offer: QueryResult<Data>
  choicesOf: (data: Data) => Choice[]
  testID: string
}

/** A list to choose one from: the present choice first, the others by their names. */
export function ChoicesPage<Data>({ title, offer, choicesOf, testID }: Props<Data>) {
  const { scrollPosY, scrollProps } = useScrollPosY()
  useStatusBar('DarkContentWhite')

  return (
    <HeaderScreenContainer title={title} scrollPosY={scrollPosY} testID={testID}>
      <QueryView result={offer}>
        {(data) => (
          <Animated.FlatList
            {...scrollProps}
            data={inOrder(choicesOf(data))}
            renderItem={({ item }) => <ChoiceRow choice={item} />}
            initialNumToRender={20}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.list}
          />
        )}
      </QueryView>
    </HeaderScreenContainer>
  )
}

function inOrder(choices: Choice[]) {
  const others = choices.filter(({ isSelected }) => !isSelected)
  return [
    ...choices.filter(({ isSelected }) => isSelected),
    ...sortByText(others, ({ name }) => name),
  ]
}

function ChoiceRow({ choice: { name, sign, isSelected, choose } }: { choice: Choice }) {
  const look = isSelected ? selectedLook : undefined
  return (
    <Pressable
      role="button"
      // Phones read the one, browsers the other.
      accessibilityState={{ selected: isSelected }}
      aria-current={isSelected}
      onPress={choose}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.name}>
        <CustomText text={name} size="small" {...look} />
      </View>
      {typeof sign === 'string' ? <CustomText text={sign} size="small" {...look} /> : sign}
    </Pressable>
  )
}

const selectedLook = { fontType: 'semiBold', color: Colors.greenyBlue } as const

const styles = StyleSheet.create({
  list: {
    ...Elements.column,
    padding: Sizes.gutter,
    paddingTop: defaultTitleOutputPosY + Sizes.gutter / 2,
  },
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.gutter,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  name: { flex: 1 },
  pressed: { opacity: 0.5 },
})
