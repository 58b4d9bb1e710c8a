import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  createPassword: { id: 'LoginForm.createPassword', defaultMessage: 'Create password' },
  newAccount: { id: 'RegistrationForm.newAccount', defaultMessage: 'Voyaro Registration' },
  login: { id: 'RegistrationForm.login', defaultMessage: 'Sign in' },
  registerSubtitle1: {
    id: 'LoginForm.registerSubtitle1',
    defaultMessage: "It seems we don't have an account for",
  },
  registerSubtitle2: { id: 'LoginForm.registerSubtitle2', defaultMessage: 'Create one now' },
  email: { id: 'app.RegisterScreen.email', defaultMessage: 'Email' },
  password: { id: 'app.RegisterScreen.password', defaultMessage: 'Password' },
  confirmPassword: { id: 'app.RegisterScreen.confirmPassword', defaultMessage: 'Confirm Password' },
  createNewAccount: { id: 'LoginForm.createNewAccount', defaultMessage: 'Create account' },
  cashbackRegister: { id: 'LoginForm.cashbackRegister', defaultMessage: 'Register with Rebatica' },
  gotAccount: { id: 'RegistrationForm.gotAccount', defaultMessage: 'Already have an account?' },
  invalidEmail: {
    id: 'app.RegisterScreen.invalidEmail',
    defaultMessage: 'Please enter a valid email address!',
  },
  requiredField: {
    id: 'app.RegisterScreen.requiredField',
    defaultMessage: 'This field is required.',
  },
  passwordsAreDifferent: {
    id: 'RegisterHotelDirectPage.passwordsAreDifferent',
    defaultMessage: 'Passwords do not match.',
  },
  emailAlreadyInUse: {
    id: 'RegistrationForm.emailAlreadyInUse',
    defaultMessage: 'Email address already in use!',
  },

  confirmationTitle: {
    id: 'RegistrationCompleteModal.title',
    defaultMessage: 'We sent you a confirmation E-mail.',
  },
  confirmationText: {
    id: 'RegistrationCompleteModal.text',
    defaultMessage:
      'Confirm your email address to complete your registration. Just just click on the confirmation button in the email we sent you and start planning your first trip with us!',
  },
  startBooking: {
    id: 'RegistrationCompleteModal.app.startBooking',
    defaultMessage: 'Start booking',
  },

  cashbackTitle: {
    id: 'CashbackForm.cashbackRegistrationTitle',
    defaultMessage: 'Register with Rebatica',
  },
  cashbackText: {
    id: 'LoginForm.cashbackRegistrationText',
    defaultMessage:
      'If you already have a Rebatica account, you can use it to login on Voyaro.\n{greenText} Register at Rebatica and join Voyaro in 4 simple steps!',
  },
  cashbackTextGreen: {
    id: 'LoginForm.cashbackRegistrationTextGreen',
    defaultMessage: 'Not a member of Rebatica yet?',
  },
  step1: { id: 'LoginForm.cbRegisterStep1', defaultMessage: 'Click on register with Rebatica' },
  step2: { id: 'LoginForm.cbRegisterStep2', defaultMessage: 'You will be redirected to Rebatica' },
  step3: { id: 'LoginForm.cbRegisterStep3', defaultMessage: 'Fill out your details there' },
  step4: {
    id: 'LoginForm.cbRegisterStep4',
    defaultMessage: 'Go back to Voyaro and login via Rebatica',
  },
} satisfies Record<string, MessageDescriptor>
