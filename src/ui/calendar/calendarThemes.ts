/*
 * Gives each theme of the calendar its colours, looked up by the name of the theme.
 */
import { Colors } from '../theme'

/** "aurelis" is the look of the club. */
export type CalendarTheme = 'light' | 'dark' | 'aurelis'

const light = {
  background: Colors.white,
  text: Colors.textGreyDark,
  disabledText: Colors.lightGrey,
  line: Colors.lightGrey,
  band: Colors.greenWhite,
  circle: Colors.greenyBlue,
  textInCircle: Colors.white,
}

/**
 * The keys of `light` are the required ones: a colour added there must be added to `dark` too,
 * while `aurelis` inherits it.
 */
export const calendarThemes: Record<CalendarTheme, Record<keyof typeof light, string>> = {
  light,
  aurelis: { ...light, band: Colors.lightGrey, circle: Colors.black },
  dark: {
    background: Colors.black,
    text: Colors.white,
    disabledText: Colors.darkGrey,
    line: Colors.darkGrey,
    band: Colors.darkerGrey,
    circle: Colors.white,
    textInCircle: Colors.textGreyDark,
  },
}
