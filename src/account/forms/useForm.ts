import { useState } from 'react'
import { LayoutAnimation } from 'react-native'
import { type IntlShape, useIntl } from 'react-intl'
import { type DraftName, useDraft } from '#/session/drafts'
import { useLeadToMistake } from '#/ui/forms/FormScrollView'
import { allValid, type Validators, verdictProps, withoutError } from '#/ui/forms/validators'

type Check<Values> = (values: Values, formatter: IntlShape) => Validators<keyof Values & string>

/** The entries of a form and the verdicts on them. Editing an entry clears its own error alone. */
export function useForm<Values extends Record<string, string | boolean>>(
  initialValues: Values,
  validateFormFields: Check<Values>,
  draftName?: DraftName,
) {
  type Field = keyof Values & string
  const intl = useIntl()
  const { values, setValues, isRestored } = useDraft(initialValues, draftName)
  const [validators, setValidators] = useState(() =>
    allValid(Object.keys(initialValues) as Field[]),
  )

  const leadToMistake = useLeadToMistake()

  const set = <Name extends Field>(field: Name, value: Values[Name]) => {
    setValues((former) => ({ ...former, [field]: value }))
    if (validators[field].hasError) LayoutAnimation.easeInEaseOut()
    setValidators((former) => withoutError<Field>(former, field))
  }
  const show = (verdicts: Validators<Field>) => {
    LayoutAnimation.easeInEaseOut()
    setValidators(verdicts)
    leadToMistake()
  }

  return {
    values,
    isRestored,
    validators,
    set,
    /** What the input of a text needs. */
    field: <Name extends Field>(name: Name) => ({
      value: values[name],
      onChangeText: (text: Values[Name]) => set(name, text),
      ...verdictProps(validators[name]),
    }),
    /** Shows what is wrong, and tells whether the form may be sent. */
    check() {
      const verdicts = validateFormFields(values, intl)
      if (verdicts.hasErrors) show(verdicts)
      return !verdicts.hasErrors
    },
    /** For what only the server can find. */
    showError: (field: Field, errorMessage: string) =>
      show({ ...validators, [field]: { hasError: true, errorMessage }, hasErrors: true }),
  }
}
