/*
 * Logs a visitor in by e-mail and password, and creates the account first if the e-mail is
 * unknown. Success ends in a redirect to the web site with a newly issued code; any fault shows
 * the form again with a message.
 */
import { createAccount, findAccount, issueCode, loginNeededCode } from '../world/accounts'
import { html } from './html'
import { type Area, field, page, problem, redirect, type Site } from './page'

const rebatica: Site = { name: 'Rebatica', colour: '#2b7a4f' }

/** The cashback programme's own login. It ends at our site, with a code for a session. */
export const signOn: Area = ({ world, path, form }) => {
  if (path !== 'sign-on') return
  if (!form) return signOnPage()

  const { email = '', password = '' } = form
  // Absent fields were set to empty text above, so they end here as well, before an account could
  // be created from them.
  if (!email.includes('@') || !password) return signOnPage(email, 'Fill in both fields.')
  let user = findAccount(world, email)
  if (!user) {
    user = createAccount(world, email, password)
    user.source = 'QN_CASHBACK'
  }
  // A wrong password never replaces the one of an existing account. The form comes back with the
  // e-mail filled in and the password empty.
  if (user.password !== password) return signOnPage(email, 'This password is not right.')
  return redirect(finishWith(issueCode(world, 'sign-on', user)))
}

/**
 * The real ending and the trial links share this, so they differ in nothing but the code.
 */
const finishWith = (code: string) => `/finish-cashback-registration?code=${code}&source=app`

function signOnPage(email?: string, fault?: string) {
  return page(
    rebatica,
    'Continue to Voyaro',
    html`<p>Log in with your Rebatica account. If you have none yet, it is created for you.</p>
      ${problem(fault)}
      <form method="post">
        ${field('E-mail', 'email', { type: 'email', value: email, autocomplete: 'username' })}
        ${field('Password', 'password', { type: 'password', autocomplete: 'current-password' })}
        <button>Continue</button>
      </form>
      <div class="card note">
        This page stands in for the programme's. To try the other endings:
        <ul>
          <li><a href="${finishWith(loginNeededCode)}">the programme wants another login</a></li>
          <li><a href="${finishWith('expired')}">the code has expired</a></li>
          <li><a href="${finishWith('')}">no code comes back</a></li>
        </ul>
      </div>`,
  )
}
