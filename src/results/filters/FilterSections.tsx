/*
 * Draws the sections of the filter form, apart from the price, as groups of radio buttons and
 * checkboxes. No section holds a choice of its own: each shows the fields it is given and reports
 * a press through `change`, with just the fields that are new. The owner merges those and passes
 * the result down again, which is what moves the tick. Sections with one answer are radio groups,
 * the others let several ticks stand together.
 */
import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useCurrentUserInfoQuery } from '#/account/CurrentUserInfoQuery'
import { QueryView } from '#/api/QueryView'
import { HotelStars } from '#/display/property/HotelStars'
import { messages as propertyMessages } from '#/display/property/messages'
import { reviewScoreMax } from '#/display/property/reviewScore'
import { type MessageDescriptor, useLocalize } from '#/i18n/localization'
import { messages as searchMessages } from '#/search/messages'
import { useUser } from '#/session/userSession'
import { Checkmark } from '#/ui/choices/Checkmark'
import { Choice, ChoiceRow } from '#/ui/choices/Choice'
import { CustomText } from '#/ui/CustomText'
import { Colors, Sizes } from '#/ui/theme'
import { toggled } from '#/ui/choices/toggled'
import { type ResultFilters, starsMax, starsMin } from '../filterProperties'
import { messages } from './messages'

/** Each section gets its own fields alone, so that a tick draws no other. */
type Props<Field extends keyof ResultFilters> = Pick<ResultFilters, Field> & {
  /**
   * Takes only the fields that differ. The receiver has to merge them into the rest, not replace
   * the whole set with them.
   */
  change: (fields: Partial<ResultFilters>) => void
}

/**
 * `radiogroup` is for sections where one choice excludes the others; without a role the section is
 * a plain group.
 */
interface SectionProps {
  title: MessageDescriptor
  role?: 'group' | 'radiogroup'
  children: ReactNode
}

export function Section({ title, role = 'group', children }: SectionProps) {
  // The same text is the visible heading and the accessible name of the group, so the two cannot
  // drift apart.
  const text = useLocalize()(title)
  return (
    <View role={role} aria-label={text} style={styles.section}>
      <View style={styles.title}>
        <CustomText role="heading" aria-level={2} text={text} fontType="semiBold" />
      </View>
      {children}
    </View>
  )
}

/**
 * Shown in this order. The empty string is the server's own order and stands first as the
 * recommended one.
 */
const sortings = [
  '',
  'priceAsc',
  'priceDesc',
  'starsAsc',
  'starsDesc',
  'reviewScoreAsc',
  'reviewScoreDesc',
] as const

/**
 * The empty sorting has no message under its own key, so `value || 'recommended'` finds its text,
 * while `change` still gets the empty string.
 */
export function SortSection({ sorting, change }: Props<'sorting'>) {
  const localize = useLocalize()
  return (
    <Section title={messages.sort} role="radiogroup">
      {sortings.map((value) => (
        <ChoiceRow
          key={value}
          role="radio"
          text={localize(messages[value || 'recommended'])}
          isSelected={value === sorting}
          onPress={() => change({ sorting: value })}
        />
      ))}
    </Section>
  )
}

/**
 * Both ends are included: from 1 to 5 the length is 5 - 1 + 1 = 5, which gives 1, 2, 3, 4, 5.
 */
const starClasses = Array.from({ length: starsMax - starsMin + 1 }, (_, index) => starsMin + index)

/**
 * Ticks add up, and no tick at all keeps every class. The box shows only a digit and one star, so
 * the label spells out the class for screen readers. A hotel with 4.5 stars falls under 4, as the
 * filter rounds down.
 */
export function StarsSection({ stars, change }: Props<'stars'>) {
  const localize = useLocalize()
  return (
    <Section title={messages.starRating}>
      <View style={styles.starClasses}>
        {starClasses.map((value) => (
          <Choice
            key={value}
            role="checkbox"
            aria-label={localize(propertyMessages.stars, { stars: value })}
            isSelected={stars.includes(value)}
            onPress={() => change({ stars: toggled(stars, value) })}
            style={[styles.starClass, stars.includes(value) && styles.chosenClass]}
          >
            <CustomText text={String(value)} fontType="medium" />
            <HotelStars stars={1} />
          </Choice>
        ))}
      </View>
    </Section>
  )
}

/**
 * Lowest ratings on the scale from 0 to 10. The entry with 0 spans the whole scale and so does not
 * count as a filter. Each `min` must be unique, since it is both the key and what marks the chosen
 * row.
 */
