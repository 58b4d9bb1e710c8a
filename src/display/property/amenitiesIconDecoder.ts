/**
 * The key by which the app finds the picture for an `iconName` of the server: "Haustiere erlaubt" is
 * "haustiere_erlaubt". Answers keep the server's text; whoever looks for a picture calls this.
 */
export function amenitiesIconDecoder(iconName: string | null | undefined): string | undefined {
  return iconName?.toLowerCase().replace(/[äöüßã\s/]/g, (letter) => spelledOut[letter] ?? '_')
}

/** "ã" counts as "ß": the names of the pictures rely on it. */
const spelledOut: Record<string, string> = { ä: 'ae', ö: 'oe', ü: 'ue', ß: 'ss', ã: 'ss' }
