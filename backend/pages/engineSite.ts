import { type Html, html } from './html'
import { page } from './page'

export const fendral = { name: 'Fendral', colour: '#24508f', headerId: 'wendro-header' }

/** A page of the booking engine, with the parts of its web site that the app hides on a phone. */
export function enginePage(title: string, content: Html) {
  return page(
    fendral,
    title,
    html`<div class="row note">
        <span class="c-breadcrumb breadcrumbs-availability">Transport › ${title}</span>
        <span class="c-mobile-header" id="j_id_v:header:j_id_4t:btMyProfile">Guest of Voyaro</span>
      </div>
      ${content}
      <p id="wendro-footer" class="note">No real tickets are sold here.</p>`,
  )
}