const ratings = [
  { min: 0, message: messages.any },
  { min: 7, message: messages.fair },
  { min: 8, message: messages.good },
  { min: 9, message: messages.excellent },
]

/**
 * A press sets both ends, with the maximum at the top of the scale, so "good" becomes 8 to 10.
 * Only the minimum is compared to find the chosen row; a stored minimum that is not in the list
 * leaves all rows unmarked.
 */
export function RatingSection({ ratingRange, change }: Props<'ratingRange'>) {
  const localize = useLocalize()
  return (
    <Section title={messages.guestRatings} role="radiogroup">
      {ratings.map(({ min, message }) => (
        <ChoiceRow
          key={min}
          role="radio"
          text={localize(message)}
          mark={<Checkmark theme="dark" isSelected={min === ratingRange.min} />}
          isSelected={min === ratingRange.min}
          onPress={() => change({ ratingRange: { min, max: reviewScoreMax } })}
        />
      ))}
    </Section>
  )
}

export function RefundSection({ refundableOnly, change }: Props<'refundableOnly'>) {
  const localize = useLocalize()
  return (
    <Section title={messages.cancellationPolicy}>
      <ChoiceRow
        role="checkbox"
        text={localize(messages.showRefundable)}
        isSelected={refundableOnly}
        onPress={() => change({ refundableOnly: !refundableOnly })}
      />
    </Section>
  )
}

/**
 * The two ticks widen each other: with both on, a hotel needs only one of the two kinds of deal.
 */
export function DealsSection({
  priceDealsOnly,
  benefitDealsOnly,
  change,
}: Props<'priceDealsOnly' | 'benefitDealsOnly'>) {
  const localize = useLocalize()
  // The second row is a component of its own because it queries the user's details. It is mounted
  // only for a logged-in user, so nobody else sets off that query from here.
  const [user] = useUser()
  return (
    <Section title={messages.deals}>
      <ChoiceRow
        role="checkbox"
        text={localize(searchMessages.showPjDeals)}
        isSelected={priceDealsOnly}
        onPress={() => change({ priceDealsOnly: !priceDealsOnly })}
      />
      {user.kind === 'LoggedIn' && (
        <BenefitDealsRow benefitDealsOnly={benefitDealsOnly} change={change} />
      )}
    </Section>
  )
}

/** Only members of the cashback programme have vouchers. */
function BenefitDealsRow({ benefitDealsOnly, change }: Props<'benefitDealsOnly'>) {
  const localize = useLocalize()
  // The hook runs at every render of this row, whatever the result. Nothing takes the row's place
  // while loading, so it appears late rather than vanishing again for those without the
  // connection.
  return (
    <QueryView result={useCurrentUserInfoQuery()} loading={null}>
      {({ user }) =>
        user.auth.current.hasCashbackConnection && (
          <ChoiceRow
            role="checkbox"
            text={localize(searchMessages.showVjDeals)}
            isSelected={benefitDealsOnly}
            onPress={() => change({ benefitDealsOnly: !benefitDealsOnly })}
          />
        )
      }
    </QueryView>
  )
}

/**
 * `names` is what is on offer, `amenities` what is ticked. A ticked name that is missing from
 * `names` would still filter but could not be unticked here, so the caller has to include the
 * stored ones.
 */
export function AmenitiesSection({
  names,
  amenities,
  change,
}: Props<'amenities'> & { names: string[] }) {
  // With nothing to offer, the heading goes too.
  if (names.length === 0) return null
  return (
    <Section title={messages.amenities}>
      {names.map((name) => (
        <ChoiceRow
          key={name}
          role="checkbox"
          text={name}
          isSelected={amenities.includes(name)}
          onPress={() => change({ amenities: toggled(amenities, name) })}
        />
      ))}
    </Section>
  )
}

const { gutter } = Sizes

/**
 * `chosenClass` is applied after `starClass`, so its border colour wins. It leaves the border
 * width alone, and a tick therefore does not shift the layout.
 */
const styles = StyleSheet.create({
  section: { paddingVertical: gutter, borderBottomWidth: 1, borderColor: Colors.lightGrey },
  title: { marginBottom: gutter / 4 },
  starClasses: { flexDirection: 'row', gap: gutter / 2, marginVertical: gutter / 2 },
  starClass: {
    flex: 1,
    maxWidth: 56,
    aspectRatio: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 3,
    borderWidth: 2,
    borderRadius: Sizes.buttonBorderRadius,
    borderColor: Colors.lightGrey,
  },
  chosenClass: { borderColor: Colors.greenyBlue, backgroundColor: Colors.lightGreenyBlue },
})
