import { useId, useRef, useState } from 'react'
import {
  FlatList,
  Platform,
  Pressable,
  type Role,
  StyleSheet,
  TextInput,
  useWindowDimensions,
  View,
} from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLocalize } from '#/i18n/localization'
import { Image } from '#/platform/Image'
import { KeyboardAvoidingView } from '#/platform/keyboard'
import { CustomText } from '../CustomText'
import { useFonts } from '../fonts'
import { Dialog } from '../notices/Dialog'
import { Colors, Sizes } from '../theme'
import { withoutFocusRing } from './FormFieldFrame'
import { messages } from './messages'
import { searchOptions } from './searchOptions'

export interface FormSelectOption {
  /** What the form stores. */
  key: string
  /** What the user reads. */
  label: string
}

interface Props {
  isVisible: boolean
  title: string
  options: FormSelectOption[]
  selectedKey: string
  onSelect: (key: string) => void
  close: () => void
  onModalHide: () => void
}

/** A list to choose from, at the bottom of the screen. */
export function OptionsModal({ isVisible, title, close, onModalHide, ...listProps }: Props) {
  const localize = useLocalize()
  const insets = useSafeAreaInsets()
  return (
    <Dialog
      isVisible={isVisible}
      onRequestClose={close}
      onModalHide={onModalHide}
      aria-label={title}
    >
      <KeyboardAvoidingView style={styles.screen}>
        <View
          testID="FormSelect.backdrop"
          style={styles.backdrop}
          onStartShouldSetResponder={() => true}
          onResponderRelease={close}
        />
        <View
          style={[
            styles.blocks,
            {
              paddingTop: insets.top + Sizes.gutter,
              paddingBottom: insets.bottom + Sizes.gutter / 2,
            },
          ]}
        >
          <OptionsList {...listProps} title={title} />
          <Pressable
            role="button"
            onPress={close}
            style={({ pressed }) => [styles.block, styles.cancel, pressed && styles.pressed]}
          >
            <CustomText
              text={localize(messages.cancel)}
              color={Colors.greenyBlue}
              fontType="semiBold"
            />
          </Pressable>
        </View>
      </KeyboardAvoidingView>
    </Dialog>
  )
}

/** A longer list than this can be searched. */
const longestPlainList = 25

