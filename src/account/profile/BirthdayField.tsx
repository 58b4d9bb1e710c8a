import { useState } from 'react'
import { Keyboard, Platform, Pressable, StyleSheet, View } from 'react-native'
import { dayjs, readDay } from '#/i18n/dates'
import { getLanguageCodeFromLanguage, valueToEnum } from '#/i18n/languages'
import { useLocalize } from '#/i18n/localization'
import { DayPicker, isDayPickerADialog } from '#/platform/DayPicker'
import { useUser } from '#/session/userSession'
import { CustomText } from '#/ui/CustomText'
import { useFonts } from '#/ui/fonts'
import { FormFieldFrame, useTextSpace } from '#/ui/forms/FormFieldFrame'
import { CustomModal } from '#/ui/notices/CustomModal'
import { ModalButton } from '#/ui/notices/ModalButton'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  /** As the profile has it, or as "YYYY-MM-DD" once it was chosen here. */
  birthDate?: string
  onChange: (birthDate: string) => void
}

export function BirthdayField({ birthDate, onChange }: Props) {
  const localize = useLocalize()
  const { fontFamily } = useFonts().regular
  const [{ language }] = useUser()
  const [isOpen, setIsOpen] = useState(false)
  const [picked, setPicked] = useState<Date>()
  const label = localize(messages.birthday)
  const birthday = readDay(birthDate ?? '')
  const text = birthday.isValid() ? birthday.format('D MMMM YYYY') : ''
  const today = dayjs().startOf('day')
  const shownFirst = (birthday.isValid() ? birthday : today).toDate()

  const open = () => {
    Keyboard.dismiss()
    setPicked(shownFirst)
    setIsOpen(true)
  }
  const close = () => setIsOpen(false)
  const confirm = (day?: Date) => {
    if (!day) return
    onChange(dayjs(day).format('YYYY-MM-DD'))
    close()
  }

  const picker = {
    day: picked ?? shownFirst,
    earliest: today.subtract(100, 'year').toDate(),
    latest: today.toDate(),
    language: getLanguageCodeFromLanguage(valueToEnum(language), true),
    label,
    fontFamily,
  }
  const confirmText = localize(messages.confirm)
  const cancelText = localize(messages.cancel)

  return (
    <View>
      <Pressable
        // iOS does not say that a combobox can be pressed.
        role={Platform.OS === 'ios' ? 'button' : 'combobox'}
        aria-label={label}
        aria-expanded={isOpen}
        accessibilityValue={{ text }}
        onPress={open}
      >
        <FormFieldFrame label={label} showAsterisk={false} isLabelResting={!text} withBorder>
          <View style={[styles.text, useTextSpace(label)]}>
            <CustomText text={text} size="small" />
          </View>
        </FormFieldFrame>
      </Pressable>
      {isDayPickerADialog ? (
        isOpen && (
          <DayPicker
            {...picker}
            onChange={confirm}
            dialog={{ confirmText, cancelText, onCancel: close }}
          />
        )
      ) : (
        <CustomModal
          isVisible={isOpen}
          onBackdropPress={close}
          content={<DayPicker {...picker} onChange={setPicked} />}
          buttons={[
            <ModalButton
              key="cancel"
              text={cancelText}
              color={Colors.textGreyDark}
              onPress={close}
            />,
            <ModalButton
              key="confirm"
              text={confirmText}
              color={picked ? Colors.greenyBlue : Colors.textGreyLight}
              onPress={() => confirm(picked)}
            />,
          ]}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  text: { flex: 1, justifyContent: 'center', paddingHorizontal: Sizes.gutter },
})
