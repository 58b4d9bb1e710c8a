/**
 * The logo: a gull crossing the sun, its wings the V of Voyaro. It is a disc with the gull cut out,
 * on a field of 100 by 100, so that it works in any one colour.
 */
export const sun = { centre: 50, radius: 46 }

/**
 * The outline of the gull as a closed curve: each point with its handles, the one on the way in and
 * the one on the way out. `lift` raises the wing tips and sinks the body a little.
 */
export function gull(lift = 0) {
  const tip = 27 - lift
  const body = 1 + lift * 0.35
  return [
    { at: [-2, tip], comingFrom: [18, tip + 9], leavingTo: [22, tip - 3] },
    { at: [50, 59 + body], comingFrom: [42, 42 + body], leavingTo: [58, 42 + body] },
    { at: [102, tip], comingFrom: [78, tip - 3], leavingTo: [82, tip + 9] },
    { at: [56, 79 + body], comingFrom: [65, 57 + body], leavingTo: [53, 86 + body] },
    { at: [44, 79 + body], comingFrom: [47, 86 + body], leavingTo: [35, 57 + body] },
  ]
}

export function gullPath(lift) {
  const points = gull(lift)
  const curves = points.map((point, index) => {
    const next = points[(index + 1) % points.length]
    return `C${point.leavingTo} ${next.comingFrom} ${next.at}`
  })
  return `M${points[0].at}${curves.join('')}Z`
}

/** The logo in the middle of an empty square, `share` times as wide as the square. */
export function logo(share = 1) {
  const side = 100 / share
  const edge = (100 - side) / 2
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${edge} ${edge} ${side} ${side}">
    <mask id="gull"><path d="M0 0h100v100H0z" fill="#fff"/><path d="${gullPath()}"/></mask>
    <circle cx="${sun.centre}" cy="${sun.centre}" r="${sun.radius}" fill="currentColor" mask="url(#gull)"/>
  </svg>`
}
