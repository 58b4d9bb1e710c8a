/*
 * Texts of the transport search form, which components pass to localize or to a labelled field by
 * their key here.
 */
import { type MessageDescriptor } from '#/i18n/localization'

/**
 * The ids carry the prefixes of several screens, so a key cannot be turned into its id by rule:
 * travellers belongs to SearchTraveller. The two counts are ICU plurals whose placeholder must be
 * given under the same name: adultsCount 1 reads "1 Adult", while 0 and 2 take the other branch,
 * "0 Adults" and "2 Adults". With satisfies the entries are checked, yet the exact keys stay known
 * to the type checker.
 */
export const messages = {
  oneWay: { id: 'TransportSearchScreen.oneWay', defaultMessage: 'One way' },
  roundTrip: { id: 'TransportSearchScreen.roundTrip', defaultMessage: 'Round trip' },
  multiDestination: {
    id: 'TransportSearchScreen.multiDestination',
    defaultMessage: 'Multi-transport',
  },
  addTransport: { id: 'TransportSearchScreen.addTransport', defaultMessage: 'Add transport' },
  deleteTransport: {
    id: 'TransportSearchScreen.deleteTransport',
    defaultMessage: 'Delete transport',
  },
  origin: { id: 'SearchPanel.origin', defaultMessage: 'Origin' },
  leavingFrom: { id: 'SearchPanel.leavingFrom', defaultMessage: 'Leaving from' },
  destination: { id: 'SearchPanel.destination', defaultMessage: 'Destination' },
  goingTo: { id: 'SearchPanel.goingTo', defaultMessage: 'Going to' },
  departing: { id: 'SearchPanel.departing', defaultMessage: 'Departing' },
  returning: { id: 'SearchPanel.returning', defaultMessage: 'Returning' },
  travellers: { id: 'SearchTraveller.travellers', defaultMessage: 'Travellers' },
  businessClass: { id: 'SearchPanel.businessClass', defaultMessage: 'Business Class' },
  search: { id: 'SearchPanel.search', defaultMessage: 'Search' },
  adultsCount: {
    id: 'SearchFieldTravellers.adultsCount',
    defaultMessage: '{adultsCount, plural, =1 {{adultsCount} Adult} other {{adultsCount} Adults}}',
  },
  childrenCount: {
    id: 'SearchFieldTravellers.childrenCount',
    defaultMessage:
      '{childrenCount, plural, =1 {{childrenCount} Child} other {{childrenCount} Children}}',
  },
} satisfies Record<string, MessageDescriptor>
