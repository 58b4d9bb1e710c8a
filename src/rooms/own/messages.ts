export const messages = {
  chooseRoom: { id: 'DetailPage.chooseRoom', defaultMessage: 'Select Room' },
  showDetails: { id: 'DetailPage.showDetails', defaultMessage: 'Show Details' },
  options: { id: 'PricedRoom.options', defaultMessage: 'Options' },
  occupancy: { id: 'PricedRoom.occupancy', defaultMessage: 'Guests' },
  roomPrice: { id: 'PricedRoom.roomPrice', defaultMessage: 'Room Price' },
  childrenAge: { id: 'PricedRateLocale.childrenAge', defaultMessage: 'Age of the Children: {age}' },
  addChild: { id: 'PricedRateLocale.choosChildrenAge', defaultMessage: 'Add Child' },
  room: { id: 'PricedRateLocale.room', defaultMessage: 'Room' },
  persons: {
    id: 'app.GuestsCountIcon.persons',
    defaultMessage: '{count, plural, one {# guest} other {# guests}}',
  },
  roomsCount: { id: 'app.RoomOptionsSelectors.roomsCount', defaultMessage: 'Number of rooms' },
  removeChild: {
    id: 'app.RoomOptionsSelectors.removeChild',
    defaultMessage: 'Remove child aged {age}',
  },
}
