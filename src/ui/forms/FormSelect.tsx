import { type ReactElement, useRef, useState } from 'react'
import { Keyboard, Platform, Pressable, StyleSheet, View } from 'react-native'
import { CustomText } from '../CustomText'
import { Colors, Sizes } from '../theme'
import { FormFieldFrame, useTextSpace } from './FormFieldFrame'
import { type FormSelectOption, OptionsModal } from './OptionsModal'
import { useFieldCheck } from './useFieldCheck'

interface Props {
  /** The key of the chosen option. */
  value?: string
  items: FormSelectOption[]
  placeholder?: string
  onValueChange: (key: string) => void
  label?: string
  /** What a screen reader says in place of the label, where others on the page have the same one. */
  accessibilityLabel?: string
  isRequired?: boolean
  isValid?: boolean
  errorMessage?: string
  /** Called when the list has gone after a choice. */
  onPickerDismiss?: () => void
  testIDSuffix?: string
  /** What one presses in place of the field. */
  customInputComponent?: ReactElement
}

export function FormSelect({
  value = '',
  items,
  placeholder = '',
  onValueChange,
  label = '',
  accessibilityLabel = label || placeholder,
  isRequired = false,
  isValid = true,
  errorMessage = '',
  onPickerDismiss,
  testIDSuffix = '',
  customInputComponent,
}: Props) {
  // The list is built when it is first opened, and stays to fade out.
  const [isOpen, setIsOpen] = useState<boolean>()
  const hasChosen = useRef(false)
  const chosen = items.find(({ key }) => key === value)?.label ?? ''
  const field = useFieldCheck({ value: chosen, isRequired, isValid, errorMessage })

  const open = () => {
    Keyboard.dismiss()
    setIsOpen(true)
  }
  const select = (key: string) => {
    hasChosen.current = true
    onValueChange(key)
    setIsOpen(false)
  }
  const endChoice = () => {
    if (hasChosen.current) onPickerDismiss?.()
    hasChosen.current = false
  }

  return (
    <View>
      <Pressable
        {...field.accessibility}
        {...browserProps(open)}
        testID={`FormSelect.${testIDSuffix}`}
        // iOS does not say that a combobox can be pressed.
        role={Platform.OS === 'ios' ? 'button' : 'combobox'}
        aria-label={accessibilityLabel}
        aria-expanded={isOpen === true}
        accessibilityValue={{ text: chosen || placeholder }}
        onPress={open}
      >
        {customInputComponent ?? (
          <FormFieldFrame
            label={label}
            showAsterisk={isRequired}
            isLabelResting={chosen === '' && placeholder === ''}
            isValid={isValid}
            withBorder
            showChevron
          >
            <ChosenText label={label} text={chosen} placeholder={placeholder} />
          </FormFieldFrame>
        )}
      </Pressable>
      {field.errorLine}
      {isOpen !== undefined && (
        <OptionsModal
          isVisible={isOpen}
          title={label || placeholder}
          options={items}
          selectedKey={value}
          onSelect={select}
          close={() => setIsOpen(false)}
          onModalHide={endChoice}
        />
      )}
    </View>
  )
}

function ChosenText({
  label,
  text,
  placeholder,
}: Record<'label' | 'text' | 'placeholder', string>) {
  return (
    <View style={[styles.text, useTextSpace(label)]}>
      <CustomText
        text={text || placeholder}
        color={text ? Colors.textGreyDark : Colors.textGreyLight}
        size="small"
        numberOfLines={1}
      />
    </View>
  )
}

/** Opens the list with the keys that open a browser's own select fields; Enter presses anyway. */
function browserProps(open: () => void) {
  return {
    'aria-haspopup': 'dialog',
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== ' ' && event.key !== 'ArrowDown' && event.key !== 'ArrowUp') return
      event.preventDefault()
      open()
    },
  }
}

const styles = StyleSheet.create({
  text: {
    flex: 1,
    justifyContent: 'center',
    paddingLeft: Sizes.gutter,
    paddingRight: 2 * Sizes.gutter,
  },
})
