/*
 * Lists the jets with their prices and lets the member pick one for an inquiry. The choice is kept
 * as a plane type: it marks the row, sets the label of the button and decides what a press does.
 * With a jet chosen the press hands its type to the owner; without one it opens the notice.
 * Nothing is chosen at first, and pressing a row can move the choice but not undo it.
 */
import { useEffect, useRef, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Price } from '#/display/price/Price'
import { useLocalize } from '#/i18n/localization'
import { leadFocusTo } from '#/platform/focus'
import { getRoleLabel } from '#/rooms/club/getRoomData'
import { Choice } from '#/ui/choices/Choice'
import { CustomText } from '#/ui/CustomText'
import { RadioButton } from '#/ui/choices/RadioButton'
import { Colors, Sizes } from '#/ui/theme'
import { WhiteButton } from '../../WhiteButton'
import { panel } from '../panel'
import { type AurelisFlightPrice, type AurelisPlaneType } from './AurelisFlightPriceQuery'
import { messages } from './messages'
import { Notice } from './Notice'

interface Props {
  prices: AurelisFlightPrice
  onInquiry: (planeType: AurelisPlaneType) => void
}

/** What the trip costs with each jet. One is chosen for the inquiry. */
export function JetOffers({ prices, onInquiry }: Props) {
  const localize = useLocalize()
  // Lost when this component unmounts, so its owner has to keep it mounted while the query loads
  // again.
  const [chosen, setChosen] = useState<AurelisPlaneType>()
  const [isNoticeVisible, setIsNoticeVisible] = useState(false)
  const timeCounter = minutesOfFirstJet(prices.flightInfo)
  // Below 360 the price goes under the plane's name instead of beside it.
  const isNarrow = useWindowDimensions().width < 360
  const block = useRef<View>(null)
  // The empty list of dependencies keeps a later choice of jet from leading the focus back to the
  // block.
  useEffect(() => leadFocusTo(block.current), [])

  return (
    <View ref={block} style={styles.block}>
      <View style={styles.panel}>
        <Fact
          name={localize(messages.membership)}
          value={localize(getRoleLabel(prices.aurelisMembership))}
        />
        <Fact
          name={localize(messages.estimatedFlightTimeTitle)}
          value={localize(messages.estimatedFlightTimeText, { timeCounter })}
        />
        <CustomText
          text={localize(messages.noteText1)}
          color={Colors.textGreyLightCb}
          size="smaller"
        />
        <View role="radiogroup" style={styles.jets}>
          {prices.totalPrice.map(({ planeType, planeName, price }) => (
            <Choice
              key={planeType}
              role="radio"
              isSelected={planeType === chosen}
              onPress={() => setChosen(planeType)}
              style={[styles.jet, planeType === chosen && styles.chosen]}
            >
              <RadioButton theme="dark" isSelected={planeType === chosen} />
              <View style={isNarrow ? styles.lines : styles.line}>
                <CustomText text={planeName} color={Colors.white} fontType="lora" size="bigger" />
                <Price priceDisplay={price.priceDisplay} textColor={Colors.white} />
              </View>
            </Choice>
          ))}
        </View>
        <CustomText
          text={localize(messages.noteText2)}
          color={Colors.textGreyLightCb}
          size="smaller"
        />
      </View>
      <WhiteButton
        text={localize(chosen ? messages.makeInquiry : messages.selectPlaneType)}
        onPress={() => (chosen ? onInquiry(chosen) : setIsNoticeVisible(true))}
      />
      <Notice
        message={messages.chooseOffer}
        isVisible={isNoticeVisible}
        onClose={() => setIsNoticeVisible(false)}
      />
    </View>
  )
}

/** The estimate does not follow the jet that is chosen. */
function minutesOfFirstJet(flights: AurelisFlightPrice['flightInfo']) {
  // With entries A 90, B 80, A 60 the first type is A and the sum is 150: the minutes of one jet
  // are added, not those of all. An empty list gives 0, and the optional access keeps it from
  // failing.
  return flights
    .filter(({ planeType }) => planeType === flights[0]?.planeType)
    .reduce((sum, { flightMinutes }) => sum + flightMinutes, 0)
}

function Fact({ name, value }: { name: string; value: string }) {
  return (
    <View style={styles.fact}>
      <CustomText text={name} color={Colors.white} size="small" />
      <CustomText text={value} color={Colors.white} fontType="semiBold" size="small" />
    </View>
  )
}

const { gutter } = Sizes
/**
 * Wraps the value under the name when both do not fit on one line. The const assertion keeps the
 * literal types that the styles ask for.
 */
const spread = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  justifyContent: 'space-between',
  columnGap: gutter / 2,
} as const

/**
 * The order in the panel matters: the gap and paddings come after the shared panel and so win over
 * values of the same name there. Both forms of the line take the width left beside the radio
 * button.
 */
const styles = StyleSheet.create({
  block: { gap: gutter },
  panel: { ...panel, gap: gutter / 2, paddingTop: gutter * 1.5, paddingBottom: gutter },
  fact: spread,
  jets: {
    gap: gutter / 2,
    marginVertical: gutter / 2,
    paddingTop: gutter,
    borderTopWidth: 1,
    borderTopColor: Colors.darkGreyCb,
  },
  jet: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: gutter * 0.75,
    minHeight: 60,
    padding: gutter * 0.75,
    borderWidth: 1,
    borderColor: Colors.darkGreyCb,
    borderRadius: Sizes.buttonBorderRadius,
  },
  chosen: { borderColor: Colors.darkGold, backgroundColor: Colors.darkGoldMostlyTransparent },
  line: { ...spread, flex: 1 },
  lines: { flex: 1, alignItems: 'flex-start' },
})
