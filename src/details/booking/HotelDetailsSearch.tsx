/*
 * Shows the chosen dates and guests and opens a picker for each of them. A picker writes back
 * through setChosenStay, which changes only the draft, while the button passes that draft to
 * changeStay. No state is kept here: the draft and the flag that enables the button both come from
 * StayControls.
 */
import { type ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { FieldText } from '#/search/form/FieldText'
import { SearchFieldDates } from '#/search/form/SearchFieldDates'
import { SearchFieldGuests } from '#/search/form/SearchFieldGuests'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { type StayControls } from '../useStay'
import { messages } from './messages'

/** Repeats the search. Other dates and guests count only once its button has been pressed. */
export function HotelDetailsSearch({
  chosenStay,
  setChosenStay,
  isChangeWaiting,
  changeStay,
}: Pick<StayControls, 'chosenStay' | 'setChosenStay' | 'isChangeWaiting' | 'changeStay'>) {
  const localize = useLocalize()
  const { navigate } = useNavigate()
  // Both fields read the draft, so a picked value is visible at once, before the button has been
  // pressed.
  const { dates, guests } = chosenStay

  return (
    <View style={styles.ground}>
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
            navigate('DateRangePicker', {
              dates,
              // Only the dates are replaced. The guests are copied from the draft as it was when
              // this callback was made, because the setter takes a whole stay and leaving them out
              // would lose them.
              setDates: (dates) => setChosenStay({ ...chosenStay, dates }),
            })
          }
        >
          <SearchFieldDates dates={dates} showIcon={false} />
        </Field>
        <Field
          label={localize(messages.guestsAndRooms)}
          onPress={() =>
            navigate('GuestsSelector', {
              guests,
              // The counterpart for guests: the dates of the draft are carried over unchanged.
              setGuests: (guests) => setChosenStay({ ...chosenStay, guests }),
            })
          }
        >
          <SearchFieldGuests guests={guests} showIcon={false} />
        </Field>
        <CustomButton
          text={localize(isChangeWaiting ? messages.checkAvailability : messages.searchAnother)}
          disabled={!isChangeWaiting}
          onPress={() => changeStay(chosenStay)}
        />
      </View>
    </View>
  )
}

/**
 * A framed, labelled area that reacts to touch as a whole, so its children need no press handling
 * of their own. The style is a function because Pressable reports the touch through it; a false
 * entry in the style array is ignored.
 */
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
      <FieldText text={label} color={Colors.textGreyLightCb} size="smaller" />
      {children}
    </Pressable>
  )
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  ground: { paddingVertical: gutter * 1.5, backgroundColor: Colors.lightestGrey },
  block: { ...Elements.wideColumn, gap: gutter * 0.75, paddingHorizontal: gutter },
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
