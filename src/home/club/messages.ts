/*
 * Holds the texts of the three club cards, each with an id and an English default.
 */
import type { MessageDescriptor } from '#/i18n/localization'

/**
 * Each number belongs to one card, in the order of the row, with a name, a text and a button
 * label. The name of the third card also becomes the text of the search it starts, so changing it
 * changes both places.
 */
export const messages = {
  aurelis1: { id: 'FirstPageAurelis.aurelis1', defaultMessage: 'Aurelis' },
  aurelis1Text: {
    id: 'FirstPageAurelis.aurelis1Text',
    defaultMessage: 'A network for your work and your free time',
  },
  aurelis1Button: { id: 'FirstPageAurelis.aurelis1Button', defaultMessage: 'Find out more' },
  aurelis2: { id: 'FirstPageAurelis.aurelis2', defaultMessage: 'Private Aurelis Villas' },
  aurelis2Text: { id: 'FirstPageAurelis.aurelis2Text', defaultMessage: 'For Aurelis members only' },
  aurelis2Button: { id: 'FirstPageAurelis.aurelis2Button', defaultMessage: 'Start dreaming' },
  aurelis3: { id: 'FirstPageAurelis.aurelis3', defaultMessage: 'Luxury Hotels' },
  aurelis3Text: {
    id: 'FirstPageAurelis.aurelis3Text',
    defaultMessage: 'Handpicked hotels that everybody can afford',
  },
  aurelis3Button: { id: 'FirstPageAurelis.aurelis3Button', defaultMessage: 'Find out more' },
} satisfies Record<string, MessageDescriptor>
