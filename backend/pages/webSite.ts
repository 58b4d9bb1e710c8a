import { html } from './html'
import { type Area, page, type Site } from './page'

export const voyaro: Site = { name: 'Voyaro', colour: '#005551' }

/** The app looks for it to know whether it is online, and other sites send their visitors back to it. */
export const webSite: Area = () =>
  page(voyaro, 'Voyaro', html`<p>Hotels and journeys, booked in the app.</p>`)

export const notFound = () => page(voyaro, 'Not found', html`<p>There is nothing here.</p>`, 404)
