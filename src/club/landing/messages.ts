/**
 * Holds the texts of the landing page and its membership button, each with the id of its
 * translation and a default. The welcome and the offers form one heading: they are joined by a
 * line break, so each has to read as a line of its own. learnMore labels two links that do
 * different things, the upper one scrolling down and the lower one opening the club's address, so
 * its wording has to suit both.
 */
export const messages = {
  welcome: { id: 'AurelisLandingPage.welcome', defaultMessage: 'Welcome,' },
  offers: {
    id: 'AurelisLandingPage.offers',
    defaultMessage: 'Choose between the most exclusive villas or take off in our private jet.',
  },
  learnMore: { id: 'AurelisLandingPage.learnMore', defaultMessage: 'Learn more' },
  topBlockTitle: {
    id: 'app.AurelisAccommodationsScreen.topBlockTitle',
    defaultMessage: 'We have you covered',
  },
  topBlockText: {
    id: 'app.AurelisAccommodationsScreen.topBlockText',
    defaultMessage:
      'Our team of experienced agents, property consultants and administrators are here to do what they do best: connect people and places.  Duis aute irure dolor in reprehenderit in voluptate velit esse cillum dolore eu fugiat nulla pariatur.',
  },
  login: { id: 'app.AurelisAccommodationsScreen.login', defaultMessage: 'Login' },
  notAurelisMemberYet: {
    id: 'app.AurelisAccommodationsScreen.notAurelisMemberYet',
    defaultMessage: 'Not Aurelis member yet?',
  },
  bottomBlockTitle: {
    id: 'app.AurelisAccommodationsScreen.bottomBlockTitle',
    defaultMessage: 'Not a Aurelis member?',
  },
  bottomBlockText: {
    id: 'app.AurelisAccommodationsScreen.bottomBlockText',
    defaultMessage:
      'Mit ausgesuchten Services und Kontakten in aller Welt bringen wir Sie beruflich und privat weiter.',
  },
}
