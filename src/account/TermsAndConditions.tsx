import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { pressedBySpace, wrongIf } from '#/platform/focus'
import { Checkmark } from '#/ui/choices/Checkmark'
import { CustomText } from '#/ui/CustomText'
import { FormFieldError } from '#/ui/forms/FormFieldError'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  termsAccepted?: boolean
  toggleTerms?: () => void
  hasError?: boolean
  errorMessage?: string
  containerStyle?: StyleProp<ViewStyle>
  checkmarkTestIdSuffix?: string
  touchableTestId?: string
  /** Without it there is only the sentence with its links, and nothing to tick. */
  interactive?: boolean
  textType?: 'auth' | 'booking'
  isAurelis?: boolean
}

/** The consent to the terms and the privacy policy, with links to both. */
export function TermsAndConditions({
  termsAccepted = true,
  toggleTerms,
  hasError = false,
  errorMessage,
  containerStyle,
  checkmarkTestIdSuffix,
  touchableTestId,
  interactive = true,
  textType = 'auth',
  isAurelis = false,
}: Props) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const [start, terms, and, privacy, end] = wordings[textType].map((piece) =>
    localize(piece).trim(),
  )
  const ending = end === '.' ? end : ` ${end}`

  const link = (text: string | undefined, contentName: string) => (
    <CustomText
      text={text}
      size="smaller"
      {...(isAurelis ? clubLink : brandLink)}
      onPress={(event) => {
        // The row around it would take a browser's click as well.
        event?.stopPropagation()
        navigate('StaticContentGlobal', { contentName, useAnimatedHeader: false })
      }}
    />
  )

  // The box and the links stand side by side for screen readers and keys; a finger has the whole row.
  return (
    <View style={containerStyle}>
      <Pressable
        testID={touchableTestId}
        accessible={false}
        tabIndex={-1}
        onPress={interactive ? toggleTerms : undefined}
        style={({ pressed }) => [styles.row, interactive && pressed && styles.pressed]}
      >
        {interactive && (
          <Pressable
            {...wrongIf(hasError)}
            role="checkbox"
            aria-checked={termsAccepted}
            aria-label={`${start} ${terms} ${and} ${privacy}${ending}`}
            onPress={toggleTerms}
            {...pressedBySpace(() => toggleTerms?.())}
          >
            <Checkmark
              isSelected={termsAccepted}
              theme={hasError ? 'error' : isAurelis ? 'aurelisLight' : 'dark'}
              testIDSuffix={checkmarkTestIdSuffix}
            />
          </Pressable>
        )}
        <View style={styles.sentence}>
          <CustomText size="smaller">
            {start} {link(terms, 'tos')} {and} {link(privacy, 'dataPrivacy')}
            {ending}
          </CustomText>
        </View>
      </Pressable>
      {hasError && (
        <View style={styles.error}>
          <FormFieldError customMessage={errorMessage || localize(messages.pleaseAcceptTerms)} />
        </View>
      )}
    </View>
  )
}

const wordings = {
  auth: [messages.terms1, messages.terms2, messages.terms3, messages.terms4, messages.terms5],
  booking: [
    messages.bookingTerms1,
    messages.bookingTerms2,
    messages.bookingTerms3,
    messages.bookingTerms4,
    messages.bookingTerms5,
  ],
}

const brandLink = { color: Colors.greenyBlue, fontType: 'semiBold' } as const
const clubLink = { color: Colors.black, textDecorationLine: 'underline' } as const

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: Sizes.gutter * 0.75 },
  pressed: { opacity: 0.5 },
  sentence: { flex: 1 },
  error: { marginTop: Sizes.gutter / 2 },
})
