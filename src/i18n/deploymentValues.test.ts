import { createIntl } from 'react-intl'
import { withDeploymentValues } from './deploymentValues'

test.each(['Voyaro Ltd', "O'Neil {Travel} <AT> #1", "{'}", '{name}', '$& Co'])(
  'the setting "%s" shows as it was set',
  (COMPANY_NAME) => {
    const text = withDeploymentValues('100% %COMPANY_NAME%, {name}', { COMPANY_NAME })
    const intl = createIntl({ locale: 'en', messages: { text } })
    expect(intl.formatMessage({ id: 'text' }, { name: 'Anna' })).toBe(`100% ${COMPANY_NAME}, Anna`)
  },
)
