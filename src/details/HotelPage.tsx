import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { GuestsWarningModal } from '#/display/GuestsWarningModal'
import { useLocalize } from '#/i18n/localization'
import { focusClearOfBars } from '#/platform/focus'
import { CustomButton } from '#/ui/CustomButton'
import { ComingSoonModal } from '#/ui/notices/ComingSoonModal'
import { Sizes } from '#/ui/theme'
import { QuendalModal } from './bonuses/QuendalModal'
import { CheckInPassed } from './booking/CheckInPassed'
import { messages } from './booking/messages'
import { useBooking } from './booking/useBooking'
import { ClubPriceBar } from './club/ClubPriceBar'
import { type HotelProps, HotelSections } from './HotelSections'
import { PriceBar } from './priceBar/PriceBar'
import { PriceBarFrame, useLeastPriceBarHeight } from './priceBar/PriceBarFrame'
import { ActiveRoomBar, activeRoomBlockHeight } from './scrolling/ActiveRoomBar'
import { PriceBarMotion } from './scrolling/PriceBarMotion'

/** A property that has arrived: its sections, and the bars and dialogs that lie over them. */
export function HotelPage(props: HotelProps) {
  const { property, pricedResult, stayControls, scroll } = props
  const localize = useLocalize()
  const booking = useBooking(property, pricedResult, stayControls, scroll.scrollTo)
  const { stay, chosenStay, changeStay, isChangeWaiting } = stayControls
  // The highest so far: the end of the page must not jump with what the bar shows.
  const [measuredHeight, setMeasuredHeight] = useState(0)
  const barHeight = Math.max(useLeastPriceBarHeight(), measuredHeight)
  const paddingBottom = barHeight + Sizes.gutter * 2
  const { setList, setContent, onScroll, measure } = scroll

  return (
    <View style={styles.page}>
      <Animated.ScrollView
        testID="HotelDetailsScreen.flatList"
        ref={setList}
        onScroll={onScroll}
        scrollEventThrottle={16}
        onContentSizeChange={measure}
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        style={focusClearOfBars({
          top: activeRoomBlockHeight + Sizes.gutter,
          bottom: paddingBottom,
        })}
      >
        <View ref={setContent} collapsable={false} style={{ paddingBottom }}>
          <HotelSections {...props} booking={booking} />
        </View>
      </Animated.ScrollView>

      {!property.aurelis && <ActiveRoomBar scroll={scroll} />}
      <PriceBarMotion
        scroll={scroll}
        waitsForScrolling={property.aurelis}
        height={barHeight}
        onHeightChange={(height) => setMeasuredHeight((highest) => Math.max(highest, height))}
      >
        {booking.hasCheckInPassed ? (
          <PriceBarFrame>
            <CheckInPassed chooseNewDates={booking.chooseNewDates} isAurelis={property.aurelis} />
          </PriceBarFrame>
        ) : isChangeWaiting ? (
          <PriceBarFrame>
            <CustomButton
              testID="HotelDetailsScreen.bottomButton"
              text={localize(messages.checkAvailability)}
              fullWidth
              onPress={() => {
                changeStay(chosenStay)
                scroll.scrollTo('HotelDetailsSearch')
              }}
            />
          </PriceBarFrame>
        ) : property.aurelis ? (
          <ClubPriceBar
            property={property}
            onCheckAvailabilityPress={booking.onCheckAvailabilityPress}
          />
        ) : (
          <PriceBar
            propertyType={property.propertyType}
            pricedResult={pricedResult}
            stay={stay}
            selections={booking.selections}
            onButtonPress={booking.onBottomButtonPress}
          />
        )}
      </PriceBarMotion>

      <GuestsWarningModal
        isVisible={booking.dialog === 'guestsWarning'}
        missingCapacity={booking.missingCapacity}
        hide={booking.hideDialog}
        onContinuePress={booking.navigateToCheckoutOverview}
      />
      <QuendalModal isVisible={booking.dialog === 'quendal'} hide={booking.hideDialog} />
      <ComingSoonModal isVisible={booking.dialog === 'comingSoon'} hide={booking.hideDialog} />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
})
