import { act, renderHook } from '@testing-library/react-native'
import { createPage } from '../../testing/page'
import { type DraftName, forgetDrafts, keepSent, rescueDrafts, useDraft } from './drafts'

const annasMessage = { form: 'Contact', owner: 'anna@voyaro.example' }
const nothing = { name: 'Anna', question: '' }
const question = 'Is there a lift?'

async function open(name?: DraftName, start = nothing) {
  const { route, wrapper, cover } = createPage('Contact')
  const { result, unmount } = await renderHook(() => useDraft(start, name), { wrapper })
  const type = (question: string) =>
    act(() => result.current.setValues((former) => ({ ...former, question })))
  return { result, unmount, type, cover, route }
}

async function typeUntil(end: (route: string) => void, name?: DraftName) {
  const { type, unmount, route } = await open(name)
  await type(question)
  end(route)
  await unmount()
}

async function closeBelowAnotherPage(name?: DraftName, text = question) {
  const { type, cover, unmount } = await open(name)
  await type(text)
  await cover()
  await unmount()
}

async function foundIn(name?: DraftName) {
  const { result, unmount } = await open(name)
  await unmount()
  return result.current.values.question
}

beforeEach(forgetDrafts)

test.each([
  ['an ended session cut off', () => typeUntil(rescueDrafts, annasMessage)],
  ['closed below another page', () => closeBelowAnotherPage(annasMessage)],
])('what %s comes back once, to the same person in the same form', async (_, close) => {
  await close()
  expect(await foundIn({ ...annasMessage, owner: 'ben@voyaro.example' })).toBe('')
  expect(await foundIn({ form: 'Contact' })).toBe('')
  expect(await foundIn({ ...annasMessage, form: 'PersonalInfo' })).toBe('')
  expect(await foundIn(annasMessage)).toBe(question)
  expect(await foundIn(annasMessage)).toBe('')
})

test('a form without a name is never kept', async () => {
  await typeUntil(rescueDrafts)
  await closeBelowAnotherPage()
  expect(await foundIn()).toBe('')
})

test('a form that was left before the session ended is not kept', async () => {
  await typeUntil(() => {}, annasMessage)
  rescueDrafts()
  expect(await foundIn(annasMessage)).toBe('')
})

test('what a person has typed is not kept once they have logged out, also in a form that closes later', async () => {
  await closeBelowAnotherPage(annasMessage)
  const { type, cover, unmount } = await open(annasMessage)
  await type(question)
  forgetDrafts()
  await cover()
  await unmount()
  expect(await foundIn(annasMessage)).toBe('')
})

test('a form in which nothing was typed, or that was changed back, does not claim to be restored', async () => {
  await closeBelowAnotherPage(annasMessage, '')
  expect((await open(annasMessage)).result.current.isRestored).toBe(false)
})

test('what was not typed follows the profile', async () => {
  await closeBelowAnotherPage(annasMessage)
  const { result } = await open(annasMessage, { ...nothing, name: 'Annie' })
  expect(result.current.values).toEqual({ name: 'Annie', question })
})

type End = (hasFailed: boolean) => void

test.each<[string, (end: End) => void, string]>([
  ['fails', (end) => end(true), question],
  ['is done', (end) => end(false), ''],
  ['is cut off by the end of the session', () => rescueDrafts(), question],
  [
    'is done after the end of the session',
    (end) => {
      rescueDrafts()
      end(false)
    },
    '',
  ],
  [
    'fails after a log-out',
    (end) => {
      forgetDrafts()
      end(true)
    },
    '',
  ],
])('what was sent from a form that has closed, and %s', async (_, finish, expected) => {
  let end: End = () => {}
  await typeUntil((route) => (end = keepSent(route)), annasMessage)
  finish(end)
  expect(await foundIn(annasMessage)).toBe(expected)
})

test.each([
  ['before its order was done', false],
  ['after its order was done', true],
])('a form that closes below another page %s does not come back', async (_, isDoneFirst) => {
  const { type, cover, unmount, route } = await open(annasMessage)
  await type(question)
  const end = keepSent(route)
  await cover()
  if (isDoneFirst) end(false)
  await unmount()
  if (!isDoneFirst) end(false)
  expect(await foundIn(annasMessage)).toBe('')
})

test('what has failed waits for a form that was opened anew and changed, until that is sent', async () => {
  let end: End = () => {}
  const send = (route: string) => (end = keepSent(route))
  await typeUntil(send, annasMessage)
  await typeUntil(() => end(true), annasMessage)
  expect(await foundIn(annasMessage)).toBe(question)

  await typeUntil(send, annasMessage)
  await typeUntil((route) => {
    end(true)
    keepSent(route)(false)
  }, annasMessage)
  expect(await foundIn(annasMessage)).toBe('')
})
