import { useState } from 'react'
import { LayoutAnimation, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CustomText } from '#/ui/CustomText'
import { FormPage } from '#/ui/frames/FormPage'
import { Colors, Sizes } from '#/ui/theme'
import { RebaticaButton } from '../signOn/RebaticaButton'
import { TermsAndConditions } from '../TermsAndConditions'
import { messages } from './messages'

export default function RegisterCashbackScreen() {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const { referer = 'none' } = useRouteParams<'RegisterCashback'>()
  const [consent, setConsent] = useState<'open' | 'given' | 'missed'>('open')

  const register = () => {
    if (consent === 'given') return navigate('CashbackAuth', { referer })
    LayoutAnimation.easeInEaseOut()
    setConsent('missed')
  }
  const greenText = (
    <CustomText
      key="greenText"
      text={localize(messages.cashbackTextGreen)}
      size="small"
      fontType="semiBold"
    />
  )

  return (
    <FormPage title={localize(messages.cashbackTitle)}>
      <CustomText size="small">{localize(messages.cashbackText, { greenText })}</CustomText>
      <View style={styles.points}>
        {[messages.step1, messages.step2, messages.step3, messages.step4].map((step, index) => (
          <RegisterCashbackPoint key={step.id} number={index + 1} text={localize(step)} />
        ))}
      </View>
      <TermsAndConditions
        termsAccepted={consent === 'given'}
        hasError={consent === 'missed'}
        toggleTerms={() => setConsent(consent === 'given' ? 'open' : 'given')}
      />
      <RebaticaButton text={localize(messages.cashbackTitle)} showLogo onPress={register} />
    </FormPage>
  )
}

function RegisterCashbackPoint({ number, text }: { number: number; text: string }) {
  return (
    <View style={styles.point}>
      <View style={styles.circle}>
        <CustomText text={String(number)} {...pointText} />
      </View>
      <View style={styles.text}>
        <CustomText text={text} {...pointText} />
      </View>
    </View>
  )
}

const pointText = { size: 'small', fontType: 'semiBold', color: Colors.greenQn } as const

const styles = StyleSheet.create({
  points: { gap: Sizes.gutter, marginVertical: Sizes.gutter / 2 },
  point: { flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter * 0.75 },
  circle: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.greenQn,
  },
  text: { flex: 1 },
})
