import { useState } from 'react'
import type { SearchDates } from '#/display/searchDates'
import { useNavigate } from '#/navigation/useNavigate'
import { useSearchFilters } from '#/search/searchFilters'

export type ClubDates = ReturnType<typeof useClubDates>

/** In the club only dates that a member has chosen on the page can be booked. */
export function useClubDates() {
  const { navigate } = useNavigate()
  const search = useSearchFilters()
  const [aurelisDates, setAurelisDates] = useState<SearchDates>({ checkIn: '', checkOut: '' })
  const [touchingDay, setTouchingDay] = useState<string>()
  const { checkIn, checkOut } = aurelisDates
  return {
    aurelisDates,
    /** The end of the stay that touches the booking of another guest. */
    linkableDate: [checkIn, checkOut].find((day) => day === touchingDay),
    /** Shows the free days of the room. What is chosen becomes the current search, too. */
    openCalendar: (roomId?: number) =>
      navigate('DateRangePicker', {
        dates: aurelisDates,
        setDates(chosen) {
          setAurelisDates(chosen)
          search.setDates(chosen)
        },
        setLinkableDate: setTouchingDay,
        roomId,
        theme: 'aurelis',
      }),
  }
}
