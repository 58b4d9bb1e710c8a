import { Pressable, StyleSheet, View } from 'react-native'
import { config } from '#/config'
import { CashbackValue } from '#/display/price/CashbackValue'
import { useLocalize } from '#/i18n/localization'
import { openAddress } from '#/platform/otherApps/openAddress'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Sizes } from '#/ui/theme'
import type { Booking } from '../BookingDetailsGetQuery'
import { messages } from './messages'

/** Invites to the cashback programme with what this booking would bring a member. */
export function CashbackPromotion({ booking }: { booking: Booking }) {
  const localize = useLocalize()
  const { cashbackInfo } = booking.staticPropertyData
  return (
    <View style={styles.box}>
      <View style={styles.content}>
        <CustomImage
          source={require('../../../assets/images/kelmora_logo.webp')}
          style={styles.logo}
        />
        <CustomText
          text={`${localize(messages.cashback1)} ${localize(messages.cashback2)}`}
          fontType="semiBold"
          size="bigger"
          align="center"
        />
        <CustomText size="small" align="center">
          {localize(messages.cashback3)} {localize(messages.cashback4)}{' '}
          {cashbackInfo && (
            <>
              <CashbackValue
                cashbackInfo={cashbackInfo}
                cashbackPrice={booking.cashbackPrice}
                cashbackPointsDisplay={booking.cashbackPointsDisplay}
                textColor={Colors.textGreyDark}
              />{' '}
            </>
          )}
          {localize(messages.cashback5)}
        </CustomText>
        <Pressable
          role="link"
          onPress={() => openAddress(config.REBATICA_WEB_URL)}
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
        >
          <CustomText
            text={localize(messages.linkCb)}
            color={Colors.greenQn}
            size="small"
            align="center"
          />
        </Pressable>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    paddingTop: Sizes.gutter * 1.5,
    paddingBottom: Sizes.gutter / 2,
    borderRadius: Sizes.blockBorderRadius,
    backgroundColor: Colors.lightGreenQn,
  },
  content: { maxWidth: 200, gap: Sizes.gutter / 4 },
  logo: { width: 140, height: 40, alignSelf: 'center', marginBottom: Sizes.gutter / 2 },
  link: { minHeight: 44, justifyContent: 'center' },
  pressed: { opacity: 0.5 },
})
