/** @jest-environment jsdom */
import { formScript } from './formScript'

/** jsdom tells its listeners even of a form that a script sends: what is said twice counts once. */
const messages = new Set<string>()

beforeAll(() => {
  // jsdom sends no form, and says so each time.
  jest.spyOn(console, 'error').mockImplementation()
  const postMessage = (message: string) => messages.add(message)
  Object.assign(window, { ReactNativeWebView: { postMessage } })
  new Function(formScript('sign '))()
  window.addEventListener('submit', (event) => {
    const form = event.target as HTMLFormElement
    if (form.id === 'unfinished') event.preventDefault()
  })
})

test('a page tells that it has come', () => {
  expect([...messages]).toEqual(['sign '])
})

const press = () => document.querySelector('button')!.click()
const submit = () => document.querySelector('form')!.submit()

test.each([
  ['a button', '', press, true],
  ["the page's script", '', submit, true],
  ['a button, into the same window', 'target="_top"', press, true],
  ['a button, but kept back by a check', 'id="unfinished"', press, false],
  ["the page's script, into a frame", 'target="bank"', submit, false],
])('a form is sent by %s', async (_, attributes, send, isTold) => {
  messages.clear()
  document.body.innerHTML = `<form ${attributes}><button>Book</button></form>`
  send()
  await new Promise((resolve) => setTimeout(resolve))
  expect([...messages]).toEqual(isTold ? ['sign http://localhost/'] : [])
})
