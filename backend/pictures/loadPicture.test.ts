import sharp from 'sharp'
import { homePictures } from '../prepareHome'
import { loadPicture } from './loadPicture'

test('the home page gets light pictures that are painted already, no two alike', async () => {
  const paths = await homePictures()
  const contents = new Set<string>()
  for (const path of paths) {
    const { type, content } = (await loadPicture(path))!
    const { format, width, height } = await sharp(content).metadata()
    expect([type, format]).toEqual(['image/webp', 'webp'])
    expect(path).toContain(`?w=${width}&h=${height}`)
    expect(content.length).toBeLessThan(80_000)
    contents.add(content.toString('base64'))
  }
  expect(contents.size).toBe(12 + 7 + 16)
}, 30_000)

test.each([
  ['phone', 780, 900],
  ['tablet', 2360, 760],
])(
  'the campaign for a %s speaks seven languages and ends in black',
  async (device, width, height) => {
    const contents = new Set<string>()
    for (const code of ['it', 'pt', 'cz', 'de', 'es', 'sk', 'en']) {
      const { content } = (await loadPicture(`campaign/${device}-${code}.png`))!
      expect(await sharp(content).metadata()).toMatchObject({ format: 'png', width, height })
      const foot = sharp(content).extract({ left: 0, top: height - 40, width, height: 40 })
      expect((await foot.removeAlpha().raw().toBuffer()).some((value) => value > 0)).toBe(false)
      contents.add(content.toString('base64'))
    }
    expect(contents.size).toBe(7)
  },
  60_000,
)

test('a picture is painted once', async () => {
  const path = 'city/rome.webp?w=68&h=68'
  const [first, second] = await Promise.all([loadPicture(path), loadPicture(path)])
  expect(first!.content).toBe(second!.content)
})

test.each([
  'campaign/phone-cs.png',
  'campaign/watch-en.png',
  'campaign/phone-constructor.png',
  'accommodation/castle.webp',
  'city/rome.png',
])('there is no picture at "%s"', async (path) => {
  expect(await loadPicture(path)).toBeUndefined()
})
