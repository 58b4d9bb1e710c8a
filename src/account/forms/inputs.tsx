import { type ComponentProps } from 'react'
import { CustomTextInput } from '#/ui/forms/CustomTextInput'

type Props = ComponentProps<typeof CustomTextInput>

export function TextField(props: Props) {
  return <CustomTextInput withBorder size="small" {...props} />
}

export function EmailField(props: Props) {
  return (
    <TextField
      {...required}
      keyboardType="email-address"
      autoComplete="email"
      textContentType="emailAddress"
      {...props}
    />
  )
}

export function PasswordField({ isNew = false, ...props }: Props & { isNew?: boolean }) {
  return (
    <TextField
      {...required}
      secureTextEntry
      autoComplete={isNew ? 'new-password' : 'current-password'}
      textContentType={isNew ? 'newPassword' : 'password'}
      {...props}
    />
  )
}

interface ConfirmationProps extends Props {
  password: string
  mismatchMessage: string
}

/** The new password once more. It shows a difference while one types, blanks included. */
export function ConfirmationField({ password, mismatchMessage, ...props }: ConfirmationProps) {
  const differs = !!password && !!props.value && password !== props.value
  return (
    <PasswordField
      {...props}
      isNew
      isValid={props.isValid && !differs}
      errorMessage={props.errorMessage || mismatchMessage}
    />
  )
}

const required = { isRequired: true, showAsterisk: false, autoCapitalize: 'none' } as const
