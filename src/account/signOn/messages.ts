import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  connectedTitle: {
    id: 'app.CashbackConnectedScreen.title',
    defaultMessage: 'You are now connected with cashback',
  },
  connectedSubtitle: {
    id: 'app.CashbackConnectedScreen.subtitle',
    defaultMessage: 'Now you will have access to your cashback and Nivolets and earn more!',
  },
  startBooking: { id: 'app.CashbackConnectedScreen.button', defaultMessage: 'Start booking!' },
  cashbackLogin: { id: 'LoginFormCashback.cashbackLogin', defaultMessage: 'Login with Cashback' },
  cashbackLoginText: {
    id: 'LoginFormCashback.cashbackLoginText',
    defaultMessage:
      'If you already registered your Cashback account on Voyaro, you can sign in directly.',
  },
  aurelisLogin: { id: 'app.LoginAurelisScreen.aurelisLogin', defaultMessage: 'Login with Aurelis' },
  aurelisLoginText: {
    id: 'app.LoginAurelisScreen.aurelisLoginText',
    defaultMessage:
      'Rebatica members may be able to upgrade to aurelis members. Leo in vitae turpis massa sed elementum tempus. Sit amet consectetur adipiscing.',
  },
  notAurelisMemberYet: {
    id: 'app.LoginAurelisScreen.notAurelisMemberYet',
    defaultMessage: 'Not a Aurelis member yet?',
  },
} satisfies Record<string, MessageDescriptor>
