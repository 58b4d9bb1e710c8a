import type { MessageDescriptor } from '#/i18n/localization'
import type { RecommendedAccommodationType } from '../recommendedAccommodation'

export const messages = {
  CITY_HOTEL: { id: 'FirstPageAccommodationTypes.cityhotels', defaultMessage: 'City Hotels' },
  BEACH_RESORT: { id: 'FirstPageAccommodationTypes.beachresorts', defaultMessage: 'Beach Resorts' },
  HOSTEL: { id: 'FirstPageAccommodationTypes.hostels', defaultMessage: 'Hostels' },
  BB: { id: 'FirstPageAccommodationTypes.bedbreakfast', defaultMessage: 'Bed & Breakfast' },
  LUXURY: { id: 'FirstPageAccommodationTypes.luxury', defaultMessage: 'Luxury' },
  VILLA: { id: 'FirstPageAccommodationTypes.villas', defaultMessage: 'Villas' },
  APPARTAMENT: { id: 'FirstPageAccommodationTypes.apartments', defaultMessage: 'Apartments' },
} satisfies Record<RecommendedAccommodationType, MessageDescriptor>
