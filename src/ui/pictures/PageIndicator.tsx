import { type ReactNode } from 'react'
import { Platform, type StyleProp, View, type ViewStyle } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { adjustable } from '../adjustable'
import { messages } from '../messages'

interface Props {
  page: number
  pageCount: number
  onPageChange: (page: number) => void
  style?: StyleProp<ViewStyle>
  /** What the eye sees: dots, or a counter. */
  children: ReactNode
}

/** Shows which page of a `PagePager` is in front. A phone's screen reader turns the pages here. */
export function PageIndicator({ page, pageCount, onPageChange, style, children }: Props) {
  const localize = useLocalize()
  const turn = (pages: number) => {
    const target = page + pages
    if (target >= 0 && target < pageCount) onPageChange(target)
  }
  // In a browser, the pager itself says where it stands and takes the keys.
  if (Platform.OS === 'web') {
    return (
      <View aria-hidden style={style}>
        {children}
      </View>
    )
  }
  return (
    <View
      {...adjustable((way) => turn(way === 'increment' ? 1 : -1))}
      aria-label={localize(messages.page)}
      aria-valuemin={1}
      aria-valuemax={pageCount}
      aria-valuenow={page + 1}
      aria-valuetext={`${page + 1} / ${pageCount}`}
      style={style}
    >
      {children}
    </View>
  )
}
