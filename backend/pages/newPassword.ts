/*
 * Lets the holder of a reset code choose a new password. The code is the whole path after the
 * area's name, and is looked up again on every visit, for the form as well as for its sending.
 */
import { isStrongPassword, userOfCode } from '../world/accounts'
import { html } from './html'
import { type Area, field, page, problem } from './page'
import { voyaro } from './webSite'

/** Where the link of a password reset leads. */
export const newPassword: Area = ({ world, path: code, form }) => {
  const user = userOfCode(world, 'new password', code)
  if (!user) {
    return page(voyaro, 'This link has expired', html`<p>Ask for a new one in the app.</p>`, 410)
  }
  if (form?.password && isStrongPassword(form.password)) {
    user.password = form.password
    // The code is spent only when a password is saved, so after a weak one the same page can be
    // sent again.
    world.oneTimeCodes.delete(code)
    return page(voyaro, 'Your password is changed', html`<p>You can log in with it now.</p>`)
  }
  return page(
    voyaro,
    'Choose a new password',
    html`<p>For ${user.email}: at least 8 characters, with a letter and a digit.</p>
      ${problem(form && 'This password is too weak.')}
      <form method="post">
        ${field('New password', 'password', { type: 'password', autocomplete: 'new-password' })}
        <button>Save</button>
      </form>`,
  )
}
