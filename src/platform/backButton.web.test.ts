/** @jest-environment jsdom */
import { followBackButton, takeBackPress, takeBackPressForDialog } from './backButton.web'

test("the browser's back button goes to a dialog, then to a screen that takes it, then closes screens", async () => {
  const screens = ['Home']
  let onChange = () => {}
  const change = (way: () => void) => {
    way()
    onChange()
  }
  followBackButton({
    canGoBack: () => screens.length > 1,
    goBack: () => change(() => screens.pop()),
    addListener: (_event, listener) => {
      onChange = listener
      return () => {}
    },
  })
  const moved = () =>
    new Promise((resolve) => window.addEventListener('popstate', resolve, { once: true }))
  const pressBack = async () => {
    history.back()
    await moved()
    await moved()
  }

  change(() => screens.push('Results'))
  change(() => screens.push('Hotel'))
  const addEntry = jest.spyOn(history, 'pushState')
  const takers: string[] = []
  const closeDialog = takeBackPressForDialog(() => takers.push('dialog'))
  const letGo = takeBackPress(() => void takers.push('screen'))
  await pressBack()
  closeDialog()
  await pressBack()
  letGo()
  expect(takers).toEqual(['dialog', 'screen'])

  await pressBack()
  expect(screens).toEqual(['Home', 'Results'])
  await pressBack()
  expect(screens).toEqual(['Home'])
  // A browser would skip such entries, and leave the app at the second press in a row.
  expect(addEntry).not.toHaveBeenCalled()
})
