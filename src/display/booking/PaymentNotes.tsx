import type { ReactElement } from 'react'
import type { Dayjs } from '#/i18n/dates'
import { useLocalize } from '#/i18n/localization'
import { InfoBox, InfoText } from '#/ui/InfoBox'
import { parseNbsp } from '#/ui/parseNbsp'
import { getClubPayByDate } from './clubPayByDate'
import { messages } from './messages'

interface Props {
  /** In which currency the booking is charged. */
  clearingHint?: string
  /** For a booking of the premium club, which has rules of its own. */
  clubRules?: { arrival: Dayjs; hasDeposit: boolean }
  /** The caller's own notes. */
  children?: ReactElement
}

/** The grey box below a price breakdown; nothing when there is nothing to say. */
export function PaymentNotes({ clearingHint, clubRules, children }: Props) {
  const clubRule = useClubRule(clubRules)
  if (!clearingHint && !clubRule && !children) return null

  return (
    <InfoBox>
      {clearingHint && <InfoText text={`*${parseNbsp(clearingHint)}`} />}
      {clubRule && <InfoText text={clubRule} />}
      {children}
    </InfoBox>
  )
}

function useClubRule(clubRules: Props['clubRules']) {
  const localize = useLocalize()
  if (!clubRules) return undefined
  const payByDate = getClubPayByDate(clubRules.arrival)
  if (payByDate) {
    return localize(messages.fullPaymentRequired, { date: payByDate.format('dddd, DD.MM.YYYY') })
  }
  return clubRules.hasDeposit ? localize(messages.depositRules) : undefined
}
