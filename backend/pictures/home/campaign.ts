/*
 * Draws the campaign picture as a PNG for a device and a language code, both read from the
 * picture's name. The skyline is built as an SVG, the three lines of text are rendered as images
 * of their own, and sharp lays them over it. Both are measured in points and multiplied by
 * `pixelsPerPoint`, which keeps them in line with each other. The skyline's random numbers have a
 * fixed seed, so a layout has the same sky and sights in each language.
 */
import sharp from 'sharp'
import { campaignDiscountPercent } from '../../world/campaign'
import * as sights from '../cities/sights'
import { Random } from '../random'
import { domeChurch, ferrisWheel, minarets, placed } from '../shared/landmarks'
import { type Light, lights } from '../shared/light'
import { Stage } from '../shared/stage'
import { box, circle, ellipse, group, path, short, stroke } from '../shared/svg'

/** By the codes that the app asks for: "cz" is Czech, and "sk" is shown to those who speak Slovenian. */
const texts: Record<string, [headline: string, promise: string]> = {
  en: ['The world for less', 'on our recommended hotels'],
  de: ['Die Welt für weniger', 'auf unsere empfohlenen Hotels'],
  it: ['Il mondo costa meno', 'sui nostri hotel consigliati'],
  es: ['El mundo por menos', 'en nuestros hoteles recomendados'],
  pt: ['O mundo por menos', 'nos nossos hotéis recomendados'],
  cz: ['Svět za méně', 'na naše doporučené hotely'],
  sk: ['Svet za manj', 'na naše priporočene hotele'],
}

/** In points. The app lays two cards over the lowest 130. */
const layouts = {
  phone: { width: 390, height: 450, headline: 70, shore: 312 },
  tablet: { width: 1180, height: 380, headline: 50, shore: 244 },
}
/**
 * Taken from the phone, but its fields are plain numbers, so the tablet fits as long as it has the
 * same ones.
 */
type Layout = (typeof layouts)['phone']

/**
 * A phone picture of 390 by 450 points becomes 780 by 900 pixels.
 */
const pixelsPerPoint = 2

/**
 * Two devices and seven codes give fourteen names, such as "campaign/phone-en.png". `drawCampaign`
 * takes the names apart again, so a device or code must not contain a slash, dot or hyphen.
 */
export const campaignPictures = Object.keys(layouts).flatMap((device) =>
  Object.keys(texts).map((code) => `campaign/${device}-${code}.png`),
)

/** The PNG for one of `campaignPictures`. */
export async function drawCampaign(picture: string): Promise<Buffer> {
  // "campaign/tablet-de.png" splits into "campaign", "tablet", "de" and "png", of which the middle
  // two are used. The cast checks nothing at run time: the name has to come from
  // `campaignPictures`.
  const [, device, code] = picture.split(/[/.-]/) as [string, keyof typeof layouts, string]
  const layout = layouts[device]
  const [headline, promise] = texts[code]!
  // Four of the languages get a space before the percent sign, set at half size so that the number
  // and its sign stay together to the eye.
  const discount = `−${campaignDiscountPercent}${/de|es|cz|sk/.test(code) ? '<span size="50%"> </span>' : ''}%`
  // The second value is the distance in points below the layout's headline. On the phone the lines
  // start 70, 110 and 180 points from the top.
  const lines = await Promise.all([
    lineOfText(layout, 0, headline, 'SemiBold', 26, '#ffffff'),
    lineOfText(layout, 40, discount, 'Bold', 76, '#ffd27a'),
    lineOfText(layout, 110, promise, 'Regular', 14, '#f3e6cf'),
  ])
  // A palette keeps the file small, and the dithering softens the steps that few colours would
  // leave in the glow.
  return sharp(Buffer.from(goldenSkyline(layout)))
    .composite(lines)
    .png({ palette: true, effort: 3, dither: 0.8 })
    .toBuffer()
}

const fontFolders = { Regular: '400Regular', SemiBold: '600SemiBold', Bold: '700Bold' }

/** Set from the app's own font files: an SVG could only name a font of the machine. */
async function lineOfText(
  layout: Layout,
  below: number,
  text: string,
  weight: keyof typeof fontFolders,
  size: number,
  color: string,
) {
  const folder = fontFolders[weight]
  // The text is read as markup, which is what lets the discount carry a span of its own; a literal
  // "&" or "<" in a text would need escaping. At 72 dpi a point is one pixel, so doubling the dpi
  // sets size 26 at 52 pixels.
  const { data, info } = await sharp({
    text: {
      text: `<span foreground="${color}">${text}</span>`,
      font: `Poppins ${weight} ${size}`,
      fontfile: require.resolve(`@expo-google-fonts/poppins/${folder}/Poppins_${folder}.ttf`),
      dpi: 72 * pixelsPerPoint,
      rgba: true,
    },
  })
    .png()
    .toBuffer({ resolveWithObject: true })
  const left = Math.round((layout.width * pixelsPerPoint - info.width) / 2)
  return { input: data, left, top: (layout.headline + below) * pixelsPerPoint }
}

