import { readdirSync, readFileSync } from 'fs'
import { join } from 'path'
import { createIntl } from 'react-intl'
import { readCatalog, type TranslationCatalog } from './catalogs'
import { availableLanguages, getLanguageCodeFromLanguage } from './languages'

const english = readCatalog('EN_US')

test('every text of the app is in the English catalog', () => {
  const source = join(__dirname, '..')
  const ids = readdirSync(source, { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx?$/.test(file) && !file.includes('.test.'))
    .map((file) => readFileSync(join(source, file), 'utf8'))
    .flatMap((code) => [...code.matchAll(/\bid: '([^']+)',\s+defaultMessage:/g)])
    .map(([, id]) => id)
  expect(ids.length).toBeGreaterThan(50)
  expect(ids.filter((id) => !(id! in english))).toEqual([])
})

describe.each(availableLanguages)('the catalog of %s', (language) => {
  const code = getLanguageCodeFromLanguage(language, true)
  const { formatters } = createIntl({ locale: code })
  const parse = (text: string) => formatters.getMessageFormat(text, code).getAst() as Part[]
  const catalog = readCatalog(language)

  it('holds the ids of the English one, in its order', () => {
    expect(Object.keys(catalog)).toEqual(Object.keys(english))
  })

  it('is written one text a line, each id once', () => {
    const file = readFileSync(join(__dirname, 'catalogs', `${language}.json`), 'utf8')
    expect(file).toBe(JSON.stringify(JSON.parse(file), null, 2) + '\n')
  })

  it('names the arguments of the English texts', () => {
    const argumentsOf = (texts: TranslationCatalog) =>
      mapValues(texts, (text) =>
        [...new Set(partsWithin(parse(text)).map(({ value }) => value))].sort(),
      )
    expect(argumentsOf(catalog)).toEqual(argumentsOf(english))
  })

  it('names only build settings that have a value', () => {
    expect(Object.values(catalog).filter((text) => /%[A-Z_]{2,}%/.test(text))).toEqual([])
  })

  it('keeps a number on one line with its percent sign', () => {
    expect(Object.values(catalog).filter((text) => /[\d}] %(?![A-Z])/.test(text))).toEqual([])
  })

  it('has a word for every count', () => {
    const rules = new Intl.PluralRules(code)
    const formsOfCounts = new Set(Array.from({ length: 200 }, (_, count) => rules.select(count)))
    // `other` may stand for `many`: no language has both for whole numbers.
    formsOfCounts.delete('many')
    // Polish counts people with one form from two on.
    const countsPeople = ({ options }: Part) =>
      language === 'PL_PL' &&
      /gości|dorosł|dzieci|pasażer|os\.|Wybrane|"pokoje"/.test(JSON.stringify(options))
    const missing = mapValues(catalog, (text) =>
      partsWithin(parse(text))
        .filter((part) => part.options?.one && !countsPeople(part))
        .flatMap(({ options }) => [...formsOfCounts].filter((form) => !options?.[form])),
    )
    // A text that is kept in English has the forms of English.
    const isOwn = (id: string) => language === 'EN_US' || catalog[id] !== english[id]
    expect(Object.entries(missing).filter(([id, forms]) => isOwn(id) && forms.length)).toEqual([])
  })
})

/** A piece of a parsed text: literal (type 0), an argument, or one that chooses among options. */
interface Part {
  type: number
  value: string
  options?: Record<string, { value: Part[] }>
}

/** The arguments of a text, also those inside of others. */
function partsWithin(parts: Part[]): Part[] {
  return parts
    .filter(({ type, value }) => type !== 0 && value)
    .flatMap((part) => [
      part,
      ...Object.values(part.options ?? {}).flatMap((option) => partsWithin(option.value)),
    ])
}

function mapValues<T>(texts: TranslationCatalog, change: (text: string) => T): Record<string, T> {
  return Object.fromEntries(Object.entries(texts).map(([id, text]) => [id, change(text)]))
}
