import type { IntlShape } from 'react-intl'
import { localize } from '#/i18n/localization'
import { messages } from '../messages'
import { Toast } from './Toast'

export function showDefaultErrorToastMessage(formatter: IntlShape) {
  Toast.showError(
    localize(formatter, messages.defaultErrorTitle),
    localize(formatter, messages.defaultErrorText),
  )
}
