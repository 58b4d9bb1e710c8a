import { type MessageDescriptor } from '#/i18n/localization'

export const messages = {
  title: { id: 'PasswordForgotForm.resetPasswordTitle', defaultMessage: 'Reset Password' },
  text: {
    id: 'PasswordForgotForm.resetPasswordText',
    defaultMessage:
      'Enter your account email address and we will send you a link with instructions to reset your password.',
  },
  email: { id: 'app.ResetPasswordScreen.email', defaultMessage: 'Email' },
  linkForReset: {
    id: 'PasswordForgotForm.linkForReset',
    defaultMessage: 'Send Password Reset Email',
  },
  invalidEmail: {
    id: 'app.ResetPasswordScreen.invalidEmail',
    defaultMessage: 'Please enter a valid email address!',
  },
  requiredField: {
    id: 'app.ResetPasswordScreen.requiredField',
    defaultMessage: 'This field is required.',
  },
  unknownEmail: {
    id: 'PasswordForgotForm.unknownEmail',
    defaultMessage: 'No account found with that email address!',
  },
  checkYourInbox: { id: 'PasswordForgotForm.checkYourInbox', defaultMessage: 'Check your inbox' },
  sentToEmail: {
    id: 'PasswordForgotForm.sentToEmail',
    defaultMessage:
      'We just sent a link to {email}. Please follow the instructions to reset your password.',
  },
  backToLogin: { id: 'PasswordForgotForm.backToLogin', defaultMessage: 'Login' },
} satisfies Record<string, MessageDescriptor>
