import { type Day, isoDate } from './days'

/** What a shared link stands for. */
export interface StoredLink {
  hotelId: string
  checkInDate?: string
  checkOutDate?: string
  rooms: { adultsCount: number; childrenAges: number[] }[]
}

/** The links that were shared before the backend started. */
export function createStoredLinks(today: Day): Map<string, StoredLink> {
  const stay = (daysAhead: number) => ({
    checkInDate: isoDate(today + daysAhead),
    checkOutDate: isoDate(today + daysAhead + 3),
  })
  const hotelId = 'QZ:227575'
  return new Map([
    ['family', { hotelId, ...stay(30), rooms: [{ adultsCount: 2, childrenAges: [4, 9] }] }],
    ['last-year', { hotelId, ...stay(-365), rooms: [{ adultsCount: 1, childrenAges: [] }] }],
  ])
}
