/*
 * Shows the total of the chosen rooms or offer, and the button that leads on. An empty list of
 * rooms replaces both by a button that goes back to choosing. Otherwise the total and the button
 * judge by the same `areAllPricesKnown`, so an incomplete sum is neither displayed nor bookable.
 * For a logged-in person the button also waits for the profile, which is written into the
 * checkout's form before the screen moves on.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { usePersonalInfoGetQuery } from '#/account/PersonalInfoGetQuery'
import { QueryView } from '#/api/QueryView'
import { type CashbackInfo } from '#/display/price/CashbackValue'
import { CashbackValueBadge } from '#/display/price/CashbackValueBadge'
import { Price } from '#/display/price/Price'
import { type Price as Amount } from '#/display/priceFields'
import { useLocalize } from '#/i18n/localization'
import { useCheckout } from '#/rooms/form/checkout'
import { updateCheckoutFormFields } from '#/rooms/form/updateCheckoutFormFields'
import {
  areAllPricesKnown,
  emptySelections,
  hasError,
  type RoomsSelections,
} from '#/rooms/selection/roomsSelections'
import { type ZantorOfferSelection } from '#/rooms/selection/zantorOfferSelection'
import { useUser } from '#/session/userSession'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { BottomBar } from '#/ui/frames/BottomBar'
import { messages as uiMessages } from '#/ui/messages'
import { TextButton } from '#/ui/TextButton'
import { Colors, Sizes } from '#/ui/theme'
import { messages } from './messages'

interface Props {
  isAurelis: boolean
  cashbackInfo?: CashbackInfo | null
  /**
   * Undefined when an offer is booked; an empty list means that no rooms are chosen.
   */
  roomsSelections?: RoomsSelections
  zantorOfferSelection?: ZantorOfferSelection
  /**
   * May be a partial sum while prices are missing, so check `areAllPricesKnown` before using it.
   */
  totalPrice: Amount
  onBookPress: () => void
  onCheckAvailabilityPress: () => void
  /** Asks for the prices that could not be had. */
  onTryAgainPress: () => void
}

/** The bar with the total and the way on. */
export function CheckoutOverviewSummary(props: Props) {
  // `undefined?.length === 0` is false, so an offer without `roomsSelections` gets the total and
  // not the way back.
  const localize = useLocalize()
  return (
    <BottomBar>
      {props.roomsSelections?.length === 0 ? (
        <CustomButton
          text={localize(messages.chooseRoom)}
          onPress={props.onCheckAvailabilityPress}
          isAurelis={props.isAurelis}
        />
      ) : (
        <View style={styles.row}>
          <Total {...props} />
          <View style={styles.button}>
            <BookButton {...props} />
          </View>
        </View>
      )}
    </BottomBar>
  )
}

/** A sum that leaves out rooms is never shown. */
function Total({ roomsSelections = emptySelections, totalPrice, ...props }: Props) {
  // With an offer the selections default to an empty list, which counts as fully priced, so the
  // offer's price appears at once. Otherwise a failed price is reported before the spinner is
  // considered: waiting would not bring it, only trying again.
  const localize = useLocalize()
  const offer = props.zantorOfferSelection?.offer
  return (
    <View style={styles.total} aria-live="polite">
      <CustomText size="smaller">
        <CustomText text={`${localize(messages.total)} `} fontType="semiBold" size="smaller" />
        {localize(messages.vatIncluded)}
      </CustomText>
      {areAllPricesKnown(roomsSelections) ? (
        <Price priceDisplay={totalPrice.priceDisplay} textSize="priceRegular" fontType="semiBold" />
      ) : hasError(roomsSelections) ? (
        <>
          <CustomText text={localize(messages.priceUnavailable)} color={Colors.red} size="small" />
          <TextButton
            align="flex-start"
            text={localize(uiMessages.tryAgain)}
            onPress={props.onTryAgainPress}
          />
        </>
      ) : (
        <ActivityIndicator aria-hidden color={Colors.greenyBlue} style={styles.calculating} />
      )}
      {offer && props.cashbackInfo && (
        <CashbackValueBadge
          cashbackInfo={props.cashbackInfo}
          cashbackPrice={offer.cashbackPrice}
          cashbackPointsDisplay={offer.cashbackPointsDisplay}
          size="small"
        />
      )}
    </View>
  )
}

function BookButton({ roomsSelections, ...props }: Props) {
  const localize = useLocalize()
  const checkout = useCheckout()
  const isLoggedIn = useUser()[0].kind === 'LoggedIn'
  // Without a login there is no profile to ask for.
  const profile = usePersonalInfoGetQuery({ skip: !isLoggedIn })
  // A total of 0 does not count as a price, even if nothing is missing.
  const hasPrice = props.totalPrice.value > 0 && areAllPricesKnown(roomsSelections ?? [])
  // The form is filled first, so that the next step already finds the names in it. If there is no
  // profile, the step follows with the form as it is.
  const book = () => {
    if (profile.state === 'data') updateCheckoutFormFields(checkout, profile.data.user.auth.current)
    props.onBookPress()
  }

  // Shared with the loading button, so that text and look stay the same when the profile arrives.
  const look = { text: localize(messages.book), isAurelis: props.isAurelis }
  const button = (
    <CustomButton
      {...look}
      disabled={!hasPrice}
      onPress={book}
      testID="CheckoutOverviewSummary.bookButton"
    />
  )
  // A skipped query brings no data, so its result must not decide whether the button appears.
  if (!isLoggedIn) return button
  return (
    <QueryView result={profile} loading={<CustomButton {...look} showLoadingIndicator />}>
      {() => button}
    </QueryView>
  )
}

/**
 * `marginLeft: 'auto'` keeps the button at the right edge, also on a line of its own, and
 * `maxWidth` keeps long translations within the bar.
 */
const styles = StyleSheet.create({
  // Where both do not fit side by side, the button takes a line of its own.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Sizes.gutter / 2 },
  total: { maxWidth: '100%', alignItems: 'flex-start' },
  calculating: { height: 32 },
  button: { maxWidth: '100%', marginLeft: 'auto' },
})
