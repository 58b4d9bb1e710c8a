import { type MessageDescriptor } from '#/i18n/localization'
import { type PrimaryAddress } from './PersonalInfoGetQuery'

type Title = NonNullable<PrimaryAddress['title']>

/** The academic titles, in the order in which they are offered, as forms send and as people read them. */
const academicTitles = {
  DR: { text: 'Dr', label: { id: 'PersonModel.Dr', defaultMessage: 'Dr.' } },
  PROF: { text: 'Prof', label: { id: 'PersonModel.Prof', defaultMessage: 'Prof.' } },
  PROF_DR: { text: 'ProfDr', label: { id: 'PersonModel.ProfDr', defaultMessage: 'Prof.Dr.' } },
} as const satisfies Record<Title, { text: string; label: MessageDescriptor }>

/** The academic title of a profile as the forms of bookings and messages send it. */
export function titleEnumToString(title?: Title | null) {
  return title ? academicTitles[title].text : ''
}
