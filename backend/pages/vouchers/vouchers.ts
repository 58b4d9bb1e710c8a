/*
 * Shows the voucher of a transport booking as a page or as a PDF. Both are made from the same
 * paragraphs, so a line added to these appears in both. The customer's number and the voucher's
 * key must belong together, as the key is sought among that customer's bookings only.
 */
import { type Journey, type Ride, arrivalOf, timeAtStation } from '../../world/bookings/journeys'
import { type Party } from '../../world/bookings/travelParty'
import { enginePage, fendral } from '../engineSite'
import { html } from '../html'
import { type Area } from '../page'
import { writePdf } from './writePdf'

/** The voucher of a journey at `<customer>/<key>`, and below that as `voucher.pdf`. */
export const vouchers: Area = ({ world, path }) => {
  // 17/abc/voucher.pdf gives the customer 17, the key abc and the PDF; 17/abc gives the page.
  const [customerNumber, key, file] = path.split('/')
  const user = world.users.find((each) => String(each.customerNumber) === customerNumber)
  const booking =
    user && key ? world.bookingsOf(user).find((each) => each.voucherKey === key) : undefined
  // Ends the visit both when no booking was found and when it is not a journey, which alone has
  // the legs and the party needed below.
  if (booking?.subject.kind !== 'transport') return undefined

  const title = `Voucher ${booking.number}`
  const paragraphs = paragraphsOf(booking.subject.journey, booking.subject.party)
  if (file === 'voucher.pdf') return { pdf: writePdf(`${fendral.name} ${title}`, paragraphs) }
  return enginePage(
    title,
    html`${paragraphs.map(
        ([heading, ...lines]) =>
          html`<div class="card">
            <b>${heading}</b>${lines.map((line) => html`<div>${line}</div>`)}
          </div>`,
      )}
      <div id="btPrintVoucherOptions">
        <button id="btPrintVoucher" onclick="print()">Print</button>
      </div>`,
  )
}

/** Each is a heading and its lines. */
function paragraphsOf({ legs }: Journey, { adults, children }: Party) {
  return [
    ['Travellers', ...[...adults, ...children].map((one) => `${one.firstName} ${one.lastName}`)],
    ...legs.flatMap((leg) => leg.rides).map(rideInWords),
  ]
}

function rideInWords(ride: Ride) {
  // Cuts the station's local time to the minute: 2031-05-04T09:30:00 becomes 2031-05-04 09:30.
  const stop = (moment: Date, station: Ride['from']) =>
    `${timeAtStation(moment, station).slice(0, 16).replace('T', ' ')}, ${station.name} (${station.code})`
  return [
    `${ride.carrier} ${ride.number}`,
    `Departure: ${stop(ride.departure, ride.from)}`,
    `Arrival: ${stop(arrivalOf(ride), ride.to)}`,
    ...(ride.reference ? [`Reference: ${ride.reference}`] : []),
  ]
}
