import { useHeaderHeight } from '@react-navigation/elements'
import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react'
import { Keyboard, KeyboardAvoidingView, StyleSheet, type TextInput, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { type LatestAnswer } from '#/api/useLatestAnswer'
import { useCleanButton } from '#/navigation/useCleanButton'
import { CustomTextInput } from '#/ui/forms/CustomTextInput'
import { useStatusBar } from '#/ui/statusBar'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { type SuggestionKind, SuggestionList } from './SuggestionList'

const noRows: never[] = []

interface Props<Row> {
  kind: SuggestionKind<Row>
  placeholder: string
  term: string
  onChangeTerm: (term: string) => void
  onClean: () => void
  /** The text that the suggestions are about: it can lag behind the typed one. */
  askedTerm: string
  suggestions: LatestAnswer<Row[]>
  onChoose: (row: Row) => void
  /** While a choice is being carried out. */
  isBusy?: boolean
  aboveList?: ReactNode
}

/** A field to type a place into, with what matches below it. */
export function SuggestionsPage<Row>({
  kind,
  placeholder,
  term,
  onChangeTerm,
  onClean,
  askedTerm,
  suggestions,
  onChoose,
  isBusy = false,
  aboveList,
}: Props<Row>) {
  const rows = suggestions.error ? noRows : (suggestions.answer ?? noRows)
  const headerHeight = useHeaderHeight()
  const input = useRef<TextInput>(null)

  useStatusBar('DarkContentWhite')
  useCleanButton({
    onPress: () => {
      onClean()
      input.current?.focus()
    },
    isActive: term !== '',
  })

  const applySuggestion = (row: Row) => {
    Keyboard.dismiss()
    onChoose(row)
  }

  // The rows may still be those of a former text: the search key waits for the present one's.
  const isAnswered = askedTerm === term && suggestions.status !== 'pending'
  const submittedTerm = useRef<string>(undefined)
  const chooseFirst = () => {
    submittedTerm.current = isAnswered ? undefined : term
    if (isAnswered && rows[0]) applySuggestion(rows[0])
  }
  const chooseIfSubmitted = useEffectEvent(() => {
    if (submittedTerm.current === term) chooseFirst()
    else submittedTerm.current = undefined
  })
  useEffect(() => chooseIfSubmitted(), [isAnswered, term])

  return (
    <KeyboardAvoidingView
      behavior="padding"
      keyboardVerticalOffset={headerHeight}
      style={styles.screen}
    >
      <SafeAreaView edges={['left', 'right']} style={styles.screen}>
        <View style={styles.inputPanel}>
          <View style={styles.column}>
            <CustomTextInput
              testID={`${kind.name}.textInput`}
              textInputRef={input}
              value={term}
              onChangeText={onChangeTerm}
              onSubmitEditing={chooseFirst}
              placeholder={placeholder}
              clearPlaceholderOnFocus={false}
              autoFocus
              autoComplete="off"
              fontType="semiBold"
              size="header"
              disabled={isBusy}
              returnKeyType="search"
              enablesReturnKeyAutomatically
              blurOnSubmit={false}
            />
          </View>
        </View>
        {aboveList}
        <SuggestionList
          kind={kind}
          term={askedTerm}
          suggestions={suggestions}
          rows={rows}
          onSuggestionPress={applySuggestion}
        />
      </SafeAreaView>
      {isBusy && <View testID={`${kind.name}.busy`} style={styles.busy} />}
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  // The panel's shadow must not fall on the header above it.
  screen: { flex: 1, overflow: 'hidden' },
  column: { ...Elements.column, paddingHorizontal: Sizes.gutter },
  inputPanel: {
    zIndex: 1,
    paddingBottom: Sizes.gutter / 2,
    ...Elements.barWithShadow,
  },
  busy: { ...StyleSheet.absoluteFill, zIndex: 2, backgroundColor: Colors.white, opacity: 0.5 },
})
