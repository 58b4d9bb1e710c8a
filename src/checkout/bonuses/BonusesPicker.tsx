import { StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { BonusCard } from '#/display/bonuses/BonusCard'
import { type Bonus, mapBonuses } from '#/display/bonuses/mapBonuses'
import { useLocalize } from '#/i18n/localization'
import { useCheckoutFormSetters, useCheckoutFormValue } from '#/rooms/form/checkout'
import { toggled } from '#/ui/choices/toggled'
import { HorizontalList } from '#/ui/rows/HorizontalList'
import { Sizes } from '#/ui/theme'
import { CheckoutCard } from '../CheckoutCard'
import { BonusesPickerProgressBar } from './BonusesPickerProgressBar'
import { useGetBonusesQuery } from './GetBonusesQuery'
import { messages } from './messages'

const mostBonuses = 4

interface Props {
  propertyId: string
  isAurelis?: boolean
}

/** The guest chooses among what the hotel gives on top. */
export function BonusesPicker({ propertyId, isAurelis = false }: Props) {
  const localize = useLocalize()
  return (
    <CheckoutCard title={localize(messages.selectBonus)}>
      <QueryView result={useGetBonusesQuery(propertyId)}>
        {({ genericProperty }) =>
          genericProperty && (
            <Bonuses
              bonuses={mapBonuses(genericProperty.voyaroProperty?.bonuses.items)}
              isAurelis={isAurelis}
            />
          )
        }
      </QueryView>
    </CheckoutCard>
  )
}

function Bonuses({ bonuses, isAurelis }: { bonuses: Bonus[]; isAurelis: boolean }) {
  const chosen = useCheckoutFormValue((fields) => fields.selectedBonuses)
  const { setSelectedBonuses } = useCheckoutFormSetters()
  const maxSelection = Math.min(bonuses.length, mostBonuses)
  const toggle = (id: number) => setSelectedBonuses(toggled(chosen, id))

  return (
    <>
      <View style={styles.row}>
        <HorizontalList
          data={bonuses}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item: bonus }) => (
            <BonusCard
              bonus={bonus}
              isSelected={chosen.includes(bonus.id)}
              isSelectable={chosen.includes(bonus.id) || chosen.length < maxSelection}
              isAurelis={isAurelis}
              onSelect={() => toggle(bonus.id)}
            />
          )}
        />
      </View>
      <BonusesPickerProgressBar
        selectedBonusesCount={chosen.length}
        maxSelection={maxSelection}
        isAurelis={isAurelis}
      />
    </>
  )
}

const styles = StyleSheet.create({
  // The cards slide up to the edges of the block.
  row: { marginHorizontal: -Sizes.gutter },
})
