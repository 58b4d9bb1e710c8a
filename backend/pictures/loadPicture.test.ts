/*
 * Checks the loader against the stored pictures: format and size, sharing of resized results, and
 * paths that must give nothing.
 */
import sharp from 'sharp'
import { loadPicture } from './loadPicture'

// A negative width counts as not given and a height of 1 is raised to 16, so the width of 20
// follows from the picture's own ratio.
test.each([
  ['hotels/alpine-lodge-2.webp', 'webp', 1200, 800],
  ['210037/hotels/alpine-lodge-2.webp?w=720&h=480', 'webp', 720, 480],
  ['towns/rome.webp?w=204&h=204&for=header', 'webp', 204, 204],
  ['towns/rome.webp?w=-5&h=1', 'webp', 20, 16],
  ['campaign/phone-cz.png', 'png', 780, 900],
  ['campaign/tablet-en.png', 'png', 2360, 760],
])('"%s" is a picture in the size that is asked for', async (path, format, width, height) => {
  const { type, content } = (await loadPicture(path))!
  expect(type).toBe(`image/${format}`)
  expect(await sharp(content).metadata()).toMatchObject({ format, width, height })
})

// `toBe` compares identity: both calls must get the very same buffer, though their leading numbers
// differ.
test('a picture is resized once, whoever shows it', async () => {
  const size = '?w=68&h=68'
  const [first, second] = await Promise.all([
    loadPicture(`1/towns/rome.webp${size}`),
    loadPicture(`2/towns/rome.webp${size}`),
  ])
  expect(first!.content).toBe(second!.content)
})

test.each([
  '',
  'towns/',
  'towns/atlantis.webp',
  'towns/rome.svg',
  'towns/../towns/rome.webp',
  '../pictures/towns/rome.webp',
  'loadPicture.ts',
])('there is no picture at "%s"', async (path) => {
  expect(await loadPicture(path)).toBeUndefined()
})
