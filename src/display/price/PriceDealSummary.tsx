import { Colors } from '#/ui/theme'
import { DealSummary, type DealSummaryProps } from './DealSummary'
import { NivoletsIcon } from './UnitIcons'

interface Props extends DealSummaryProps {
  nivolets: number
  /** A deal of the premium club. */
  isAurelisDeal: boolean
}

/** A price of which a part is paid with Nivolets. */
export function PriceDealSummary({ nivolets, isAurelisDeal, ...price }: Props) {
  return (
    <DealSummary
      {...price}
      deal={{
        text: String(nivolets),
        color: isAurelisDeal ? Colors.textGreyDark : Colors.greenQn,
        fontType: 'regular',
      }}
      unit="Nivolets"
      renderIcon={(look) => <NivoletsIcon {...look} theme={isAurelisDeal ? 'black' : 'green'} />}
    />
  )
}
