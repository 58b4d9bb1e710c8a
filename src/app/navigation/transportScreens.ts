export const loadTransportDatePicker = () => import('#/transport/dates/TransportDatePickerScreen')
