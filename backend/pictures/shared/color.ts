/** Colours are written as #rrggbb. */
export function mix(from: string, to: string, share: number): string {
  return combine(from, to, (a, b) => a + (b - a) * share)
}

/** What a surface looks like under coloured light. */
export function multiply(surface: string, light: string): string {
  return combine(surface, light, (a, b) => (a * b) / 255)
}

/**
 * The target is a deep blue, not black, so shadows keep some colour even at a share of 1.
 */
export function darken(color: string, share: number): string {
  return mix(color, '#0e2b3a', share)
}

export function lighten(color: string, share: number): string {
  return mix(color, '#ffffff', share)
}

function combine(
  first: string,
  second: string,
  channel: (first: number, second: number) => number,
): string {
  const a = parseInt(first.slice(1), 16)
  const b = parseInt(second.slice(1), 16)
  let result = 0
  for (const shift of [16, 8, 0]) {
    const value = Math.round(channel((a >> shift) & 255, (b >> shift) & 255))
    // A share outside 0 to 1 can overshoot; without the clamp the surplus bits would spill into
    // the neighbouring channel.
    result |= Math.max(0, Math.min(255, value)) << shift
  }
  // Padding keeps leading zeros: 0x0a0b becomes #000a0b.
  return '#' + result.toString(16).padStart(6, '0')
}
