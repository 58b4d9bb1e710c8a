import { readdir, readFile } from 'node:fs/promises'
import { basename, join } from 'node:path'
import sharp from 'sharp'

/** Three pixels for each point on the screen. */
const width = 72
const height = 48
const columns = 16

/** The flags of all countries side by side in one picture, and the order in which they lie there. */
export async function drawFlags(project) {
  const folder = join(project, 'node_modules/country-flag-icons/3x2')
  const countries = (await readdir(folder))
    .map((file) => basename(file, '.svg'))
    .filter((name) => name.length === 2)
    .sort()

  const flags = await Promise.all(
    countries.map(async (country, index) => {
      const svg = await readFile(join(folder, `${country}.svg`), 'utf8')
      const sized = svg.replace(
        '<svg ',
        `<svg width="${width}" height="${height}" preserveAspectRatio="none" `,
      )
      return {
        input: await sharp(Buffer.from(sized)).png().toBuffer(),
        left: width * (index % columns),
        top: height * Math.floor(index / columns),
      }
    }),
  )
  const sheet = sharp({
    create: {
      width: width * columns,
      height: height * Math.ceil(countries.length / columns),
      channels: 4,
      background: '#0000',
    },
  })
  return {
    picture: await sheet.composite(flags).webp({ quality: 86 }).toBuffer(),
    order: { columns, countries },
  }
}
