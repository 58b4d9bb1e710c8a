/** @jest-environment jsdom */
import { followBackButton } from './backButton.web'

test("the browser's back button closes one screen after the other", async () => {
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
  const pressBack = async () => {
    history.back()
    await new Promise((resolve) => setTimeout(resolve, 50))
  }

  change(() => screens.push('Results'))
  change(() => screens.push('Hotel'))
  await pressBack()
  expect(screens).toEqual(['Home', 'Results'])
  await pressBack()
  expect(screens).toEqual(['Home'])
})
