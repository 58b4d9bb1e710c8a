/*
 * Decides whether a trip can be priced and, if so, takes it from the price query to the offers. An
 * incomplete trip ends in a notice. A complete one goes to the query, whose first answer waits
 * behind the flying airplane and then fills the list of jets. Pressing inquiry there opens the
 * form with the very legs that were priced.
 */
import { type RefObject, useRef, useState } from 'react'
import { type ScrollView, View } from 'react-native'
import { useNavigate } from '#/navigation/useNavigate'
import { scrollToView } from '#/ui/frames/scrollToView'
import { Sizes } from '#/ui/theme'
import {
  type AurelisFlightLeg,
  type AurelisTripType,
  type CompleteLeg,
  completeTrip,
} from '../legs/flightLegs'
import { panel } from '../panel'
import { PanelQueryView } from '../PanelQueryView'
import { useFirstAnswer } from '../useFirstAnswer'
import { AurelisFlightInquiryLoadingIndicator } from './AurelisFlightInquiryLoadingIndicator'
import { useAurelisFlightPriceQuery } from './AurelisFlightPriceQuery'
import { JetOffers } from './JetOffers'
import { messages } from './messages'
import { Notice } from './Notice'

interface Props {
  tripType: AurelisTripType
  /** With the flags of their validation. */
  flights: AurelisFlightLeg[]
  hideCalculationResults: () => void
  pageRef: RefObject<ScrollView | null>
}

/** The prices of a trip, or the notice that it is not complete. Every calculation is a new block. */
export function AurelisFlightInquiryCalculation({
  tripType,
  flights,
  hideCalculationResults,
  pageRef,
}: Props) {
  // Runs at mount, so later edits of the flights do not change this block; a new calculation needs
  // a newly mounted one.
  const [acceptedLegs] = useState(() => completeTrip(tripType, flights))
  const block = useRef<View>(null)
  if (!acceptedLegs)
    return <Notice message={messages.formError} isVisible onClose={hideCalculationResults} />

  // Again when the prices have come: until then the page may be too short to scroll that far.
  const comeIntoView = () => scrollToView(block.current, pageRef.current, -Sizes.gutter * 6)
  return (
    <View ref={block} onLayout={comeIntoView}>
      <Prices flights={acceptedLegs} />
    </View>
  )
}

/**
 * Its own component, so that the query hook runs just for complete legs.
 */
function Prices({ flights }: { flights: CompleteLeg[] }) {
  const { navigate } = useNavigate()
  const prices = useFirstAnswer(useAurelisFlightPriceQuery(flights))
  const [hasFlownOnce, setHasFlownOnce] = useState(false)

  const isAwaited = prices.state === 'loading' && prices.connectivity !== 'notConnected'
  // Prices that come after 0.7 s wait for the airplane's first run to end at 2 s; those that come
  // after 3 s show at once. Loading without a connection is not awaited and goes straight to the
  // panel.
  if (isAwaited || (prices.state === 'data' && !hasFlownOnce)) {
    return (
      <View style={panel}>
        <AurelisFlightInquiryLoadingIndicator
          onAnimationRunFinished={() => setHasFlownOnce(true)}
        />
      </View>
    )
  }
  return (
    <PanelQueryView result={prices}>
      {({ aurelisFlightPrice }) => (
        <JetOffers
          prices={aurelisFlightPrice}
          onInquiry={(planeType) => navigate('AurelisFlightInquiryForm', { flights, planeType })}
        />
      )}
    </PanelQueryView>
  )
}
