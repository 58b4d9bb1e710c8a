import { useLocalize } from '#/i18n/localization'
import { Badge } from '#/ui/Badge'
import { CustomText } from '#/ui/CustomText'
import { Colors } from '#/ui/theme'
import { messages } from './messages'

export type BookingBadgeType = keyof typeof badges

interface Props {
  badgeType: BookingBadgeType
  /** A coloured word in place of the pill. */
  simplified?: boolean
}

export function BookingStatusBadge({ badgeType, simplified = false }: Props) {
  const localize = useLocalize()
  const { message, word, text, ground } = badges[badgeType]
  return simplified ? (
    <CustomText text={localize(message)} color={word} size="smaller" />
  ) : (
    <Badge
      text={localize(message)}
      textColor={text}
      backgroundColor={ground}
      borderColor={ground}
    />
  )
}

const green = {
  word: Colors.alertSuccessText,
  text: Colors.alertSuccessText,
  ground: Colors.lightestGreen,
}
const gold = { word: Colors.textGold, text: Colors.textGold, ground: Colors.lightGold }
const ended = (text: string, ground: string) => ({ word: Colors.textGreyLight, text, ground })

const badges = {
  Accommodation: { message: messages.accommodation, ...green },
  Anfrage: { message: messages.anfrage, ...gold },
  Flight: { message: messages.flight, ...green },
  Cancelled: { message: messages.cancelled, ...ended(Colors.red, Colors.lightRed) },
  CancelledInquiry: {
    message: messages.cancelledInquiry,
    ...ended(Colors.textGreyDark, Colors.lightestGrey),
  },
  Expired: { message: messages.expired, ...ended(Colors.textGreyLight, Colors.lightGrey) },
  Confirmed: { message: messages.confirmed, ...green },
  PendingConfirmation: { message: messages.pendingConfirmation, ...gold },
}
