/** "Vienna • Austria", or what there is of it. */
export function getLocationText(city?: string | null, country?: string | null): string {
  return [city, country].filter(Boolean).join(' • ')
}
