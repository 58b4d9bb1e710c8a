import { useFonts } from '../fonts'
import { Sizes } from '../theme'
import { type DayButtonProps } from './DayButton'
import { weekHeight } from './monthSizes'

/**
 * One bare element: with a `Pressable` and a text for each day, a slow phone cannot draw the months
 * as fast as they scroll. It is no button, because the arrow keys could not pass a disabled one.
 */
export function DayButton({
  date,
  label,
  color,
  isSelected,
  isDisabled,
  isTabStop,
  onPress,
  children,
}: DayButtonProps) {
  const fontFamily = useFonts().regular.fontFamily.replace('System', 'system-ui')
  return (
    <div
      data-testid={`CalendarDay.${date.dateString}`}
      role="gridcell"
      aria-label={label}
      aria-selected={isSelected}
      aria-disabled={isDisabled}
      tabIndex={isTabStop ? 0 : -1}
      onClick={isDisabled ? undefined : onPress}
      className="calendar-day"
      style={{ color, fontFamily }}
    >
      {children}
      {date.day}
    </div>
  )
}

document.head.appendChild(document.createElement('style')).textContent = `
  .calendar-day {
    flex: 1;
    font-size: ${Sizes.fontSmall}px;
    line-height: ${weekHeight}px;
    text-align: center;
    border-radius: ${weekHeight}px;
    outline-offset: -1px;
    user-select: none;
    -webkit-user-select: none;
    touch-action: manipulation;
  }
  .calendar-day:has(> div) { position: relative }
  .calendar-day > div { z-index: -1 }
  .calendar-day[aria-disabled='false'] { cursor: pointer }
  .calendar-day[aria-disabled='false']:active { opacity: 0.7 }
`
