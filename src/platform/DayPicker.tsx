import DateTimePicker from '@react-native-community/datetimepicker'
import { Platform } from 'react-native'

/** Days are local midnights. */
export interface DayPickerProps {
  day: Date
  earliest: Date
  latest: Date
  /** A code such as "de". Android and browsers speak the device's language. */
  language: string
  label: string
  /** For a browser's field. A phone's picker has the system's font. */
  fontFamily: string
  /** Without a day while what is typed in a browser is none between the two limits. */
  onChange: (day?: Date) => void
  /** For a picker that is a dialog itself. `onChange` is then its confirmation. */
  dialog?: { confirmText: string; cancelText: string; onCancel: () => void }
}

/** Android's picker opens as a dialog as soon as it is drawn; the others need one around them. */
export const isDayPickerADialog = Platform.OS === 'android'

/** The platform's own way to choose a day that lies far back. */
export function DayPicker({
  day,
  earliest,
  latest,
  language,
  label,
  onChange,
  dialog,
}: DayPickerProps) {
  return (
    <DateTimePicker
      testID="DayPicker"
      accessibilityLabel={label}
      mode="date"
      display="spinner"
      themeVariant="light"
      locale={language}
      value={day}
      minimumDate={earliest}
      maximumDate={latest}
      onValueChange={(_, picked) => onChange(picked)}
      onDismiss={dialog?.onCancel}
      {...(dialog && {
        positiveButton: { label: dialog.confirmText },
        negativeButton: { label: dialog.cancelText },
      })}
    />
  )
}
