/*
 * Holds the texts for the inquiry header, the three help steps and the way back, each as an id
 * with an English default.
 */
import { config } from '#/config'

/**
 * `needHelp1Text` has a `{tel}` placeholder that the caller has to fill. The default of
 * `needHelp1TextTel` is read from the config when the module loads, so the phone number is changed
 * there and not here. Each step pairs a title with a text under the same number.
 */
export const messages = {
  formHeader: {
    id: 'AurelisFlightInquiryNeedHelp.formHeader',
    defaultMessage: 'Make a inquiry about your next flight',
  },
  needHelp: { id: 'AurelisFlightInquiryNeedHelp.needHelp', defaultMessage: 'Need help?' },
  needHelp1Title: {
    id: 'AurelisFlightInquiryNeedHelp.element1Title',
    defaultMessage: 'Search for a flight',
  },
  needHelp1Text: {
    id: 'app.AurelisFlightInquiryNeedHelp.element1Text',
    defaultMessage: 'Start your search below or call our team on {tel}',
  },
  needHelp1TextTel: {
    id: 'app.AurelisFlightInquiryNeedHelp.element1TextTel',
    defaultMessage: config.AURELIS_FLIGHT_PHONE,
  },
  needHelp2Title: {
    id: 'AurelisFlightInquiryNeedHelp.element2Title',
    defaultMessage: 'Tailor Your Quotes',
  },
  needHelp2Text: {
    id: 'AurelisFlightInquiryNeedHelp.element2Text',
    defaultMessage: "We'll confirm availability and final price for your preferred option",
  },
  needHelp3Title: { id: 'AurelisFlightInquiryNeedHelp.element3Title', defaultMessage: 'Book' },
  needHelp3Text: {
    id: 'AurelisFlightInquiryNeedHelp.element3Text',
    defaultMessage: 'Confirm online or with our 24/7 team.',
  },
  backButton: {
    id: 'AurelisFlightInquiryNeedHelp.backToDetailPage',
    defaultMessage: 'Back to detail page',
  },
}
