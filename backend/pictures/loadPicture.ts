import { existsSync, readdirSync } from 'node:fs'
import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import sharp from 'sharp'

interface Picture {
  type: string
  content: Buffer
}

/**
 * The picture for a path such as `hotels/alpine-lodge-2.webp?w=720&h=480`, cut to the size that is
 * asked for. A number before it, as in `210037/hotels/…`, says whose it is, so that no two hotels have
 * the same address.
 */
export async function loadPicture(path: string): Promise<Picture | undefined> {
  const [, name, format, query] =
    /^(?:\d+\/)?([a-z]+(?:\/[a-z\d-]+)+)\.(webp|png)(\?.*)?$/.exec(path) ?? []
  const file = join(__dirname, `${name}.webp`)
  if (!name || !existsSync(file)) return undefined
  const { width, height } = readSize(query)
  const isAsStored = format === 'webp' && !width && !height
  const make = () =>
    sharp(file)
      .resize(width, height)
      .toFormat(format as 'webp')
      .toBuffer()
  return {
    type: `image/${format}`,
    content: isAsStored
      ? await readFile(file)
      : await keep(`${name}.${format} ${width} ${height}`, make),
  }
}

/** The pictures of these kinds: first the first of each, then the second. `lodge-2` is of the kind `lodge`. */
export function picturesOf(folder: string, kinds: string): readonly string[] {
  const key = `${folder} ${kinds}`
  const pictures = found.get(key) ?? findPictures(folder, kinds)
  found.set(key, pictures)
  return pictures
}

const found = new Map<string, readonly string[]>()

function findPictures(folder: string, kinds: string): string[] {
  const names = readdirSync(join(__dirname, folder)).map((file) => file.replace('.webp', ''))
  const numberOf = (name: string) => Number(/\d+$/.exec(name))
  return kinds
    .split(' ')
    .flatMap((kind) => names.filter((name) => name.replace(/-\d+$/, '') === kind))
    .sort((one, other) => numberOf(one) - numberOf(other))
    .map((name) => `${folder}/${name}`)
}

/** Without a size, a picture comes as it is. */
function readSize(query = '') {
  const wanted = new URLSearchParams(query)
  const side = (name: string) => {
    const pixels = Math.round(Number(wanted.get(name)))
    return pixels > 0 ? Math.min(4000, Math.max(16, pixels)) : undefined
  }
  return { width: side('w'), height: side('h') }
}

const mostKept = 400
const kept = new Map<string, Promise<Buffer>>()

function keep(key: string, make: () => Promise<Buffer>): Promise<Buffer> {
  let picture = kept.get(key)
  if (!picture) {
    picture = make()
    kept.set(key, picture)
    picture.catch(() => kept.delete(key))
    if (kept.size > mostKept) kept.delete(kept.keys().next().value!)
  }
  return picture
}
