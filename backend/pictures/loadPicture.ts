import sharp from 'sharp'
import { drawPicture } from './drawPicture'
import { campaignPictures, drawCampaign } from './home/campaign'

interface Picture {
  type: string
  content: string | Buffer
}

/**
 * What is served for a path. Every SVG can be had as WebP too, by that ending: a phone shows many
 * small pictures far more cheaply when it need not draw them.
 */
export async function loadPicture(path: string): Promise<Picture | undefined> {
  if (campaignPictures.includes(path)) {
    return { type: 'image/png', content: await keep(path, () => drawCampaign(path)) }
  }
  const svgPath = path.replace(/^([^?]*)\.webp(?=\?|$)/, '$1.svg')
  const painted = kept.get(path)
  if (painted) return { type: 'image/webp', content: await painted }
  const svg = drawPicture(svgPath)
  if (svg === undefined) return undefined
  if (svgPath === path) return { type: 'image/svg+xml; charset=utf-8', content: svg }
  const toWebp = () => sharp(Buffer.from(svg)).webp({ quality: 88, effort: 2 }).toBuffer()
  return { type: 'image/webp', content: await keep(path, toWebp) }
}

const mostKept = 200
const kept = new Map<string, Promise<Buffer>>()

function keep(path: string, draw: () => Promise<Buffer>): Promise<Buffer> {
  let picture = kept.get(path)
  if (!picture) {
    picture = draw()
    kept.set(path, picture)
    picture.catch(() => kept.delete(path))
    if (kept.size > mostKept) kept.delete(kept.keys().next().value!)
  }
  return picture
}
