export const messages = {
  roomDetails: { id: 'DetailCard.roomDetails', defaultMessage: 'Room Details' },
  roomMaxOccupancy: {
    id: 'DetailCard.roomMaxOccupancy',
    defaultMessage: 'Maximum occupancy: {count}',
  },
  roomDescription: { id: 'DetailCard.roomDescription', defaultMessage: 'Room Description' },
  bookNow: { id: 'DetailPagePropertyZantorRoom.bookNow', defaultMessage: 'Book now' },
}
