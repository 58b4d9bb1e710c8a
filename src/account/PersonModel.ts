import { type PrimaryAddress } from './PersonalInfoGetQuery'

const titleTexts = { DR: 'Dr', PROF: 'Prof', PROF_DR: 'ProfDr' } as const

/** The academic title of a profile as the forms of bookings and messages send it. */
export function titleEnumToString(title?: PrimaryAddress['title']) {
  return title ? titleTexts[title] : ''
}
