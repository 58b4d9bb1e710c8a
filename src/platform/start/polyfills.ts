import 'react-native-get-random-values'

// The phone's script engine has only a part of Intl. What it lacks is taken from the packages' forced
// entries: the others first try out what is there and search a list of all languages of the world.
// Plural rules and relative times need the locale identification, so that comes first.

if (!('Locale' in Intl)) {
  require('@formatjs/intl-locale/polyfill-force.js')
}

if (!('PluralRules' in Intl)) {
  require('@formatjs/intl-pluralrules/polyfill-force.js')
  require('@formatjs/intl-pluralrules/locale-data/en.js')
  require('@formatjs/intl-pluralrules/locale-data/de.js')
  require('@formatjs/intl-pluralrules/locale-data/it.js')
  require('@formatjs/intl-pluralrules/locale-data/be.js')
  require('@formatjs/intl-pluralrules/locale-data/cs.js')
  require('@formatjs/intl-pluralrules/locale-data/es.js')
  require('@formatjs/intl-pluralrules/locale-data/fi.js')
  require('@formatjs/intl-pluralrules/locale-data/mk.js')
  require('@formatjs/intl-pluralrules/locale-data/nb.js')
  require('@formatjs/intl-pluralrules/locale-data/pl.js')
  require('@formatjs/intl-pluralrules/locale-data/pt.js')
  require('@formatjs/intl-pluralrules/locale-data/sv.js')
  require('@formatjs/intl-pluralrules/locale-data/sl.js')
  require('@formatjs/intl-pluralrules/locale-data/ru.js')
}

if (!('RelativeTimeFormat' in Intl)) {
  require('@formatjs/intl-relativetimeformat/polyfill-force.js')
  require('@formatjs/intl-relativetimeformat/locale-data/en.js')
  require('@formatjs/intl-relativetimeformat/locale-data/de.js')
  require('@formatjs/intl-relativetimeformat/locale-data/it.js')
  require('@formatjs/intl-relativetimeformat/locale-data/be.js')
  require('@formatjs/intl-relativetimeformat/locale-data/cs.js')
  require('@formatjs/intl-relativetimeformat/locale-data/es.js')
  require('@formatjs/intl-relativetimeformat/locale-data/fi.js')
  require('@formatjs/intl-relativetimeformat/locale-data/mk.js')
  require('@formatjs/intl-relativetimeformat/locale-data/nb.js')
  require('@formatjs/intl-relativetimeformat/locale-data/pl.js')
  require('@formatjs/intl-relativetimeformat/locale-data/pt.js')
  require('@formatjs/intl-relativetimeformat/locale-data/sv.js')
  require('@formatjs/intl-relativetimeformat/locale-data/sl.js')
  require('@formatjs/intl-relativetimeformat/locale-data/ru.js')
}
