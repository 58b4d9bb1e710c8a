import { StyleSheet, View } from 'react-native'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { BookingStatusBadge } from '#/bookings/BookingStatusBadge'
import { ClubStayLines } from '#/bookings/ClubStayLines'
import { PriceDivider, PriceLine } from '#/display/booking/PriceLine'
import { Price } from '#/display/price/Price'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import { BookingDetailsSection } from '../BookingDetailsSection'
import { InquiryActions } from './InquiryActions'
import { InquiryMessages } from './InquiryMessages'
import { datesOf, getDeposit, getInquiryThread } from './inquiryThread'
import { messages } from './messages'

interface Props {
  booking: Booking
}

/** An inquiry at a property of the club, as a short thread between the member and the house. */
export function BookingDetailsAurelis({ booking }: Props) {
  const localize = useLocalize()
  const thread = getInquiryThread(booking)
  return (
    <>
      <BookingDetailsSection>
        <View style={styles.content}>
          <View style={styles.head}>
            <ClubLogo />
            <BookingStatusBadge badgeType={thread.badgeType} />
          </View>
          <View>
            <CustomText
              text={localize(thread.title, { propertyName: booking.staticPropertyData.name })}
              fontType="semiBold"
              size="bigger"
              role="heading"
              aria-level={2}
            />
            <CustomText text={datesOf(booking)} size="small" />
          </View>
          <View style={styles.ground}>
            {thread.hasMessages && (
              <InquiryMessages booking={booking} automaticMessage={thread.automaticMessage} />
            )}
            <Offer booking={booking} />
          </View>
          {booking.anfrageStatus === 'WAITING_FOR_USER' && <DecisionNotice />}
        </View>
      </BookingDetailsSection>
      <InquiryActions booking={booking} />
    </>
  )
}

function ClubLogo() {
  return (
    <View style={styles.logo}>
      <CustomImage
        source={require('../../../assets/images/qz-icon-crown-aurelis.webp')}
        style={styles.crown}
      />
      <CustomText text="AURELIS" fontType="lora" color={Colors.black} letterSpacing={2} />
    </View>
  )
}

function Offer({ booking }: Props) {
  const localize = useLocalize()
  const { priceTitle, isCrossedOut, hasDepositNote } = getInquiryThread(booking)
  const { price } = booking
  const deposit = getDeposit(booking)
  return (
    <View style={styles.offer}>
      <CustomText text={localize(priceTitle)} fontType="semiBold" />
      <View style={styles.total}>
        <CustomText text={localize(messages.total)} fontType="semiBold" size="small" />
        {price && <Price priceDisplay={price.priceDisplay} isCancelled={isCrossedOut} />}
      </View>
      <ClubStayLines booking={booking} isCrossedOut={isCrossedOut} />
      {deposit && (
        <>
          <PriceDivider />
          <PriceLine
            label={localize(messages.depositTitle, { percentage: deposit.percentage })}
            amount={deposit.price.priceDisplay}
            isCrossedOut={isCrossedOut}
          />
          {hasDepositNote && (
            <>
              <PriceDivider />
              <CustomText
                text={localize(messages.depositText, { percentage: deposit.percentage })}
                fontType="semiBold"
                size="small"
              />
            </>
          )}
        </>
      )}
    </View>
  )
}

function DecisionNotice() {
  const localize = useLocalize()
  return (
    <View style={styles.notice}>
      <CustomImage
        source={require('../../../assets/images/qz-icon-warning-big.webp')}
        style={styles.warning}
      />
      <View style={styles.noticeTexts}>
        <CustomText text={localize(messages.confirmationTitle)} fontType="semiBold" size="small" />
        <CustomText text={localize(messages.confirmationText)} size="small" />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  content: { gap: Sizes.gutter, padding: Sizes.gutter, paddingBottom: Sizes.gutter / 2 },
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Sizes.gutter / 2,
  },
  logo: { flexDirection: 'row', alignItems: 'center', gap: Sizes.gutter / 2 },
  crown: { width: 20, height: 20 },
  ground: {
    gap: Sizes.gutter * 1.5,
    padding: Sizes.gutter,
    borderRadius: Sizes.infoBlockBorderRadius,
    backgroundColor: Colors.lightestGrey,
  },
  offer: { gap: Sizes.gutter / 2 },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  notice: { flexDirection: 'row', gap: Sizes.gutter },
  warning: { width: 32, height: 32 },
  noticeTexts: { flex: 1, gap: Sizes.gutter / 4 },
})
