import { getOneNightStay } from '#/display/searchDates'
import { start } from './steps'
import { test } from './walk'

test('who withdraws an inquiry and leaves the app at once has withdrawn it', async ({ phone }) => {
  await start(phone, { hasSecureToken: '1', 'secure token': 'session-of-emil' })
  phone.openLink('/detail?id=QZ:462701')
  await phone.press('Check availability')
  await phone.press(`CalendarDay.${getOneNightStay(2).checkIn}`)
  await phone.press(`CalendarDay.${getOneNightStay(3).checkOut}`)
  await phone.press('Save')
  await phone.press('Inquiry')
  await phone.press('How many guests will arrive?')
  await phone.press('FormSelect.option.4')
  await phone.press('Complete inquiry')
  await phone.press('Go back')

  await phone.press('BOOKINGS')
  await phone.press(/^Your booking inquiry is still pending/)
  await phone.press('Cancel request')
  await phone.press('Yes')
  await phone.leave()
  await phone.hears('CancelBooking')
  phone.hasConnection = false
  await phone.comeBack(60_000)
  await phone.sees('Cancelled inquiry')
})
