import { outlineAt, valueAt } from './vectorDrawing'

const gently = { o: { x: 0.45, y: 0 }, i: { x: 0.55, y: 1 } }

test.each([
  ['before its first keyframe', 0, 20],
  ['slowly at first', 15, 21.6],
  ['halfway', 35, 70],
  ['after its last keyframe', 90, 120],
])('a value that moves, %s', (_, frame, value) => {
  const keyframes = [
    { t: 10, s: [20], ...gently },
    { t: 60, s: [120] },
  ]
  expect(valueAt({ a: 1, k: keyframes }, frame)[0]).toBeCloseTo(value, -0.5)
})

test('an outline is a closed row of curves, whose handles count from their corners', () => {
  const outline = {
    v: [
      [0, 0],
      [10, 0],
    ],
    o: [
      [1, 2],
      [-1, -2],
    ],
    i: [
      [3, -4],
      [-3, 4],
    ],
  } satisfies Record<string, [number, number][]>
  expect(outlineAt({ k: [{ t: 0, s: [outline] }] }, 0).replaceAll('.00', '')).toBe(
    'M0 0C1 2 7 4 10 0 9 -2 3 -4 0 0Z',
  )
})
