import { config } from '#/config'
import { type Language, valueToEnum } from '#/i18n/languages'
import type { MessageDescriptor } from '#/i18n/localization'
import { messages } from './messages'

/** What a banner shows. */
export interface BannerContent {
  imageUrl?: string
  /** The empty text for none. */
  title: string
  title2?: string
  /** The empty text for none; then there is no second one either. */
  subtitle: string
  subtitle2?: string
  asteriskText?: string
}

type Localize = (message: MessageDescriptor) => string

/** The banners that the app brings along. */
export const builtInBanners: ((localize: Localize) => BannerContent)[] = [
  (localize) => ({
    imageUrl: config.TRANSPORT_BANNER_URL,
    title: localize(messages.specialBanner4Title1),
    title2: localize(messages.specialBanner4Title2),
    subtitle: localize(messages.specialBanner4Subtitle1),
  }),
]

/** What a campaign has to say is in its picture, which is there in several languages. */
export function getCampaignBanner(language: string, isTablet: boolean): BannerContent {
  const prefix = isTablet ? config.CAMPAIGN_TABLET_URL_PREFIX : config.CAMPAIGN_PHONE_URL_PREFIX
  const code = pictureCodes[valueToEnum(language)] ?? 'en'
  return { imageUrl: `${prefix}${code}.png`, title: '', subtitle: '' }
}

/** As the image host names its files; those for Czech and Slovenian are no language codes. */
const pictureCodes: Partial<Record<Language, string>> = {
  CS_CZ: 'cz',
  DE_DE: 'de',
  ES_ES: 'es',
  IT_IT: 'it',
  PT_BR: 'pt',
  PT_PT: 'pt',
  SL_SI: 'sk',
}
