import { act, renderHook } from '@testing-library/react-native'
import { type DraftName, forgetDrafts, rescueDrafts, useDraft } from './drafts'

const annasMessage = { form: 'Contact', owner: 'anna@voyaro.example' }
const open = (name?: DraftName) => renderHook(() => useDraft('', name))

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
