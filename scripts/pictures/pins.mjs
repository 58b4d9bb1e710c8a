/** A pin of the map, with its tip at the lower edge. `sign` is drawn in white around 16, 15. */
const pin = (sign) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 40">
  <ellipse cx="16" cy="38" rx="5" ry="1.8" opacity="0.2"/>
  <path d="M16 38C11 32 2.5 24.5 2.5 15a13.5 13.5 0 0 1 27 0c0 9.5-8.5 17-13.5 23z" fill="currentColor" stroke="#FFF" stroke-width="1.5" stroke-linejoin="round"/>
  <g fill="#FFF">${sign}</g>
</svg>`

/** With a bed. */
export const hotelPin = pin(
  '<path d="M8.5 9.5h1.6v6.3h4.7v-4.6h5.7a3 3 0 0 1 3 3v6.3h-1.6v-2.2H10.1v2.2H8.5z"/><circle cx="12.4" cy="13.2" r="1.7"/>',
)

export const placePin = pin('<circle cx="16" cy="15" r="5"/>')
