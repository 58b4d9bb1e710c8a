import { prepareScreens } from './screen'

export const loadClubPage = () => import('#/club/presentation/AurelisScreen')
export const loadClubAccommodations = () => import('#/club/landing/AurelisAccommodationsScreen')
export const loadInquiryConfirmation = () =>
  import('#/club/confirmation/AurelisInquiryConfirmationScreen')
export const loadAirportPicker = () =>
  import('#/club/flight/pickers/AurelisFlightDestinationScreen')
export const loadOptionPicker = () => import('#/club/flight/pickers/AurelisOptionPickerScreen')
export const loadFlightInquiryForm = () =>
  import('#/club/flight/inquiry/AurelisFlightInquiryFormScreen')
export const loadFlightInquiryConfirmation = () =>
  import('#/club/confirmation/AurelisFlightInquiryConfirmationScreen')

export async function loadFlightInquiry() {
  const inquiry = await import('#/club/flight/AurelisFlightInquiryScreen')
  prepareScreens([
    loadAirportPicker,
    loadOptionPicker,
    loadFlightInquiryForm,
    loadFlightInquiryConfirmation,
  ])
  return inquiry
}
