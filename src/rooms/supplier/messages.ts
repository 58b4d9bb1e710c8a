export const messages = {
  showDetails: { id: 'app.HotelDetailsScreen.showRoomDetails', defaultMessage: 'Show details' },
  roomsFiltersText: {
    id: 'DetailPage.roomsFiltersText',
    defaultMessage: 'Only show rooms that offer:',
  },
  priceDealExplanation: {
    id: 'DetailPage.priceDealExplanation',
    defaultMessage: 'If you do not have enough PJ, you can book the standard price.',
  },
  benefitDealExplanation: {
    id: 'DetailPage.benefitDealExplanation',
    defaultMessage: 'If you do not have enough VJ, you can book the standard price.',
  },
  dealsNoCbPj: {
    id: 'DetailPage.dealsNoCbPj',
    defaultMessage:
      'On redemption of Nivolet Deals or Tessarin Deals, no Cashback and no Nivolets pursuant to the General Terms and Conditions for Rebatica Members or Dorvane Members are credited.',
  },
  dealsExplanationHideLink: {
    id: 'DetailPage.dealsExplanationHideLink',
    defaultMessage: "I understand, don't show again",
  },
  noResultsTitle: {
    id: 'DetailPage.noResultsTitle',
    defaultMessage: 'Your search returned no results.',
  },
  noResultsText: {
    id: 'DetailPage.noResultsText',
    defaultMessage: 'Please try again with a different search term.',
  },
  seeAll: { id: 'DetailPage.seeAll', defaultMessage: 'Show All' },
  multipleRooms: { id: 'DetailPage.multipleRooms', defaultMessage: 'Multiple Rooms' },
  preisFur: {
    id: 'DetailPagePropertyZantorRoom.preisFur',
    defaultMessage:
      'Preis für {guests, plural, one {# Gast} other {# Gäste}} und {nights, plural, one {# Nacht} other {# Nächte}}',
  },
  roomNamesModalCloseButton: {
    id: 'app.OfferPriceZantor.roomNamesModalCloseButton',
    defaultMessage: 'Close',
  },
  freeCancellation: { id: 'RefundTypeBadge.freeCancellation', defaultMessage: 'Free cancellation' },
  nonRefundable: { id: 'RefundTypeBadge.nonRefundable', defaultMessage: 'Non-Refundable' },
  partiallyRefundable: {
    id: 'RefundTypeBadge.partiallyRefundable',
    defaultMessage: 'Partially refundable',
  },
}

/** By the codes of the supplier. */
export const mealMessages = {
  AI: { id: 'MealTypes.ai', defaultMessage: 'all inclusive' },
  AIL: { id: 'MealTypes.ail', defaultMessage: 'all inclusive light' },
  AIP: { id: 'MealTypes.aip', defaultMessage: 'all inclusive plus' },
  AIU: { id: 'MealTypes.aiu', defaultMessage: 'all inclusive ultra' },
  BB: { id: 'MealTypes.bb', defaultMessage: 'bed & breakfast' },
  DO: { id: 'MealTypes.do', defaultMessage: 'dinner only' },
  FB: { id: 'MealTypes.fb', defaultMessage: 'full board' },
  FBP: { id: 'MealTypes.fbp', defaultMessage: 'full board plus' },
  HB: { id: 'MealTypes.hb', defaultMessage: 'half board' },
  HBP: { id: 'MealTypes.hbp', defaultMessage: 'half board plus' },
  LO: { id: 'MealTypes.lo', defaultMessage: 'lunch only' },
  RO: { id: 'MealTypes.ro', defaultMessage: 'room only (no meal)' },
  SC: { id: 'MealTypes.sc', defaultMessage: 'self-catering (no meal)' },
}
