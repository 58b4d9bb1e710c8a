/*
 * Draws the trip types as a row of pills and reports a press through onChange, while the selected
 * type stays with the parent. The pill for several destinations is wrapped in RenderAsBetaTester.
 */
import { RenderAsBetaTester } from '#/account/RenderAsBetaTester'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { Pill, PillRow } from '#/ui/choices/Pills'
import { type TransportTripType } from '../transportSearch'
import { messages } from './messages'

interface Props {
  tripType: TransportTripType
  /**
   * Also called for the pill that is already selected; switchTripType then returns the same form,
   * so the legs survive.
   */
  onChange: (tripType: TransportTripType) => void
}

export function TripTypePills({ tripType, onChange }: Props) {
  const localize = useLocalize()
  const pill = (type: TransportTripType, label: MessageDescriptor) => (
    <Pill text={localize(label)} isSelected={type === tripType} onPress={() => onChange(type)} />
  )
  return (
    <PillRow>
      {pill('ONE_WAY', messages.oneWay)}
      {pill('ROUND', messages.roundTrip)}
      <RenderAsBetaTester>
        {pill('MULTI_DESTINATION', messages.multiDestination)}
      </RenderAsBetaTester>
    </PillRow>
  )
}
