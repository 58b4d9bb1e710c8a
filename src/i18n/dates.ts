import dayjs, { type Dayjs } from 'dayjs'
import 'dayjs/locale/be'
import 'dayjs/locale/cs'
import 'dayjs/locale/de'
import 'dayjs/locale/es'
import 'dayjs/locale/fi'
import 'dayjs/locale/it'
import 'dayjs/locale/mk'
import 'dayjs/locale/nb'
import 'dayjs/locale/pl'
import 'dayjs/locale/pt'
import 'dayjs/locale/ru'
import 'dayjs/locale/sl'
import 'dayjs/locale/sv'

/** The date library of the whole app: imported from here, it speaks every language of the interface. */
export { dayjs, type Dayjs }

/** All dates formatted from now on are in this language; without a known code they are in English. */
export function setDateLocale(code: string) {
  dayjs.locale(code in dayjs.Ls ? code : 'en')
}

/**
 * The day of an arrival, a departure or a birthday, as an answer writes it. Midnight stands for the day alone,
 * whatever zone it names: read as a moment, it would be the day before on phones west of there.
 */
export function readDay(text: string) {
  const [, writtenDay] = /^([\d-]+)[T ]00:00/.exec(text) ?? []
  return dayjs(writtenDay ?? text).startOf('day')
}

/**
 * Months as they are written beside a day, in languages where that differs from the month alone:
 * "leden 2030", but "5. ledna 2030". The library's own locales know it for some patterns at most.
 */
const monthsBesideDay = {
  be: 'студзеня лютага сакавіка красавіка мая чэрвеня ліпеня жніўня верасня кастрычніка лістапада снежня',
  cs: 'ledna února března dubna května června července srpna září října listopadu prosince',
  fi: 'tammikuuta helmikuuta maaliskuuta huhtikuuta toukokuuta kesäkuuta heinäkuuta elokuuta syyskuuta lokakuuta marraskuuta joulukuuta',
  pl: 'stycznia lutego marca kwietnia maja czerwca lipca sierpnia września października listopada grudnia',
  ru: 'января февраля марта апреля мая июня июля августа сентября октября ноября декабря',
  sl: 'januarja februarja marca aprila maja junija julija avgusta septembra oktobra novembra decembra',
}

for (const [code, names] of Object.entries(monthsBesideDay)) {
  const locale = dayjs.Ls[code] as { months: string[] | MonthNamer }
  const { months } = locale
  const beside = names.split(' ')
  locale.months = (date, pattern) => {
    if (pattern.includes('D')) return beside[date.month()]
    return Array.isArray(months) ? months[date.month()] : months(date, pattern)
  }
}

// Russians shorten the days of the week to two letters, the library to three.
Object.assign(dayjs.Ls.ru!, { weekdaysShort: ['вс', 'пн', 'вт', 'ср', 'чт', 'пт', 'сб'] })
// And its Portuguese Saturday lacks the accent, while its Slovenian May has a point too many.
dayjs.Ls.pt!.weekdaysShort![6] = 'sáb'
dayjs.Ls.sl!.monthsShort![4] = 'maj'

type MonthNamer = (date: Dayjs, pattern: string) => string | undefined
