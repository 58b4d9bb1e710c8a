/*
 * Checks that a second tap during the band's movement is ignored and that one after it takes the
 * choice back. `Choice` plays the owner, since the card keeps no selection itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { BonusCard } from './BonusCard'

function Choice() {
  const [isSelected, setIsSelected] = useState(false)
  const bonus = { photos: [], title: 'Welcome drink', teaserDescription: '' }
  return <BonusCard bonus={bonus} isSelectable isSelected={isSelected} onSelect={setIsSelected} />
}

test('a double tap chooses the bonus, and a later one takes it back', async () => {
  jest.useFakeTimers()
  await render(<Choice />)
  const card = screen.getByRole('checkbox', { name: 'Welcome drink' })

  await fireEvent.press(card)
  await fireEvent.press(card)
  expect(card).toBeChecked()

  // `Animated.timing` lasts 500 ms by default, so the movement is over here.
  await act(() => jest.advanceTimersByTime(500))
  await fireEvent.press(card)
  expect(card).not.toBeChecked()
})
