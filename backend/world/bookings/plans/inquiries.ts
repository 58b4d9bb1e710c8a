import { type InquiryStatus, type PaymentState } from '../booking'

export interface InquiryPlan {
  day: number
  nights: number
  property: string
  status: InquiryStatus
  askedDaysAgo: number
  payment?: PaymentState
  hasAnswer?: boolean
  cancelledDaysAgo?: number
}

export const inquiryPlans: InquiryPlan[] = [
  { day: 12, nights: 2, property: 'Villa Carnowen', status: 'CONFIRMED', askedDaysAgo: 1 },
  {
    day: 53,
    nights: 6,
    property: 'Merivelle',
    status: 'CONFIRMED',
    askedDaysAgo: 30,
    payment: 'fully paid',
  },
  {
    day: 84,
    nights: 7,
    property: 'Villa Serravento',
    status: 'CONFIRMED',
    askedDaysAgo: 20,
    payment: 'deposit paid',
    hasAnswer: true,
  },
  {
    day: 130,
    nights: 7,
    property: 'Villa Thalissa',
    status: 'WAITING_FOR_HOTEL',
    askedDaysAgo: 0,
  },
  {
    day: 140,
    nights: 7,
    property: 'Villa Carnowen',
    status: 'WAITING_FOR_USER',
    askedDaysAgo: 1,
    hasAnswer: true,
  },
  { day: 150, nights: 5, property: 'Orlenna', status: 'CONFIRMED', askedDaysAgo: 2 },
  { day: 160, nights: 7, property: 'Villa Ondarelle', status: 'REJECTED', askedDaysAgo: 9 },
  {
    day: 170,
    nights: 4,
    property: 'Villa Carnowen',
    status: 'HOTEL_CANCELLED',
    askedDaysAgo: 6,
    hasAnswer: true,
  },

  {
    day: 175,
    nights: 4,
    property: 'Merivelle',
    status: 'USER_CANCELED',
    askedDaysAgo: 8,
    cancelledDaysAgo: 4,
  },
  {
    day: -60,
    nights: 7,
    property: 'Villa Thalissa',
    status: 'CONFIRMED',
    askedDaysAgo: 120,
    payment: 'fully paid',
  },
  {
    day: -110,
    nights: 5,
    property: 'Villa Carnowen',
    status: 'CONFIRMED',
    askedDaysAgo: 180,
    payment: 'deposit paid',
    cancelledDaysAgo: 113,
  },
  { day: -180, nights: 3, property: 'Orlenna', status: 'HOTEL_CANCELLED', askedDaysAgo: 200 },
]
