import { View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '../CustomText'
import { Colors } from '../theme'
import { useAnnouncement } from '../useAnnouncement'
import { messages } from './messages'

/** What is wrong with a field; without a text of its own, that the field is required. */
export function FormFieldError({ customMessage = '' }: { customMessage?: string }) {
  const localize = useLocalize()
  const text = customMessage || localize(messages.errorRequiredField)
  useAnnouncement(text)
  return (
    <View role="alert">
      <CustomText text={text} color={Colors.red} size="smaller" />
    </View>
  )
}
