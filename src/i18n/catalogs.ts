import { withDeploymentValues } from './deploymentValues'
import { type Language } from './languages'

/** Every text of the interface in one language, by message id, in ICU message syntax. */
export type TranslationCatalog = Record<string, string>

/** Fetches a catalog when it is first asked for; from then on it is at hand. */
export async function loadCatalog(language: Language): Promise<TranslationCatalog> {
  let catalog = loaded.get(language)
  if (!catalog) {
    const texts = Object.entries((await catalogs[language]()).default)
    catalog = Object.fromEntries(texts.map(([id, text]) => [id, withDeploymentValues(text)]))
    loaded.set(language, catalog)
  }
  return catalog
}

const loaded = new Map<Language, TranslationCatalog>()

const catalogs: Record<Language, () => Promise<{ default: TranslationCatalog }>> = {
  EN_US: () => import('./catalogs/EN_US.json'),
  DE_DE: () => import('./catalogs/DE_DE.json'),
  IT_IT: () => import('./catalogs/IT_IT.json'),
  BE_BY: () => import('./catalogs/BE_BY.json'),
  CS_CZ: () => import('./catalogs/CS_CZ.json'),
  ES_ES: () => import('./catalogs/ES_ES.json'),
  FI_FI: () => import('./catalogs/FI_FI.json'),
  MK_MK: () => import('./catalogs/MK_MK.json'),
  NO_NO: () => import('./catalogs/NO_NO.json'),
  PL_PL: () => import('./catalogs/PL_PL.json'),
  PT_PT: () => import('./catalogs/PT_PT.json'),
  SV_SE: () => import('./catalogs/SV_SE.json'),
  SL_SI: () => import('./catalogs/SL_SI.json'),
  RU_RU: () => import('./catalogs/RU_RU.json'),
  PT_BR: () => import('./catalogs/PT_BR.json'),
}
