const codes = ['en', 'de', 'it', 'be', 'cs', 'es', 'fi', 'mk', 'nb', 'pl', 'pt', 'sv', 'sl', 'ru']
const counts = [0, 1, 1.5, 2, 3, 5, 11, 12, 21, 22, 100, 101, 102, 111, 1234]

const { PluralRules, RelativeTimeFormat } = Intl

beforeAll(() => {
  for (const name of ['Locale', 'PluralRules', 'RelativeTimeFormat'] as const) {
    delete (Intl as Partial<typeof Intl>)[name]
  }
  require('./polyfills')
})

test.each(codes)('an engine that knows little of languages learns "%s"', (code) => {
  const pluralForms = (Rules: typeof PluralRules) =>
    counts.map((count) => new Rules(code).select(count))
  const yesterday = (Format: typeof RelativeTimeFormat) =>
    new Format(code, { numeric: 'auto' }).format(-1, 'day')

  expect(Intl.PluralRules).not.toBe(PluralRules)
  expect(pluralForms(Intl.PluralRules)).toEqual(pluralForms(PluralRules))
  expect(Intl.RelativeTimeFormat).not.toBe(RelativeTimeFormat)
  expect(yesterday(Intl.RelativeTimeFormat)).toBe(yesterday(RelativeTimeFormat))
})
