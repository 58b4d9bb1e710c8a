/**
 * Draws every picture and vector animation of the app: `node scripts/draw-pictures.mjs`.
 * With a part of a name it draws only those: `node scripts/draw-pictures.mjs transport`.
 *
 * A new icon is one more line in pictures/icons.mjs.
 */
import { mkdir, readFile, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import sharp from 'sharp'
import { require as requireTypeScript } from 'tsx/cjs/api'
import { loadingAnimation, logoAnimation, logoShare } from './pictures/animations.mjs'
import { clubScenes } from './pictures/club.mjs'
import { colours } from './pictures/colours.mjs'
import { drawFlags } from './pictures/flags.mjs'
import { icons } from './pictures/icons.mjs'
import { logo } from './pictures/logo.mjs'
import { scenes } from './pictures/scenes.mjs'

const project = join(import.meta.dirname, '..')
const wanted = process.argv[2] ?? ''

for (const [name, icon] of Object.entries(icons)) {
  const drawing = icon.svg ?? (await (icon.source ? ownDrawing(icon.source) : phosphorIcon(icon)))
  // The app takes the one that fits the density of the screen.
  await draw(`images/${name}.webp`, drawing, { width: icon.size, colour: icon.colour })
  await draw(`images/${name}@2x.webp`, drawing, { width: icon.size * 2, colour: icon.colour })
  await draw(`images/${name}@3x.webp`, drawing, { width: icon.size * 3, colour: icon.colour })
}

await draw('images/qz_img_placeholder_hotel.webp', await ownDrawing('hotel'), { width: 1200 })
await draw('images/qz_img_placeholder_room.webp', await ownDrawing('room'), { width: 1200 })
for (const [name, scene] of Object.entries(scenes)) {
  await draw(`images/${name}.webp`, scene, { width: 1536 })
}

for (const [name, scene] of Object.entries(clubScenes)) {
  await write(
    `images/${name}.webp`,
    await sharp(Buffer.from(scene)).webp({ quality: 90 }).toBuffer(),
  )
}

const { drawPicture } = requireTypeScript('../backend/pictures/drawPicture.ts', import.meta.url)
for (const [index, subject] of ['network', 'villa', 'hotel'].entries()) {
  const card = sharp(Buffer.from(drawPicture(`club/${subject}.svg?w=1170&h=612`)))
  await write(
    `images/qzm_img_home_aurelis${index + 1}.webp`,
    await card.webp({ quality: 90 }).toBuffer(),
  )
}

await draw(
  'images/background/anonymous_user_background.webp',
  scenes['background/onboarding/slide_1'],
  { width: 1024 },
)

// The band of the scene in which the coins lie.
await draw(
  'images/qz_img_whytravel_2.webp',
  scenes['background/onboarding/slide_2'].replace(/viewBox="[^"]+"/, 'viewBox="0 400 1536 840"'),
  { width: 1536 },
)

const flags = await drawFlags(project)
await write('images/flags.webp', flags.picture)
await write('images/flags.json', JSON.stringify(flags.order))

// The shops want an icon without transparency; Android cuts its own shape out of the adaptive one.
const { greenyBlue, white } = colours
await draw('icon.png', logo(0.62), { width: 1024, colour: white, background: greenyBlue })
await draw('adaptive-icon.png', logo(0.5), { width: 1024, colour: white })
await draw('splash.png', logo(logoShare), { width: 700, colour: white })
await draw('favicon.png', logo(), { width: 192, colour: greenyBlue })

await write('animations/logo.json', JSON.stringify(logoAnimation))
await write('animations/loading.json', JSON.stringify(loadingAnimation))

/** An SVG drawing as a picture of the given width in pixels. */
async function draw(name, svg, { width, colour = colours.textGreyDark, background }) {
  if (!name.includes(wanted)) return
  const [, , drawnWidth, drawnHeight] = svg.match(/viewBox="(\S+) (\S+) (\S+) (\S+)"/).slice(1)
  const height = Math.round((width * drawnHeight) / drawnWidth)
  const sized = svg.replace('<svg ', `<svg width="${width}" height="${height}" `)
  const picture = sharp(Buffer.from(sized.replaceAll('currentColor', colour)))
  if (background) picture.flatten({ background })
  const file = name.endsWith('.png') ? picture.png() : picture.webp({ quality: 86 })
  await write(name, await file.toBuffer())
}

async function write(name, content) {
  if (!name.includes(wanted)) return
  const file = join(project, 'assets', name)
  await mkdir(dirname(file), { recursive: true })
  await writeFile(file, content)
  console.log(name)
}

function ownDrawing(name) {
  return readFile(join(project, 'assets/sources', `${name}.svg`), 'utf8')
}

/** One icon, or four in a square. */
async function phosphorIcon({ phosphor, size, solid }) {
  const names = [phosphor].flat()
  const weight = solid ? 'fill' : weightFor(names.length > 1 ? size / 2 : size)
  const suffix = weight === 'regular' ? '' : `-${weight}`
  const folder = join(project, 'node_modules/@phosphor-icons/core/assets', weight)
  const drawings = await Promise.all(
    names.map((name) => readFile(join(folder, `${name}${suffix}.svg`), 'utf8')),
  )
  if (drawings.length === 1) return drawings[0]
  const placed = drawings.map((drawing, i) =>
    drawing.replace(
      '<svg ',
      `<svg x="${(i % 2) * 280}" y="${Math.floor(i / 2) * 280}" width="256" height="256" `,
    ),
  )
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 536 536">${placed.join('')}</svg>`
}

/** The weight whose lines come closest to a thickness of 1.5 points at this size. */
function weightFor(size) {
  const lines = { thin: 8, light: 12, regular: 16, bold: 24 }
  const distance = (weight) => Math.abs((lines[weight] / 256) * size - 1.5)
  return Object.keys(lines).reduce((best, weight) =>
    distance(weight) < distance(best) ? weight : best,
  )
}
