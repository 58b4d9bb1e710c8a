/*
 * Hands an HTTP request to the backend's openPage, with the form's fields if it was a POST, and
 * writes the answer as a page, a PDF or a redirect.
 */
import { type IncomingMessage, type ServerResponse } from 'node:http'
import { text } from 'node:stream/consumers'
import { type Backend } from '../schema'
import { redirectHeader } from './frameScript'

export async function servePage(
  request: IncomingMessage,
  response: ServerResponse,
  backend: Backend,
) {
  const form =
    request.method === 'POST'
      ? Object.fromEntries(new URLSearchParams(await text(request)))
      : undefined
  const answer = backend.openPage(`http://${request.headers.host}${request.url}`, form)

  response.setHeader('Cache-Control', 'no-store')
  if ('html' in answer) {
    response.writeHead(answer.status, { 'Content-Type': 'text/html; charset=utf-8' })
    response.end(answer.html)
  } else if ('pdf' in answer) {
    response.writeHead(200, { 'Content-Type': 'application/pdf' }).end(answer.pdf)
  } else if (request.headers[redirectHeader]) {
    // A fetch would follow a real redirect by itself, so the frame's script gets the address in a
    // header instead.
    response.writeHead(204, { [redirectHeader]: answer.redirect }).end()
  } else {
    // After a 303 the browser opens the target with GET, so reloading it does not send the form
    // again.
    response.writeHead(303, { Location: answer.redirect }).end()
  }
}
