/**
 * Turns numbers into SVG text in two stages. Shape functions such as box, arch and polygon return
 * path data, which path or stroke then wraps into an element; group wraps finished elements. Shape
 * data starts with its own M, so several shapes can be joined with + before they are wrapped.
 * Coordinates go through short, and numeric attributes through write with one decimal more.
 */
type Attributes = Record<string, string | number | undefined>

export type Point = readonly [x: number, y: number]

/** One decimal is finer than a pixel at every size that is served, and keeps the text short. */
export function short(value: number): string {
  return String(Math.round(value * 10) / 10)
}

/**
 * Empty data comes back as an empty string, so a caller can pass a layer in which nothing was
 * drawn and gets no element for it. The same holds for stroke and group.
 */
export function path(data: string, fill: string, attributes?: Attributes): string {
  return data && `<path d="${tight(data)}" fill="${fill}"${write(attributes)}/>`
}

export function stroke(
  data: string,
  color: string,
  width: number,
  attributes?: Attributes,
): string {
  return (
    data &&
    `<path d="${tight(data)}" fill="none" stroke="${color}" stroke-width="${short(width)}"${write(attributes)}/>`
  )
}

export function group(content: string, attributes?: Attributes): string {
  return content && `<g${write(attributes)}>${content}</g>`
}

/** Path data: pieces of the same colour are joined into one path, which draws fast and stays small. */
export function box(x: number, y: number, width: number, height: number): string {
  return `M${short(x)} ${short(y)}h${short(width)}v${short(height)}h${short(-width)}z`
}

export function roundBox(
  x: number,
  y: number,
  width: number,
  height: number,
  radius: number,
): string {
  // The radius is held to half the shorter side, or the straight parts would turn negative. A box
  // of 296 by 8 keeps a radius of 3, but a radius of 6 becomes 4 and its upright sides shrink to
  // nothing.
  const r = Math.min(radius, width / 2, height / 2)
  const corner = (dx: number, dy: number) =>
    `a${short(r)} ${short(r)} 0 0 1 ${short(dx)} ${short(dy)}`
  return (
    `M${short(x + r)} ${short(y)}h${short(width - 2 * r)}${corner(r, r)}` +
    `v${short(height - 2 * r)}${corner(-r, r)}h${short(2 * r - width)}${corner(-r, -r)}` +
    `v${short(2 * r - height)}${corner(r, -r)}z`
  )
}

/** An opening with a round top. */
export function arch(x: number, y: number, width: number, height: number): string {
  // The round top takes half the width from the height, and the sides get the rest: 17 wide and 10
  // high leaves sides of 1.5. The height must be at least half the width.
  const r = width / 2
  return (
    `M${short(x)} ${short(y + height)}v${short(r - height)}` +
    `a${short(r)} ${short(r)} 0 0 1 ${short(width)} 0v${short(height - r)}z`
  )
}

/** One arc that all but closes: half as long as two halves. */
export function circle(x: number, y: number, radius: number): string {
  return ellipse(x, y, radius, radius)
}

export function ellipse(x: number, y: number, rx: number, ry: number): string {
  // SVG leaves out an arc that ends where it starts. This one therefore stops 0.1 to the left of
  // the top, and z closes the rest.
  return `M${short(x)} ${short(y - ry)}a${short(rx)} ${short(ry)} 0 1 1-.1 0z`
}

export function polygon(points: readonly Point[]): string {
  return `M${points.map(([x, y]) => `${short(x)} ${short(y)}`).join('L')}z`
}

export function line(x1: number, y1: number, x2: number, y2: number): string {
  return `M${short(x1)} ${short(y1)}L${short(x2)} ${short(y2)}`
}

/** A smooth curve through the points, open at both ends. */
export function curve(points: readonly Point[]): string {
  // An index outside the list is moved to the nearest end, so the first and last points serve as
  // their own neighbours. An empty list falls back to 0, 0.
  const at = (index: number) => points[Math.max(0, Math.min(points.length - 1, index))] ?? [0, 0]
  let data = `M${short(at(0)[0])} ${short(at(0)[1])}`
  for (let index = 0; index < points.length - 1; index++) {
    // A point's handles run along the line between its two neighbours, a sixth of that distance
    // long, so the curve passes through it without a corner. Neighbours at x = 0 and x = 60 put
    // the handles 10 to either side.
    const [before, from, to, after] = [at(index - 1), at(index), at(index + 1), at(index + 2)]
    data +=
      `C${short(from[0] + (to[0] - before[0]) / 6)} ${short(from[1] + (to[1] - before[1]) / 6)}` +
      ` ${short(to[0] - (after[0] - from[0]) / 6)} ${short(to[1] - (after[1] - from[1]) / 6)}` +
      ` ${short(to[0])} ${short(to[1])}`
  }
  return data
}

/**
 * A minus sign already separates two numbers, and a leading zero can go: 'M10.5 -0.5' becomes
 * 'M10.5-.5'. The word boundary protects the zero in 10.5.
 */
function tight(data: string): string {
  return data.replace(/ -/g, '-').replace(/\b0\./g, '.')
}

function write(attributes: Attributes = {}): string {
  // Undefined values are left out, so callers may list an attribute that does not apply; a zero is
  // still written.
  return Object.entries(attributes)
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => ` ${name}="${typeof value === 'number' ? short2(value) : value}"`)
    .join('')
}

/**
 * Two decimals keep fine values such as an opacity of 0.35 apart, which short would round to 0.4
 * (0.35 becomes .35).
 */
function short2(value: number): string {
  return String(Math.round(value * 100) / 100).replace(/^0\./, '.')
}
