/*
 * Plays the payment pages of two providers, which differ only in flow, first path and look. A
 * visit finds its payment in the till by the token in the address, a button changes the state of
 * that payment, and the visitor is then sent back to the app's result page.
 */
import { end, type Payment } from '../world/payments/payment'
import { html } from './html'
import { type Area, page, redirect, type Site } from './page'

/** Stand-ins for the providers on whose pages a payment is approved. */
export const paypalPages = providerPages('PAYPAL', 'approve', {
  name: 'PayPal (test)',
  colour: '#1f3f8f',
})
export const hostedPages = providerPages('INGENICO_HOSTED_CHECKOUT', 'pay', {
  name: 'Ingenico (test)',
  colour: '#3b3f4a',
})

function providerPages(flow: Payment['flow'], firstPath: string, site: Site): Area {
  return ({ world, path, address, form }) => {
    // Comes before the payment is looked up, because the relative link to this page drops the
    // token.
    if (path === 'privacy') {
      return page(
        site,
        'Privacy',
        html`<p>This site is for trying things out, and keeps nothing about you.</p>`,
      )
    }
    const token = address.searchParams.get('token')
    // The flow must match too, so a token of one provider finds nothing on the pages of the other.
    const payment = world.till.payments.find((each) => each.flow === flow && each.secret === token)
    if (path !== firstPath || !payment) return undefined

    // Only an open payment takes a choice; a form sent again later leaves the first outcome as it
    // is.
    if (form && payment.state.kind === 'open') {
      if (form.choice === 'approve') payment.state = { kind: 'authorised' }
      if (form.choice === 'cancel') payment.state = { kind: 'abandoned' }
      if (form.choice === 'fail') end(payment, 'BOOKING_ERROR_PAYMENT_REJECTED')
    }
    // The state is read anew after the choice. An unknown choice leaves the payment open and shows
    // the page again.
    return payment.state.kind === 'open'
      ? approvalPage(site, payment)
      : redirect(wayBackOf(payment))
  }
}

function approvalPage(site: Site, { amount, quote, booking }: Payment) {
  const what = booking.payment.state === 'deposit paid' ? 'Deposit for' : 'Stay at'
  return page(
    site,
    'Pay Voyaro',
    html`<div class="card row">
        <span>${what} ${quote.house.name}</span>
        <strong>${amount.priceDisplay}</strong>
      </div>
      <form method="post">
        <button name="choice" value="approve">Pay now</button>
        <button name="choice" value="cancel" class="quiet">Cancel and return</button>
        <button name="choice" value="fail" class="quiet">Let the payment fail</button>
      </form>
      <p class="note">No real money is moved here. <a href="privacy">Privacy</a></p>`,
  )
}

function wayBackOf({ returnUrl = '', state }: Payment) {
  // One slash at the end is dropped, so that none is doubled. Without a returnUrl the result is a
  // bare path, which openPage resolves against this backend.
  const result = `${returnUrl.replace(/\/$/, '')}/checkout/result`
  return state.kind === 'abandoned' ? `${result}?status=CANCELLED_BY_CONSUMER` : result
}
