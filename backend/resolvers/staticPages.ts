import { type Answers } from '../joinAnswers'
import { type Request } from '../request'
import { aboutVoyaro, sustainability } from '../world/staticPages/company'
import { faqUser } from '../world/staticPages/faq'
import { dataPrivacy, dispute, imprint, tos, tou } from '../world/staticPages/legal'

export const staticPageAnswers = {
  staticPage({ input: { name } }: { input: { name: string } }, { pictureAt }: Request) {
    const pages = new Map(
      Object.entries({
        aboutVoyaro: aboutVoyaro(pictureAt),
        sustainability: sustainability(pictureAt),
        tos,
        tou,
        dataPrivacy,
        dispute,
        imprint,
        faqUser,
      }),
    )
    const html = pages.get(name)
    return html && { name, locale: 'en-US', html: html.trim() }
  },
} satisfies Answers
