import { type ElementType, type ReactNode, useEffect, useState } from 'react'
import { Text } from 'react-native'
import { FormattedMessage, IntlProvider, type IntlShape, useIntl } from 'react-intl'
import { loadCyrillicFonts } from '#/platform/fonts'
import { setPageLanguage } from '#/platform/pageLanguage'
import { reportError } from '#/reporting/reportError'
import { loadCatalog, type TranslationCatalog } from './catalogs'
import { IsCyrillic } from './cyrillic'
import {
  getLanguageCodeFromLanguage,
  isWrittenInCyrillic,
  type Language,
  valueToEnum,
} from './languages'

/** A text of the interface: its id in the catalogs, and what is shown where a catalog lacks it. */
export interface MessageDescriptor {
  id: string
  defaultMessage: string
}

type TextValues = Record<string, string | number>
type ElementValues = Record<string, ReactNode>

export function localize(formatter: IntlShape, message: MessageDescriptor): string {
  return formatter.formatMessage(message)
}

export function localizeWithValues(
  formatter: IntlShape,
  message: MessageDescriptor,
  values: TextValues,
): string
/** With an element among the values, the result is a sequence of texts and elements for a `Text`. */
export function localizeWithValues(
  formatter: IntlShape,
  message: MessageDescriptor,
  values: ElementValues,
): ReactNode
export function localizeWithValues(
  formatter: IntlShape,
  message: MessageDescriptor,
  values: ElementValues,
): ReactNode {
  return formatter.formatMessage(message, values)
}

export function formatPrice(
  formatter: IntlShape,
  price: number,
  options: Parameters<IntlShape['formatNumber']>[1],
): string {
  return formatter.formatNumber(price, options)
}

interface Localize {
  (message: MessageDescriptor, values?: TextValues): string
  (message: MessageDescriptor, values: ElementValues): ReactNode
}

/** Gives the function that turns a message into text of the current language. */
export function useLocalize(): Localize {
  return useIntl().formatMessage as Localize
}

interface DefinedMessageProps {
  message: MessageDescriptor
  values?: ElementValues
  /** The element around the text; a plain `Text` when absent. */
  tagName?: ElementType
}

export function DefinedMessage({ message, values, tagName }: DefinedMessageProps) {
  return <FormattedMessage {...message} values={values} tagName={tagName} />
}

/** A browser needs the network for a catalog. */
const tryAgainAfter = 3000

interface LanguageProviderProps {
  /** As the session holds it: a `Language` or a two-letter code. */
  language: string
  children: ReactNode
}

/**
 * Everything below speaks the given language. While its catalog and fonts load, the texts stay in the
 * language shown before; at the start of the app, when there is none, the default texts show.
 */
export function LanguageProvider({ language, children }: LanguageProviderProps) {
  const chosen = valueToEnum(language)
  const [shown, setShown] = useState<{ language: Language; messages?: TranslationCatalog }>({
    language: chosen,
  })

  useEffect(() => {
    let isStillChosen = true
    let nextTry: ReturnType<typeof setTimeout> | undefined
    const load = () =>
      Promise.all([loadCatalog(chosen), isWrittenInCyrillic(chosen) && loadCyrillicFonts()]).then(
        ([messages]) => {
          if (isStillChosen) setShown({ language: chosen, messages })
        },
        (error) => {
          if (!nextTry) reportError(String(error), "LanguageProvider - couldn't load catalog")
          if (isStillChosen) nextTry = setTimeout(load, tryAgainAfter)
        },
      )
    void load()
    return () => {
      isStillChosen = false
      clearTimeout(nextTry)
    }
  }, [chosen])

  const code = getLanguageCodeFromLanguage(shown.language, true)
  useEffect(() => setPageLanguage(code), [code])
  return (
    // With the same code as default locale, a message that the catalog lacks is no error.
    <IntlProvider locale={code} defaultLocale={code} messages={shown.messages} textComponent={Text}>
      <IsCyrillic value={isWrittenInCyrillic(shown.language)}>{children}</IsCyrillic>
    </IntlProvider>
  )
}
