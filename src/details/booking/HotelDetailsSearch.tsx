import { type ReactNode, useState } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { SearchFieldDates } from '#/search/form/SearchFieldDates'
import { SearchFieldGuests } from '#/search/form/SearchFieldGuests'
import { type Stay } from '#/search/stay'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { type StayControls } from '../useStay'
import { messages } from './messages'

/** Repeats the search. Other dates and guests count only once its button has been pressed. */
export function HotelDetailsSearch({
  stay,
  changeStay,
}: Pick<StayControls, 'stay' | 'changeStay'>) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  const [changes, setChanges] = useState<Partial<Stay>>()
  const { dates, guests } = { ...stay, ...changes }
  const change = (part: Partial<Stay>) => setChanges((former) => ({ ...former, ...part }))

  const apply = () => {
    changeStay({ dates, guests })
    setChanges(undefined)
  }

  return (
    <View style={styles.block}>
      <CustomText
        role="heading"
        aria-level={2}
        text={localize(messages.youSearched)}
        fontType="semiBold"
        size="bigger"
      />
      <Field
        label={localize(messages.checkinAndCheckout)}
        onPress={() =>
          navigate('DateRangePicker', { dates, setDates: (dates) => change({ dates }) })
        }
      >
        <SearchFieldDates dates={dates} showIcon={false} />
      </Field>
      <Field
        label={localize(messages.guestsAndRooms)}
        onPress={() =>
          navigate('GuestsSelector', { guests, setGuests: (guests) => change({ guests }) })
        }
      >
        <SearchFieldGuests guests={guests} showIcon={false} />
      </Field>
      <CustomButton
        text={localize(changes ? messages.checkAvailability : messages.searchAnother)}
        disabled={!changes}
        onPress={apply}
      />
    </View>
  )
}

function Field({
  label,
  onPress,
  children,
}: {
  label: string
  onPress: () => void
  children: ReactNode
}) {
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={({ pressed }) => [styles.field, pressed && styles.pressed]}
    >
      <CustomText text={label} color={Colors.textGreyLightCb} size="smaller" numberOfLines={1} />
      {children}
    </Pressable>
  )
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  block: {
    gap: gutter * 0.75,
    padding: gutter,
    paddingTop: gutter * 1.5,
    paddingBottom: gutter / 2,
    backgroundColor: Colors.lightestGrey,
  },
  field: {
    paddingVertical: gutter / 2,
    paddingHorizontal: gutter,
    borderWidth: 1,
    borderRadius: Sizes.inputBorderRadius,
    borderColor: Colors.lightGrey,
    backgroundColor: Colors.white,
  },
  pressed: { opacity: 0.6 },
})