function OptionsList({
  title,
  options,
  selectedKey,
  onSelect,
}: Pick<Props, 'title' | 'options' | 'selectedKey' | 'onSelect'>) {
  const localize = useLocalize()
  const fonts = useFonts()
  const { height: screenHeight, fontScale } = useWindowDimensions()
  const listId = useId()
  const list = useRef<FlatList>(null)
  const [searchText, setSearchText] = useState('')

  const isSearchable = options.length > longestPlainList
  const found = isSearchable ? searchOptions(options, searchText) : options
  const selectedIndex = found.findIndex(({ key }) => key === selectedKey)
  const [markedIndex, setMarkedIndex] = useState(selectedIndex)

  // Rows of one height let a long list open at the chosen option. They hold two lines of text.
  const rowHeight = 8 + 40 * Math.max(1, fontScale)
  const roomForRows = Math.floor(Math.min(screenHeight * 0.55, 480) / rowHeight)
  // Half a row at the end says that there are more.
  const shownRows = Math.min(options.length, roomForRows + 0.5)

  /** The keys with which a browser's own lists are used. */
  const handleKey = (event: KeyboardEvent) => {
    const marked = found[markedIndex]
    if (event.key === 'Enter' && marked) onSelect(marked.key)
    else if (event.key === 'ArrowDown') mark(Math.min(markedIndex + 1, found.length - 1))
    else if (event.key === 'ArrowUp') mark(Math.max(markedIndex - 1, 0))
    else return
    event.preventDefault()
  }
  const mark = (index: number) => {
    setMarkedIndex(index)
    if (found[index]) list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: false })
  }
  /** For the element that keeps the focus while the keys move the mark. */
  const browserProps = (role: 'combobox' | 'listbox') =>
    Platform.OS === 'web' && {
      role: role as Role,
      tabIndex: 0 as const,
      'aria-activedescendant': found[markedIndex] && `${listId}-${markedIndex}`,
    }

  // Some lists begin with what they are called.
  const showsTitle = !isSearchable && options.every(({ label }) => label !== title)

  return (
    <View style={styles.block} {...{ onKeyDownCapture: handleKey }}>
      {showsTitle && (
        <View style={styles.title}>
          <CustomText text={title} color={Colors.textGreyLight} size="small" />
        </View>
      )}
      {isSearchable && (
        <View style={styles.search}>
          <Image
            source={require('../../../assets/images/qz_icon_searchmagnifier.webp')}
            tintColor={Colors.textGreyLight}
            style={styles.searchIcon}
            accessibilityLabel=""
          />
          <TextInput
            {...browserProps('combobox')}
            {...{ 'aria-autocomplete': 'list', 'aria-controls': listId }}
            aria-expanded
            aria-label={localize(messages.search)}
            testID="FormSelect.search"
            value={searchText}
            onChangeText={(text) => {
              setSearchText(text)
              setMarkedIndex(text ? 0 : -1)
              list.current?.scrollToOffset({ offset: 0, animated: false })
            }}
            placeholder={localize(messages.search)}
            placeholderTextColor={Colors.textGreyLight}
            selectionColor={Colors.greenyBlue}
            autoCorrect={false}
            autoComplete="off"
            returnKeyType="done"
            style={[styles.searchInput, fonts.regular]}
          />
        </View>
      )}
      <View
        id={listId}
        {...browserProps('listbox')}
        {...(isSearchable && { tabIndex: -1 })}
        aria-label={title}
        style={[styles.list, { height: shownRows * rowHeight }]}
      >
        <FlatList
          ref={list}
          data={found}
          keyExtractor={(_, index) => String(index)}
          getItemLayout={(_, index) => ({ length: rowHeight, offset: index * rowHeight, index })}
          initialNumToRender={longestPlainList}
          initialScrollIndex={Math.max(
            0,
            Math.min(selectedIndex - 2, Math.floor(options.length - shownRows)),
          )}
          keyboardShouldPersistTaps="handled"
          renderItem={({ item: { key, label }, index }) => (
            <Pressable
              id={`${listId}-${index}`}
              testID={`FormSelect.option.${key}`}
              role="option"
              aria-selected={index === selectedIndex}
              // The list itself keeps a browser's focus. On Android this would take the press away.
              tabIndex={Platform.OS === 'web' ? -1 : undefined}
              onPress={() => onSelect(key)}
              style={({ pressed }) => [
                styles.option,
                { height: rowHeight },
                index === markedIndex && styles.marked,
                pressed && styles.pressed,
              ]}
            >
              <View style={styles.optionLabel}>
                <CustomText
                  text={label}
                  fontType={index === selectedIndex ? 'semiBold' : 'regular'}
                  size="small"
                  lineHeight={20}
                  numberOfLines={2}
                />
              </View>
              {index === selectedIndex && (
                <Image
                  source={require('../../../assets/images/checkmark.webp')}
                  tintColor={Colors.greenyBlue}
                  style={styles.tick}
                  accessibilityLabel=""
                />
              )}
            </Pressable>
          )}
          ListEmptyComponent={
            searchText ? (
              <View style={styles.nothing} role="status">
                <CustomText
                  text={localize(messages.nothingFound)}
                  color={Colors.textGreyLight}
                  size="small"
                />
              </View>
            ) : null
          }
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  blocks: {
    flex: 1,
    pointerEvents: 'box-none',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Sizes.gutter / 2,
    paddingHorizontal: Sizes.gutter / 2,
  },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: Colors.blackSemiTransparent },
  block: {
    width: '100%',
    maxWidth: 500,
    flexShrink: 1,
    borderRadius: Sizes.blockBorderRadius,
    backgroundColor: Colors.white,
    overflow: 'hidden',
  },
  cancel: { minHeight: 52, flexShrink: 0, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.5 },
  title: {
    paddingVertical: Sizes.gutter * 0.75,
    paddingHorizontal: Sizes.gutter,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  search: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Sizes.gutter,
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
  },
  searchIcon: { width: 18, height: 18 },
  searchInput: {
    flex: 1,
    minWidth: 0,
    minHeight: 52,
    paddingVertical: 0,
    paddingHorizontal: Sizes.gutter / 2,
    fontSize: Sizes.fontRegular,
    color: Colors.textGreyDark,
    ...withoutFocusRing,
  },
  list: { flexShrink: 1, ...withoutFocusRing },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.gutter / 2,
    paddingHorizontal: Sizes.gutter,
  },
  marked: { backgroundColor: Colors.lighterGrey },
  optionLabel: { flex: 1 },
  tick: { width: 16, height: 16 },
  nothing: { padding: Sizes.gutter },
})
