/*
 * Sells an offer of an earlier search in steps: the offers, the passengers' form, the sale and the
 * confirmation. The pages keep no state of their own: each step finds the search again by the key
 * in its address, and the offer by its index in that search. Selecting an offer leads through home
 * to checkout, which shows the form on GET and books on POST. A step that cannot go on leads to
 * the leave page with a reason, or has no page at all.
 */
import { arrivalOf, type Ride, timeAtStation } from '../world/bookings/journeys'
import { type Party, type Person } from '../world/bookings/travelParty'
import { dateInWords, dayOfIsoDate } from '../world/days'
import { type EngineSearch, type Offer, sell } from '../world/engine/engine'
import { enginePage } from './engineSite'
import { html } from './html'
import { type Area, field, problem, redirect, type Visit } from './page'

/** Offers, passengers, confirmation. The app reads from these addresses how far the customer is. */
export const bookingEngine: Area = ({ world, path, address, form }) => {
  // This and the leave page come before the search is looked up, because their addresses carry no
  // search key. Only the beginning is compared, as the reference and the language after it are
  // part of the path too.
  if (path.startsWith('qw/booking-confirmation/')) {
    return enginePage('Booked', html`<p>Thank you. Your trip is booked.</p>`)
  }
  if (path === 'leave') return enginePage('No offers', html`<p>Please search again in the app.</p>`)

  const search = world.engineSearches.find(({ key }) => key === address.searchParams.get('search'))
  if (!search) return leave('session_expired')
  if (path === 'flight/offers') {
    return search.offers.length ? offersPage(search) : leave('no_search_result')
  }

  // The index is the one offersPage wrote into the link. Without the parameter Number(null) is 0,
  // the first offer; an index out of range or not a number finds nothing.
  const offer = search.offers[Number(address.searchParams.get('offer'))]
  if (!offer) return undefined
  // The query goes along unchanged, since checkout needs both the search and the offer from it.
  if (path === 'home') return redirect(`/engine/checkout${address.search}`)
  // The form has no action, so it is posted to this same address, with search and offer still in
  // the query.
  if (path === 'checkout') return form ? book(search, offer, form) : passengersPage(search, offer)
  return undefined
}

/** The way back to the web site. A browser's frame can only tell the app of addresses of its own site. */
function leave(reason: string) {
  return redirect(`/engine/leave?to=https://www.voyaro.example/transport&reason=${reason}`)
}

function offersPage(search: EngineSearch) {
  const { adults, childAges } = search.travellers
  const headcount = adults + childAges.length
  return enginePage(
    'Choose your trip',
    html`<p>
        ${headcount} ${headcount === 1 ? 'traveller' : 'travellers'},
        ${search.isBusiness ? 'business' : 'economy'} class
      </p>
      ${search.offers.map(
        (offer, index) =>
          html`<div class="card">
            ${summaryOf(search, offer)}
            <a class="button" href="/engine/home?search=${search.key}&offer=${index}">Select</a>
          </div>`,
      )}`,
  )
}

function passengersPage(search: EngineSearch, offer: Offer, form?: Visit['form']) {
  const { firstName, lastName, gender } = search.user
  // A form that was sent comes back with what was typed. On the first visit only traveller 0 is
  // filled in, from the user; the other fields stay empty.
  const values: Visit['form'] = form ?? {
    firstName0: firstName,
    lastName0: lastName,
    gender0: gender,
  }
  const { adults, childAges } = search.travellers
  // Adults come before children, and the place in this list numbers the fields. With 2 adults and
  // 1 child, the child's first name is firstName2, which is where readParty looks for it.
  const headings = [
    ...Array.from({ length: adults }, (_, index) => `Adult ${index + 1}`),
    ...childAges.map((age, index) => `Child ${index + 1}, aged ${age}`),
  ]
  return enginePage(
    'Who is travelling?',
    html`${problem(form && 'Please enter the full name of every traveller.')}
      <div class="card">${summaryOf(search, offer)}</div>
      <form method="post">
        ${headings.map(
          (heading, index) =>
            html`<h2>${heading}</h2>
              <label>
                Title
                <select name="gender${index}">
                  <option value="FEMALE">Ms</option>
                  <option value="MALE" ${values[`gender${index}`] === 'MALE' && 'selected'}>
                    Mr
                  </option>
                </select>
              </label>
              ${field('First name', `firstName${index}`, { value: values[`firstName${index}`] })}
              ${field('Last name', `lastName${index}`, { value: values[`lastName${index}`] })}`,
        )}
        <button>Book for ${priceOf(search, offer)}</button>
        <button class="quiet" name="choice" value="lose">Book, and let the import fail</button>
      </form>
      <a href="/engine/flight/offers?search=${search.key}">Back to the offers</a>`,
  )
}

function book(search: EngineSearch, offer: Offer, form: Record<string, string>) {
  const party = readParty(search, form)
  if (!party) return passengersPage(search, offer, form)
  // With the choice "lose" nothing is sold, and the confirmation address carries a reference that
  // belongs to no sale.
  const reference = form.choice === 'lose' ? 'UNKNOWN' : sell(search, offer, party).reference
  return redirect(`/engine/qw/booking-confirmation/${reference}&language=en`)
}

/**
 * Gives undefined as soon as one traveller lacks a first or last name, and book then shows the
 * form again.
 */
function readParty({ travellers }: EngineSearch, form: Record<string, string>): Party | undefined {
  // Names are trimmed, so one of spaces alone counts as missing. Any gender but MALE, even an
  // absent one, is read as FEMALE.
  const personAt = (index: number): Person => ({
    firstName: form[`firstName${index}`]?.trim() ?? '',
    lastName: form[`lastName${index}`]?.trim() ?? '',
    gender: form[`gender${index}`] === 'MALE' ? 'MALE' : 'FEMALE',
  })
  const adults = Array.from({ length: travellers.adults }, (_, index) => personAt(index))
  // Children's fields are numbered on from the adults': after 2 adults, the first child is person
  // 2.
  const children = travellers.childAges.map((age, index) => ({
    ...personAt(adults.length + index),
    age,
  }))
  const areNamed = [...adults, ...children].every((one) => one.firstName && one.lastName)
  return areNamed ? { adults, children } : undefined
}

function summaryOf(search: EngineSearch, offer: Offer) {
  return html`${offer.legs.flatMap((leg) => leg.rides).map(rideLines)}
    <div class="row"><span>Total</span><b>${priceOf(search, offer)}</b></div>`
}

function rideLines(ride: Ride) {
  const departure = timeAtStation(ride.departure, ride.from)
  const arrival = timeAtStation(arrivalOf(ride), ride.to)
  // Each time is local to its own station. Characters 11 to 15 of an ISO date and time are the
  // hours and minutes: 2031-05-04T09:30 gives 09:30.
  return html`<div class="row">
      <b>${ride.from.city.name} – ${ride.to.city.name}</b>
      <span>${departure.slice(11, 16)}&nbsp;–&NoBreak;&nbsp;${arrival.slice(11, 16)}</span>
    </div>
    <div class="note">${dateInWords(dayOfIsoDate(departure))} · ${ride.carrier} ${ride.number}</div>
    <p></p>`
}

/**
 * The summary and the button both take their price from here, so they show the same amount.
 */
function priceOf({ pricing }: EngineSearch, { fare }: Offer) {
  return pricing.price(pricing.exchange(fare)).priceDisplay
}
