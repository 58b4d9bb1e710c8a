/*
 * Shows the chosen day as a button and opens the calendar to change it. The day belongs to the
 * form: the calendar gets `setDay` and hands the choice straight back through it.
 */
import { Keyboard, Pressable, StyleSheet } from 'react-native'
import { dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { callbackDays, getSupportDay } from './callbackTimes'
import { messages } from './messages'

interface Props {
  /**
   * Written like '2030-03-15', which the button shows in English as 'Fri, 15 Mar'.
   */
  day: string
  setDay: (day: string) => void
}

export function CallbackDayField({ day, setDay }: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const text = dayjs(day).format('ddd, DD MMM')

  const openCalendar = () => {
    // Worked out at the press and not while drawing, so that a form left open past midnight offers
    // the days that are right by then.
    const { minDate, maxDate } = callbackDays(getSupportDay())
    Keyboard.dismiss()
    navigate('DatePicker', {
      minDate,
      maxDate,
      selectedDate: day,
      setDate: setDay,
      disableWeekend: true,
      futureScrollRange: 2,
    })
  }

  return (
    <Pressable
      role="button"
      aria-label={localize(messages.dayOfCall, { day: text })}
      onPress={openCalendar}
      style={styles.box}
    >
      <CustomImage source={require('../../../assets/images/calendar.webp')} style={styles.icon} />
      <CustomText text={text} size="small" />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderColor: Colors.lightGrey,
    borderRadius: Sizes.inputBorderRadius,
  },
  icon: { width: 18, height: 18 },
})
