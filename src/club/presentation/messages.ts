/*
 * Holds the texts of the club's presentation, each under the id of its translation. The page takes
 * them from top to bottom in this order: motto, vision, mission with its link, then the
 * partnership and the button that leads to the landing page. The one default that is not written
 * out here comes from the configuration.
 */
import { config } from '#/config'

/**
 * The signature's picture stands between the third paragraph and the one numbered 5, which is the
 * text below it; the numbering has no 4.
 */
export const messages = {
  title: { id: 'AurelisPage.textUnderLogo', defaultMessage: 'For work and leisure' },
  visionTitle: { id: 'AurelisPage.title1', defaultMessage: 'Vision' },
  visionText: {
    id: 'AurelisPage.subTitle1',
    defaultMessage:
      'To be the membership club that people with big plans choose first, wherever they are',
  },
  missionTitle: { id: 'AurelisPage.title2', defaultMessage: 'Mission' },
  missionText: {
    id: 'AurelisPage.subTitle2',
    defaultMessage:
      'To help our members get further in their work and in their private life, with fine services and contacts all over the world',
  },
  moreButton: { id: 'AurelisPage.moreAboutAurelis', defaultMessage: 'More about Aurelis' },
  partnershipTitle: { id: 'AurelisPage.voyaroPartnership', defaultMessage: 'Voyaro partnership' },
  partnershipParagraph1: {
    id: 'AurelisPage.firstLine',
    defaultMessage: 'We are proud to be the booking engine for Aurelis.',
  },
  partnershipParagraph2: {
    id: 'AurelisPage.paragraph1',
    defaultMessage:
      'In return we take great care of every property we list, by treating each property as if it’s our own. When you book with us, you’ll enjoy the experience and a friendly, expert service.',
  },
  partnershipParagraph3: {
    id: 'AurelisPage.paragraph2',
    defaultMessage:
      'Soon, we want to extend our portfolio to air and sea. Making it possible for you to book carefully handpicked private yachts and jets.',
  },
  partnershipParagraph5: {
    id: 'AurelisPage.underSignature',
    defaultMessage: config.AURELIS_SIGNATORY,
  },
  bookButton: { id: 'AurelisPage.bookWithVoyaro', defaultMessage: 'Book with Voyaro' },
}
