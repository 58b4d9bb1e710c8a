import { getOneNightStay } from '#/display/searchDates'
import { createLocation, type SearchLocation } from '#/display/searchLocation'
import { getSearchVariables } from './searchVariables'

const corner = { lat: 1, lng: 2 }
const viewport = { northeast: corner, southwest: corner }

it.each<[Partial<SearchLocation>, object]>([
  [{ itemType: 'city', id: '7', ids: ['8', '9'] }, { cityIds: [8, 9] }],
  [
    { itemType: 'city', id: '7', countryCode: 'AT', poi: corner, viewport },
    { cityIds: [7], countryCode: 'AT' },
  ],
  [{ itemType: 'city' }, {}],
  [{ itemType: 'hotel', id: 'QZ:1', properties: ['QZ:2'] }, { includePropertyId: 'QZ:1' }],
  [{ itemType: 'hotel', id: 'QZ:1', text: '' }, {}],
  [{ itemType: 'properties', properties: ['QZ:2'] }, { propertyIds: ['QZ:2'] }],
  [
    {
      itemType: 'google_suggestion',
      poi: corner,
      viewport,
      placeProvider: 'GOOGLE',
      multiPolygon: 'M',
    },
    { geo: { lat: 1, long: 2, distance: 50 }, viewport, placeProvider: 'GOOGLE' },
  ],
  [{ itemType: 'google_suggestion', type: 'REGION', multiPolygon: 'M' }, { multiPolygon: 'M' }],
  [{ itemType: 'google_suggestion', type: 'REGION', multiPolygon: '' }, {}],
])('asks for %j with %j', (location, destination) => {
  const variables = getSearchVariables({
    location: createLocation({ text: 'Somewhere', ...location }),
    dates: { checkIn: '', checkOut: '' },
    guests: [{ adults: 2, children: 2, childrenAge: [4, 9] }],
    mealType: '',
  })
  const { checkIn: from, checkOut: to } = getOneNightStay(0)
  const rooms = [{ adultsCount: 2, childrenAges: [4, 9] }]
  expect(variables).toEqual({ from, to, rooms, propertyIds: [], ...destination })
})
