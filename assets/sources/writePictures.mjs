/**
 * Writes the app's pictures from the drawings beside this script: `node assets/sources/writePictures.mjs`.
 * With a part of a name it writes only those: `node assets/sources/writePictures.mjs transport`.
 *
 * A drawing gives its width in points. An icon comes in three sizes, of which the app takes the one that
 * fits the screen; what is wider than 500 points comes in one.
 */
import { readdir, readFile } from 'node:fs/promises'
import { join } from 'node:path'
import sharp from 'sharp'

const wanted = process.argv[2] ?? ''
const files = await readdir(import.meta.dirname, { recursive: true })

for (const file of files.filter((name) => name.endsWith('.svg') && name.includes(wanted))) {
  const name = file.replace('.svg', '')
  const drawing = await readFile(join(import.meta.dirname, file), 'utf8')
  const width = Number(/ width="(\d+)"/.exec(drawing)[1])
  if (!name.startsWith('images/')) await write(`${name}.png`, drawing, width)
  else if (width > 500) await write(`${name}.webp`, drawing, width, 90)
  else {
    await write(`${name}.webp`, drawing, width)
    await write(`${name}@2x.webp`, drawing, width * 2)
    await write(`${name}@3x.webp`, drawing, width * 3)
  }
}

async function write(name, drawing, width, quality = 86) {
  const [, box] = /viewBox="([^"]+)"/.exec(drawing)
  const [, , drawnWidth, drawnHeight] = box.split(' ')
  const height = Math.round((width * drawnHeight) / drawnWidth)
  const sized = drawing.replace(
    / width="\d+"( height="\d+")?/,
    ` width="${width}" height="${height}"`,
  )
  const picture = sharp(Buffer.from(sized))
  // The shops want an icon without an alpha channel.
  if ((await picture.stats()).isOpaque) picture.removeAlpha()
  if (name.endsWith('.webp')) picture.webp({ quality })
  await picture.toFile(join(import.meta.dirname, '..', name))
  console.log(name)
}
