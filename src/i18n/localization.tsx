import { createContext, type ElementType, type ReactNode, useContext, useEffect } from 'react'
import { Text } from 'react-native'
import { FormattedMessage, IntlProvider, type IntlShape, useIntl } from 'react-intl'
import { setPageLanguage } from '#/platform/pageLanguage'
import { readCatalog } from './catalogs'
import { getLanguageCodeFromLanguage, isWrittenInCyrillic, valueToEnum } from './languages'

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

const IsCyrillic = createContext(false)

/** Whether the language that is shown is written in Cyrillic. */
export function useIsCyrillic() {
  return useContext(IsCyrillic)
}

interface LanguageProviderProps {
  /** As the session holds it: a `Language` or a two-letter code. */
  language: string
  children: ReactNode
}

/** Everything below speaks the given language. */
export function LanguageProvider({ language, children }: LanguageProviderProps) {
  const shown = valueToEnum(language)
  const code = getLanguageCodeFromLanguage(shown, true)
  useEffect(() => setPageLanguage(code), [code])
  return (
    // With the same code as default locale, a message that the catalog lacks is no error.
    <IntlProvider
      locale={code}
      defaultLocale={code}
      messages={readCatalog(shown)}
      textComponent={Text}
    >
      <IsCyrillic value={isWrittenInCyrillic(shown)}>{children}</IsCyrillic>
    </IntlProvider>
  )
}
