import { useEffect, useRef, useState } from 'react'
import { type ResultOf } from '#/api/graphql'
import { type SearchDates } from '#/display/searchDates'
import { type DayRecord, firstDayOf, lastDayOf, monthOf } from '#/ui/calendar/days'
import { type MarkedDates, plainMarking } from '#/ui/calendar/markedDates'
import { useToday } from '#/ui/calendar/today'
import {
  type PropertyRoomAvailabilityQuery,
  usePropertyRoomAvailabilityQuery,
} from './PropertyRoomAvailabilityQuery'

type Answer = ResultOf<typeof PropertyRoomAvailabilityQuery>

/** Months that only fly past are not asked for. */
const restBeforeAsking = 100

/**
 * The days on which a room can be booked, asked for month by month as the calendar shows them.
 * Earlier answers stay until a newer one speaks of the same days: a stay can begin in a month that
 * has been scrolled out of sight.
 */
export function useRoomAvailability(roomId: number | undefined, openingStay: SearchDates) {
  const today = useToday()
  const [months, setMonths] = useState({
    first: monthOf(openingStay.checkIn || today),
    last: monthOf(openingStay.checkOut || today) + 2,
  })
  const firstDay = firstDayOf(months.first)
  const result = usePropertyRoomAvailabilityQuery(
    roomId === undefined
      ? undefined
      : { roomId, fromDate: firstDay > today ? firstDay : today, toDate: lastDayOf(months.last) },
  )

  const [known, setKnown] = useState<{ days: MarkedDates; newestAnswer?: Answer }>({ days: {} })
  if (result.state === 'data' && result.data !== known.newestAnswer) {
    setKnown({ days: { ...known.days, ...toMarks(result.data) }, newestAnswer: result.data })
  }

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  useEffect(() => () => clearTimeout(timer.current), [])
  function followVisibleMonths(visible: DayRecord[]) {
    const shown = visible.map(({ dateString }) => monthOf(dateString))
    clearTimeout(timer.current)
    timer.current = setTimeout(
      () => setMonths({ first: Math.min(...shown), last: Math.max(...shown) }),
      restBeforeAsking,
    )
  }

  if (roomId === undefined) return {}
  return {
    availability: known.days,
    failure: result.state === 'error' ? result : undefined,
    followVisibleMonths,
  }
}

function toMarks({ voyaroPropertyRoomAvailability: days }: Answer): MarkedDates {
  return Object.fromEntries(
    days.map(({ date, isAvailable, isFirstBookingDay, isLastBookingDay }) => {
      const marked = isFirstBookingDay || isLastBookingDay
      return [date, { ...plainMarking, disabled: !isAvailable && !marked, marked }]
    }),
  )
}
