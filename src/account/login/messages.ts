import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  sessionEnded: {
    id: 'app.TokenInvalidation.message',
    defaultMessage: 'Your session has ended. Please log in again.',
  },
  loginOrCreateAccount: {
    id: 'LoginForm.loginOrCreateAccount',
    defaultMessage: 'Login or create an account',
  },
  email: { id: 'app.LoginScreen.email', defaultMessage: 'Email' },
  continueWithEmail: { id: 'LoginForm.continueWithEmail', defaultMessage: 'Continue with email' },
  orContinueWith: { id: 'LoginForm.orContinueWith', defaultMessage: 'or continue with' },
  requiredField: { id: 'app.LoginScreen.requiredField', defaultMessage: 'This field is required.' },
  invalidEmail: {
    id: 'app.LoginScreen.invalidEmail',
    defaultMessage: 'Please enter a valid email address!',
  },
  signIn: { id: 'LoginForm.signIn', defaultMessage: 'Sign in' },
  signInToBookings: {
    id: 'app.LoginScreen.signInToBookings',
    defaultMessage: 'Sign in to see your bookings',
  },
  enterPassword: { id: 'LoginForm.enterPassword', defaultMessage: 'Enter your password' },
  loginSubtitle: {
    id: 'LoginForm.loginSubtitle',
    defaultMessage: 'Please enter your Voyaro password for ',
  },
  password: { id: 'app.LoginScreen.password', defaultMessage: 'Password' },
  forgotPassword: { id: 'LoginForm.forgotPassword', defaultMessage: 'Forgot your password?' },
  cashbackLogin: { id: 'LoginForm.cashbackLogin', defaultMessage: 'Login with Cashback' },
  noAccountYet: { id: 'LoginForm.noAccountYet', defaultMessage: 'No Voyaro account yet?' },
  register: { id: 'LoginForm.register', defaultMessage: 'Register' },
  wrongCredentials: { id: 'LoginForm.wrongCredentials', defaultMessage: 'Wrong Credentials!' },
  confirmationTitle: { id: 'app.LoginConfirmation.title', defaultMessage: 'Success!' },
  confirmationText: {
    id: 'app.LoginConfirmation.text',
    defaultMessage: 'Now you will have access to the best hotels and more!',
  },
} satisfies Record<string, MessageDescriptor>