const floodlight: Light = { ...lights.night, tint: '#f0b25c', haze: '#000000', shadow: '#000000' }

/** The sights of the world in golden light, along a black sea. */
function goldenSkyline({ width, height, shore }: Layout): string {
  // The origin lies in the middle of the shoreline. For the phone the frame runs from -195 to 195
  // across and from -312 down to 138.
  const frame = { left: -width / 2, right: width / 2, top: -shore, bottom: height - shore }
  const stage = new Stage(new Random('campaign'), floodlight, frame)
  const isWide = width > 600
  // The order matters. The black sea covers what hangs below the shore, and then the row is used
  // again by its id, upside down and at 70% height, as its reflection. The dashed stroke is one
  // upright line as wide as the picture, so its dashes become flat ripples. The last layers fade
  // the reflection out and draw the bright shoreline.
  const content =
    path(box(frame.left, frame.top, width, height), '#000000') +
    path(ellipse(0, 0, width * 0.7, 170), stage.outwards('#b8651fb3', '#5a2a1466', '#00000000')) +
    stars(stage) +
    group(isWide ? wideRow(stage) : narrowRow(stage), { id: 'row' }) +
    path(box(frame.left, 0, width, frame.bottom), '#000000') +
    '<use href="#row" transform="scale(1 -.7)" opacity=".4"/>' +
    stroke(`M0 0V${frame.bottom}`, '#000000', width, {
      'stroke-dasharray': '1.5 2',
      opacity: 0.6,
    }) +
    path(box(frame.left, 0, width, frame.bottom), stage.overHeight(0, 70, '#00000000', '#000000')) +
    path(box(frame.left, -0.5, width, 1), stage.across('#ffd27a00', '#ffd27a', '#ffd27a00'))
  return stage.svgOf(content, width * pixelsPerPoint, height * pixelsPerPoint)
}

/**
 * Scales a sight as if it were drawn 200 high: a height of 140 gives a factor of 0.7.
 */
const stand = (stage: Stage, sight: sights.Sight, x: number, height: number) =>
  placed(x, 0, height / 200, sight(stage))

/**
 * Where neighbours overlap, the later one stands in front, so the list does not run strictly from
 * left to right.
 */
function narrowRow(stage: Stage): string {
  return (
    stand(stage, sights.pagoda, -98, 76) +
    stand(stage, sights.ironTower, -150, 140) +
    minarets(stage, 40, 0, 74) +
    stand(stage, sights.arena, -34, 54) +
    stand(stage, sights.basilica, 112, 80) +
    stand(stage, sights.clockTower, 162, 124)
  )
}

/** Low in the middle, where the texts stand above it. */
function wideRow(stage: Stage): string {
  return (
    ferrisWheel(stage, -520, 0, 120) +
    stand(stage, sights.campanile, -436, 140) +
    stand(stage, sights.pagoda, -355, 124) +
    stand(stage, sights.ironTower, -255, 200) +
    stand(stage, sights.arena, -140, 70) +
    stand(stage, sights.temple, -42, 44) +
    domeChurch(stage, 32, 0, 52) +
    minarets(stage, 118, 0, 58) +
    stand(stage, sights.basilica, 216, 116) +
    stand(stage, sights.clockTower, 292, 176) +
    stand(stage, sights.steppedTower, 362, 150) +
    stand(stage, sights.sailHotel, 460, 110) +
    stand(stage, sights.needle, 536, 190)
  )
}

/**
 * The number of tries follows the width, 117 on the phone and 354 on the tablet; those that land
 * among the texts are dropped and not replaced.
 */
function stars(stage: Stage): string {
  const { frame, random } = stage
  let drawing = ''
  for (let count = 0; count < frame.right * 0.6; count++) {
    const [x, y] = [random.between(frame.left, frame.right), random.between(frame.top, -50)]
    // The fourth power keeps most stars near the smallest size: 0.5 gives about 0.48. The
    // four-pointed sparkle needs more than 1.3, which takes a random number above about 0.93.
    const size = 0.4 + random.next() ** 4 * 1.2
    const isAmongTexts = Math.abs(x) < 150 && y > frame.top + 40 && y < frame.top + 205
    if (isAmongTexts) continue
    const sparkle = `M${short(x)} ${short(y - 5)}q.5 4.5 5 5q-4.5 .5-5 5q-.5-4.5-5-5q4.5-.5 5-5z`
    drawing += path(size > 1.3 ? sparkle : circle(x, y, size), '#ffd98f', {
      opacity: random.between(0.3, 0.9),
    })
  }
  return drawing
}
