/*
 * Frames a picker with a "Clear" button in the header, a scrolling list and a "Save" button at the
 * bottom. The counts belong to the caller, who passes their fields as children and acts on
 * `onClear` and `onSave`. Going back without saving calls neither, so the changes are not handed
 * over.
 */
import { type ReactNode, useRef } from 'react'
import { Animated, type ScrollView, StyleSheet } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomButton } from '#/ui/CustomButton'
import { BottomBar } from '#/ui/frames/BottomBar'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { NavBarTextButton } from '#/ui/NavBarTextButton'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  canClear: boolean
  onClear: () => void
  /** The page closes afterwards. */
  onSave: () => void
  children: ReactNode
}

/** The frame in which guests or travellers are counted. */
export function GuestsPage({ canClear, onClear, onSave, children }: Props) {
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const { scrollPosY, scrollProps } = useScrollPosY()
  const list = useRef<ScrollView>(null)
  useStatusBar('DarkContentWhite')

  // The list may have been scrolled down to a room that clearing removes, so it jumps back to the
  // top.
  const clear = () => {
    onClear()
    list.current?.scrollTo({ y: 0, animated: false })
  }

  // If `onSave` throws, the page stays open, because `goBack` comes second.
  const save = () => {
    onSave()
    goBack()
  }

  return (
    <HeaderScreenContainer
      scrollPosY={scrollPosY}
      headerRight={
        <NavBarTextButton intlText={messages.clear} onPress={clear} isActive={canClear} />
      }
    >
      <Animated.ScrollView ref={list} {...scrollProps} contentContainerStyle={styles.list}>
        {children}
      </Animated.ScrollView>
      <BottomBar>
        <CustomButton text={localize(messages.save)} onPress={save} />
      </BottomBar>
    </HeaderScreenContainer>
  )
}

const styles = StyleSheet.create({
  list: { ...Elements.column, paddingHorizontal: Sizes.gutter, paddingVertical: Sizes.gutter / 2 },
})
