import { type Month } from './days'
import { monthHeight } from './monthSizes'

/** Both ends belong to it. */
export interface MonthSpan {
  first: Month
  last: Month
}

const widestDay = 64
const narrowestDayOfTwoMonths = 44
const spaceAroundTwoMonths = 32

/** Where the months of a list stand: one below the other, or two abreast where there is room. */
export function layOutMonths({ first, last }: MonthSpan, listWidth: number) {
  const dayOfTwoMonths = (listWidth - 3 * spaceAroundTwoMonths) / 14
  const columns = dayOfTwoMonths >= narrowestDayOfTwoMonths ? 2 : 1
  const width = 7 * Math.min(widestDay, columns === 2 ? dayOfTwoMonths : listWidth / 7)
  const step = width + spaceAroundTwoMonths
  const margin = (listWidth - width - (columns - 1) * step) / 2
  const topOf = (month: Month) => Math.floor((month - first) / columns) * monthHeight

  return {
    height: topOf(last) + monthHeight,
    topOf,
    placeOf: (month: Month) => ({
      top: topOf(month),
      left: margin + ((month - first) % columns) * step,
      width,
    }),
    /** The months that show, if only in part, when the list is scrolled that far. */
    monthsAt(offset: number, listHeight: number): MonthSpan {
      const within = (month: Month) => Math.min(Math.max(first, month), last)
      const top = Math.max(0, Math.min(offset, topOf(last) + monthHeight - listHeight))
      return {
        first: within(first + Math.floor(top / monthHeight) * columns),
        last: within(first + Math.ceil((top + listHeight) / monthHeight) * columns - 1),
      }
    },
  }
}

export function monthsIn({ first, last }: MonthSpan): Month[] {
  return Array.from({ length: last - first + 1 }, (_, index) => first + index)
}
