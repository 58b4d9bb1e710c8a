/** The options with a word that begins with the text. Case, accents and punctuation do not matter. */
export function searchOptions<Option extends { label: string }>(options: Option[], text: string) {
  const wanted = ` ${simplify(text)}`
  return options.filter(({ label }) => ` ${simplify(label)}`.includes(wanted))
}

function simplify(text: string) {
  return text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[\s'’().,/-]+/g, ' ')
    .trim()
    .toLowerCase()
}
