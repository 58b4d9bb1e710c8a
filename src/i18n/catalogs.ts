import { withDeploymentValues } from './deploymentValues'
import { type Language } from './languages'

/** Every text of the interface in one language, by message id, in ICU message syntax. */
export type TranslationCatalog = Record<string, string>

/** Required when the language is first shown: the start of the app has to read no other. */
export function readCatalog(language: Language): TranslationCatalog {
  let catalog = known.get(language)
  if (!catalog) {
    const texts = Object.entries(catalogs[language]())
    catalog = Object.fromEntries(texts.map(([id, text]) => [id, withDeploymentValues(text)]))
    known.set(language, catalog)
  }
  return catalog
}

const known = new Map<Language, TranslationCatalog>()

const catalogs: Record<Language, () => TranslationCatalog> = {
  EN_US: () => require('./catalogs/EN_US.json'),
  DE_DE: () => require('./catalogs/DE_DE.json'),
  IT_IT: () => require('./catalogs/IT_IT.json'),
  BE_BY: () => require('./catalogs/BE_BY.json'),
  CS_CZ: () => require('./catalogs/CS_CZ.json'),
  ES_ES: () => require('./catalogs/ES_ES.json'),
  FI_FI: () => require('./catalogs/FI_FI.json'),
  MK_MK: () => require('./catalogs/MK_MK.json'),
  NO_NO: () => require('./catalogs/NO_NO.json'),
  PL_PL: () => require('./catalogs/PL_PL.json'),
  PT_PT: () => require('./catalogs/PT_PT.json'),
  SV_SE: () => require('./catalogs/SV_SE.json'),
  SL_SI: () => require('./catalogs/SL_SI.json'),
  RU_RU: () => require('./catalogs/RU_RU.json'),
  PT_BR: () => require('./catalogs/PT_BR.json'),
}
