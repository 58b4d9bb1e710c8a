import { StyleSheet, View } from 'react-native'
import type { Booking } from '#/bookings/BookingDetailsGetQuery'
import { QuendalBadge } from '#/display/property/QuendalBadge'
import { useLocalize } from '#/i18n/localization'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Sizes } from '#/ui/theme'
import { BookingDetailsSection, SectionContent, SectionHeading } from '../BookingDetailsSection'
import { messages } from './messages'

export function BookingBonusesSection({ bonuses }: Pick<Booking, 'bonuses'>) {
  const localize = useLocalize()
  const known = bonuses.filter(({ title, description }) => title || description)
  if (known.length === 0) return null
  return (
    <BookingDetailsSection>
      <SectionContent>
        <View style={styles.title}>
          <SectionHeading text={localize(messages.ihrBonus)} />
          <QuendalBadge />
        </View>
        {known.map((bonus, index) => (
          <Bonus key={index} {...bonus} />
        ))}
      </SectionContent>
    </BookingDetailsSection>
  )
}

function Bonus({ title, description, photos }: Booking['bonuses'][number]) {
  const [photo] = photos.items
  return (
    <View style={styles.bonus}>
      {photo && <CustomImage source={photo.url ?? ''} resizeMode="cover" style={styles.photo} />}
      <View style={styles.texts}>
        <CustomText text={title ?? ''} fontType="semiBold" size="small" />
        <CustomText text={description ?? ''} size="small" />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizes.gutter / 2,
    marginTop: Sizes.gutter * 1.5,
  },
  bonus: { flexDirection: 'row', gap: Sizes.gutter },
  photo: { width: 80, height: 70, borderRadius: Sizes.infoBlockBorderRadius },
  texts: { flex: 1 },
})
