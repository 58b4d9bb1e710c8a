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

/** The logo with the name beside it, on a field of 150 by 100 with a gutter at its start. */
export function logoWithName() {
  const mark = logo().replace('<svg ', '<svg x="14.6" y="33" width="34" height="34" ')
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 150 100">
    ${mark}<path d="${name}" fill="currentColor"/>
  </svg>`
}

/** "Voyaro" in Poppins SemiBold. */
const name =
  'M69.01 41.95 63.12 58H59.21L53.32 41.95H56.77L61.19 54.71L65.58 41.95ZM68.83 51.63Q68.83 49.67 69.7 48.18Q70.56 46.68 72.06 45.87Q73.55 45.05 75.39 45.05Q77.23 45.05 78.72 45.87Q80.22 46.68 81.08 48.18Q81.94 49.67 81.94 51.63Q81.94 53.58 81.06 55.08Q80.17 56.57 78.67 57.39Q77.16 58.21 75.3 58.21Q73.46 58.21 71.99 57.39Q70.51 56.57 69.67 55.08Q68.83 53.58 68.83 51.63ZM78.63 51.63Q78.63 49.81 77.68 48.83Q76.72 47.86 75.34 47.86Q73.96 47.86 73.03 48.83Q72.1 49.81 72.1 51.63Q72.1 53.45 73.01 54.42Q73.92 55.4 75.3 55.4Q76.17 55.4 76.94 54.98Q77.71 54.55 78.17 53.7Q78.63 52.85 78.63 51.63ZM96.35 45.26 88.47 64.03H85.04L87.8 57.68L82.69 45.26H86.3L89.59 54.16L92.93 45.26ZM102.92 45.05Q104.35 45.05 105.42 45.63Q106.48 46.2 107.13 47.08V45.26H110.37V58H107.13V56.14Q106.51 57.03 105.42 57.62Q104.32 58.21 102.9 58.21Q101.29 58.21 99.96 57.38Q98.64 56.55 97.87 55.04Q97.1 53.54 97.1 51.58Q97.1 49.65 97.87 48.16Q98.64 46.66 99.96 45.86Q101.29 45.05 102.92 45.05ZM103.75 47.88Q102.85 47.88 102.09 48.32Q101.33 48.75 100.86 49.59Q100.39 50.43 100.39 51.58Q100.39 52.73 100.86 53.6Q101.33 54.46 102.1 54.92Q102.87 55.38 103.75 55.38Q104.64 55.38 105.43 54.93Q106.21 54.48 106.67 53.64Q107.13 52.8 107.13 51.63Q107.13 50.46 106.67 49.62Q106.21 48.78 105.43 48.33Q104.64 47.88 103.75 47.88ZM120.5 45.07V48.45H119.65Q118.13 48.45 117.36 49.17Q116.59 49.88 116.59 51.65V58H113.37V45.26H116.59V47.24Q117.21 46.22 118.21 45.65Q119.22 45.07 120.5 45.07ZM121.71 51.63Q121.71 49.67 122.57 48.18Q123.44 46.68 124.93 45.87Q126.42 45.05 128.26 45.05Q130.1 45.05 131.6 45.87Q133.09 46.68 133.96 48.18Q134.82 49.67 134.82 51.63Q134.82 53.58 133.93 55.08Q133.05 56.57 131.54 57.39Q130.04 58.21 128.17 58.21Q126.33 58.21 124.86 57.39Q123.39 56.57 122.55 55.08Q121.71 53.58 121.71 51.63ZM131.51 51.63Q131.51 49.81 130.55 48.83Q129.6 47.86 128.22 47.86Q126.84 47.86 125.91 48.83Q124.98 49.81 124.98 51.63Q124.98 53.45 125.88 54.42Q126.79 55.4 128.17 55.4Q129.05 55.4 129.82 54.98Q130.59 54.55 131.05 53.7Q131.51 52.85 131.51 51.63Z'
