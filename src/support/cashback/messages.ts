/**
 * Texts of the page about cashback. The numbers in the names tie a cashbackIconTitle to the
 * cashbackIconText below it, and the screen joins the two with the icon of the same number. An id
 * is what a translation is found by, so changing one here without changing the translations would
 * bring back the default wording. The ids of the titles are also React keys on the screen, so they
 * must stay distinct. None of the texts has a placeholder, so they are localized without values.
 */
export const messages = {
  title: { id: 'RebaticaPage.title', defaultMessage: 'Get Cash Back on Top of Hotel Deals' },
  textUnderTitle: {
    id: 'RebaticaPage.textUnderTitle',
    defaultMessage: 'Excepteur sint occaecat cupidatat non proident, sunt in culpa.',
  },
  cashbackIconTitle1: {
    id: 'RebaticaPage.cashbackIconTitle1',
    defaultMessage: 'Suche aus einer großen Auswahl an Hotel Partnern',
  },
  cashbackIconText1: {
    id: 'RebaticaPage.cashbackIconText1',
    defaultMessage: 'Excepteur sint occaecat cupidatat non proident, sunt in culpa.',
  },
  cashbackIconTitle2: {
    id: 'RebaticaPage.cashbackIconTitle2',
    defaultMessage: 'Cashback erhalten',
  },
  cashbackIconText2: {
    id: 'RebaticaPage.cashbackIconText2',
    defaultMessage: 'Excepteur sint occaecat cupidatat non proident, sunt in culpa.',
  },
  cashbackIconTitle3: {
    id: 'RebaticaPage.cashbackIconTitle3',
    defaultMessage: 'Loyalty Programm: Nivolets erhalten',
  },
  cashbackIconText3: {
    id: 'RebaticaPage.cashbackIconText3',
    defaultMessage: 'Excepteur sint occaecat cupidatat non proident, sunt in culpa.',
  },
  cashbackIconTitle4: { id: 'RebaticaPage.cashbackIconTitle4', defaultMessage: 'Quendal erhalten' },
  cashbackIconText4: {
    id: 'RebaticaPage.cashbackIconText4',
    defaultMessage: 'Excepteur sint occaecat cupidatat non proident, sunt in culpa.',
  },
  cashbackIconTitle5: {
    id: 'RebaticaPage.cashbackIconTitle5',
    defaultMessage: 'Cashback ausbezahlen',
  },
  cashbackIconText5: {
    id: 'RebaticaPage.cashbackIconText5',
    defaultMessage: 'Excepteur sint occaecat cupidatat non proident, sunt in culpa.',
  },
  moreInfos: { id: 'RebaticaPage.moreInfos', defaultMessage: 'Mehr Infos' },
}
