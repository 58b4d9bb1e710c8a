/**
 * Texts of the careers page, read by the screen itself, its benefits and its map. paragraph2Text
 * and paragraph4Text contain {eMail}, which the screen fills with a text element, so translations
 * must keep that placeholder. The ids of icon1Text to icon4Text double as React keys in the grid
 * of benefits and have to stay distinct. headerImgTitle and paragraph1Header have the same default
 * wording under two ids, so that they can be translated apart. The \n in paragraph3Text is a real
 * line break and starts a new line on the page. offices is handed to the map as its label.
 */
export const messages = {
  headerImgTitle: { id: 'CareersPage.headerImgTitle', defaultMessage: 'Werde Teil unseres Teams' },
  headerImgText: {
    id: 'CareersPage.headerImgText',
    defaultMessage:
      'Voyaro ist ein internationales Buchungsportal für Unterkünfte auf der ganzen Welt.',
  },
  paragraph1Header: {
    id: 'CareersPage.paragraph1Header',
    defaultMessage: 'Werde Teil unseres Teams',
  },
  paragraph1Text: {
    id: 'CareersPage.paragraph1Text',
    defaultMessage:
      'Voyaro brings hotels and transport together in one app. We are part of the Kelmora group, and our people come from many countries.',
  },
  seeOpenPositions: { id: 'CareersPage.seeOpenPositions', defaultMessage: 'See open positions' },
  paragraph2Header: {
    id: 'CareersPage.paragraph2Header',
    defaultMessage: 'Es ist kein Jobangebot für dich dabei?',
  },
  paragraph2Text: {
    id: 'CareersPage.paragraph2Text',
    defaultMessage: 'Sende uns eine Initiativbewerbung an {eMail}.',
  },
  paragraph3Header: {
    id: 'CareersPage.paragraph3Header',
    defaultMessage: 'Wie kannst du dir einen Arbeitstag bei Voyaro vorstellen?',
  },
  paragraph3Text: {
    id: 'CareersPage.paragraph3Text',
    defaultMessage:
      'The day begins with a short round in your team: what is finished, what comes next, who needs a hand. After that there is time to concentrate.\nOur teams are small and make their own decisions, so what you work on today can be in the hands of travellers next week.',
  },
  iconHeader: { id: 'CareersPage.iconHeader', defaultMessage: 'Wir bieten' },
  icon1Text: { id: 'CareersPage.icon1Text', defaultMessage: 'Flexible working Hours' },
  icon2Text: { id: 'CareersPage.icon2Text', defaultMessage: 'Fresh fruit and snacks weekly' },
  icon3Text: { id: 'CareersPage.icon3Text', defaultMessage: 'Fitnessaktivitäten' },
  icon4Text: { id: 'CareersPage.icon4Text', defaultMessage: 'Solvane' },
  iconParagraph: {
    id: 'CareersPage.iconParagraph',
    defaultMessage:
      'Choose the hours that fit your life, help yourself to fruit and snacks, join colleagues for a workout, and keep learning with Solvane.',
  },
  paragraph4Header: {
    id: 'CareersPage.paragraph4Header',
    defaultMessage: 'Du möchstest einfach mal bei uns schnuppern?',
  },
  paragraph4Text: {
    id: 'CareersPage.paragraph4Text',
    defaultMessage:
      'Besuche uns doch für einen Probetag und schaue dir alles genau an! Für weitere Infos, sende bitte ein Email mit deinem Lebenslauf an {eMail}.',
  },
  offices: { id: 'app.CareersScreen.offices', defaultMessage: 'Our offices' },
}
