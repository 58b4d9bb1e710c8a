import { NavigationRouteContext } from '@react-navigation/native'
import { act, renderHook } from '@testing-library/react-native'
import { createElement, type ReactNode } from 'react'
import { type DraftName, forgetDrafts, keepSent, rescueDrafts, useDraft } from './drafts'

const annasMessage = { form: 'Contact', owner: 'anna@voyaro.example' }
const route = 'Contact-1'
const wrapper = ({ children }: { children: ReactNode }) =>
  createElement(NavigationRouteContext, { value: { key: route, name: 'Contact' } }, children)
const open = (name?: DraftName) => renderHook(() => useDraft('', name), { wrapper })

async function typeUntil(end: () => void, name?: DraftName) {
  const { result, unmount } = await open(name)
  await act(() => result.current.setValues('Is there a lift?'))
  end()
  await unmount()
}

async function foundIn(name?: DraftName) {
  const { result, unmount } = await open(name)
  await unmount()
  return result.current.values
}

beforeEach(forgetDrafts)

test('what an ended session cut off comes back once, to the same person in the same form', async () => {
  await typeUntil(rescueDrafts, annasMessage)
  expect(await foundIn({ ...annasMessage, owner: 'ben@voyaro.example' })).toBe('')
  expect(await foundIn({ ...annasMessage, form: 'PersonalInfo' })).toBe('')
  expect(await foundIn(annasMessage)).toBe('Is there a lift?')
  expect(await foundIn(annasMessage)).toBe('')
})

test('a form without a name is never kept', async () => {
  await typeUntil(rescueDrafts)
  expect(await foundIn()).toBe('')
})

test('a form that was left before the session ended is not kept', async () => {
  await typeUntil(() => {}, annasMessage)
  rescueDrafts()
  expect(await foundIn(annasMessage)).toBe('')
})

test('a form in which nothing was typed does not claim to be restored', async () => {
  const { unmount } = await open(annasMessage)
  rescueDrafts()
  await unmount()
  expect((await open(annasMessage)).result.current.isRestored).toBe(false)
})

type End = (isLost: boolean) => void

test.each<[string, (end: End) => void, string]>([
  ['fails', (end) => end(true), 'Is there a lift?'],
  ['is done', (end) => end(false), ''],
  ['is cut off by the end of the session', () => rescueDrafts(), 'Is there a lift?'],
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
  await typeUntil(() => (end = keepSent(route)), annasMessage)
  finish(end)
  expect(await foundIn(annasMessage)).toBe(expected)
})

test('what has failed waits for a form that was opened anew and changed, until that is sent', async () => {
  let end: End = () => {}
  await typeUntil(() => (end = keepSent(route)), annasMessage)
  await typeUntil(() => end(true), annasMessage)
  expect(await foundIn(annasMessage)).toBe('Is there a lift?')

  await typeUntil(() => (end = keepSent(route)), annasMessage)
  await typeUntil(() => {
    end(true)
    keepSent(route)(false)
  }, annasMessage)
  expect(await foundIn(annasMessage)).toBe('')
})
