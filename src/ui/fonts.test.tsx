/*
 * Writes a translated word in every font type and compares the resulting styles with the text of
 * the build configuration. This ties the names and weights used by the app to those that are
 * packed.
 */
import { render, screen } from '@testing-library/react-native'
import { readFileSync } from 'fs'
import { StyleSheet } from 'react-native'
import { LanguageProvider, useLocalize } from '#/i18n/localization'
import { CustomText } from './CustomText'
import { useFonts, type FontType } from './fonts'

/**
 * The default message matches none of the expected words, so a missing translation cannot pass.
 */
function Samples() {
  const text = useLocalize()({ id: 'app.BottomTabNavigation.more', defaultMessage: 'Not loaded' })
  const fontTypes = Object.keys(useFonts()) as FontType[]
  return fontTypes.map((fontType) => <CustomText key={fontType} fontType={fontType} text={text} />)
}

test.each([
  ['DE_DE', 'Mehr', 'Poppins'],
  ['RU_RU', 'Ещё', 'Mulish'],
  ['BE_BY', 'Ещё', 'Mulish'],
  ['MK_MK', 'Повеќе', 'Mulish'],
])('%s is written in fonts that the build packs for phones', async (language, text, face) => {
  await render(
    <LanguageProvider language={language}>
      <Samples />
    </LanguageProvider>,
  )
  // The path is relative, so the test has to run from the project's root. Line breaks and
  // indentation become single spaces, so that the search below does not depend on how the file is
  // wrapped.
  const build = readFileSync('app.config.ts', 'utf8').replace(/\s+/g, ' ')
  for (const sample of await screen.findAllByText(text)) {
    const { fontFamily, fontWeight } = StyleSheet.flatten(sample.props.style)
    // Lora is accepted for each language, because both sets share it.
    expect(fontFamily).toMatch(new RegExp(`^(${face}|Lora)-`))
    expect(build).toContain(`family: '${fontFamily}', weight: ${fontWeight},`)
  }
})
