import { type World } from '../world/world'
import { frameScript } from './frameScript'
import { Html, html } from './html'
import { pageStyle } from './pageStyle'

/** Somebody opens a page of an area, or sends a form to it. */
export interface Visit {
  world: World
  /** What follows the area's name, without a slash at its start. */
  path: string
  address: URL
  /** The fields of a form that was sent with POST. */
  form?: Record<string, string>
}

export type PageAnswer = { status: number; html: string } | { redirect: string } | { pdf: Buffer }

/** Answers nothing where it has no page. */
export type Area = (visit: Visit) => PageAnswer | undefined

export interface Site {
  name: string
  /** Of the bar at the top, the buttons and the links. White text must be readable on it. */
  colour: string
  /** By which the app's script finds the bar. */
  headerId?: string
}

export function page(site: Site, title: string, content: Html, status = 200): PageAnswer {
  const document = html`<!doctype html>
    <html lang="en" style="--colour: ${site.colour}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title} · ${site.name}</title>
        ${new Html(`<style>${pageStyle}</style><script>${frameScript}</script>`)}
      </head>
      <body>
        <header ${site.headerId && html`id="${site.headerId}"`}>${site.name}</header>
        <main>
          <h1>${title}</h1>
          ${content}
        </main>
      </body>
    </html>`
  return { status, html: document.markup }
}

/** Sends the visitor on, to a whole address or to a path of this backend. */
export function redirect(address: string): PageAnswer {
  return { redirect: address }
}

interface Field {
  type?: string
  value?: string
  autocomplete?: string
}

/** A required input of a form, with its label. */
export function field(label: string, name: string, options: Field = {}) {
  const { type = 'text', value, autocomplete = 'off' } = options
  return html`<label>
    ${label}
    <input name="${name}" type="${type}" value="${value}" autocomplete="${autocomplete}" required />
  </label>`
}

/** What is wrong with a form that was sent, if anything. */
export function problem(text: string | undefined) {
  return text !== undefined && html`<p class="problem" role="alert">${text}</p>`
}
