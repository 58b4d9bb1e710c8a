import { useId } from 'react'
import { useIntl } from 'react-intl'
import { StyleSheet, View } from 'react-native'
import { type Dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { Image } from '#/platform/Image'
import { useCheckoutFormSetters, useCheckoutFormValue } from '#/rooms/form/checkout'
import { CustomText } from '#/ui/CustomText'
import { CustomTextInput } from '#/ui/forms/CustomTextInput'
import { FormSelect } from '#/ui/forms/FormSelect'
import { Sizes } from '#/ui/theme'
import { CheckoutCard } from '../CheckoutCard'
import { messages } from './messages'

interface Props {
  fromDate: Dayjs
  checkInTime?: string | null
  /** An inquiry has its own words, and no time of arrival yet. */
  isInquiry?: boolean
}

/** What the guest tells the property: a request, and when they will arrive. */
export function CheckoutAskQuestion({ fromDate, checkInTime, isInquiry = false }: Props) {
  const localize = useLocalize()
  const titleId = useId()
  const question = useCheckoutFormValue((fields) => fields.question)
  const { setQuestion } = useCheckoutFormSetters()
  const title = localize(isInquiry ? messages.questionInquiry : messages.question)
  const description = isInquiry
    ? [messages.questionDescriptionInquiry]
    : [messages.questionDescription1, messages.questionDescription2, messages.questionDescription3]

  return (
    <CheckoutCard title={title} titleId={titleId}>
      <View>
        {description.map((message) => (
          <CustomText key={message.id} text={localize(message)} size="small" />
        ))}
      </View>
      <CustomTextInput
        aria-label={title}
        labelId={titleId}
        value={question}
        onChangeText={setQuestion}
        placeholder={isInquiry ? localize(messages.questionPlaceholderInquiry) : ''}
        size="small"
        multiline
        withBorder
      />
      {!isInquiry && <Arrival fromDate={fromDate} checkInTime={checkInTime} />}
    </CheckoutCard>
  )
}

const timeOptions = Array.from({ length: 24 }, (_, hour) => {
  const time = `${String(hour).padStart(2, '0')}:00`
  return { key: time, label: time }
})

function Arrival({ fromDate, checkInTime }: Props) {
  const localize = useLocalize()
  const { locale } = useIntl()
  const arrivalTime = useCheckoutFormValue((fields) => fields.arrivalTime)
  const { setArrivalTime } = useCheckoutFormSetters()
  const fromTime = checkInTime
    ? `${localize(messages.from)} ${checkInTime} ${localize(messages.hour)}, `
    : ''
  const day = fromDate.locale(locale).format('D. MMMM YYYY')

  return (
    <>
      <CustomText text={localize(messages.arrivalTime)} fontType="semiBold" size="small" />
      <View style={styles.facts}>
        <Fact
          icon={require('../../../assets/images/reception.webp')}
          text={localize(messages.reception)}
        />
        <Fact
          icon={require('../../../assets/images/earlycheckin.webp')}
          text={localize(messages.earlyCheckin)}
        />
        <Fact
          icon={require('../../../assets/images/arrivaltime.webp')}
          text={`${localize(messages.arrival)} ${fromTime}${day}`}
        />
      </View>
      <View style={styles.select}>
        <FormSelect
          label={localize(messages.timeOfCheckin)}
          placeholder={localize(messages.select)}
          items={timeOptions}
          value={arrivalTime}
          onValueChange={setArrivalTime}
        />
      </View>
    </>
  )
}

function Fact({ icon, text }: { icon: number; text: string }) {
  return (
    <View style={styles.fact}>
      <Image source={icon} style={styles.icon} accessibilityLabel="" />
      <View style={styles.factText}>
        <CustomText text={text} size="small" />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  facts: { gap: Sizes.gutter / 4 },
  fact: { flexDirection: 'row', gap: Sizes.gutter / 2 },
  icon: { width: 16, height: 16, marginTop: 2 },
  factText: { flex: 1 },
  select: { width: '50%', minWidth: 220 },
})
