import { Fragment, type ReactNode, useDeferredValue } from 'react'
import { StyleSheet, View } from 'react-native'
import { mapBonuses } from '#/display/bonuses/mapBonuses'
import { mapTexts } from '#/display/property/descriptionTexts'
import { useUser } from '#/session/userSession'
import { Elements, Sizes } from '#/ui/theme'
import { hasAmenities, HotelDetailsAmenities } from './amenities/HotelDetailsAmenities'
import { HotelDetailsBonuses } from './bonuses/HotelDetailsBonuses'
import { HotelDetailsAnonymousUser } from './booking/HotelDetailsAnonymousUser'
import { HotelDetailsSearch } from './booking/HotelDetailsSearch'
import { RoomsBlock } from './booking/RoomsBlock'
import { type BookingControls } from './booking/useBooking'
import { AurelisAccommodations } from './club/AurelisAccommodations'
import { ClubBookingBlock } from './club/ClubBookingBlock'
import { HotelDetailsHeaderAurelis } from './club/HotelDetailsHeaderAurelis'
import { VillaNearbyHotels } from './club/VillaNearbyHotels'
import { Divider } from './Divider'
import { type GenericProperty } from './GenericPropertyQuery'
import { HotelIntroduction } from './header/HotelIntroduction'
import { HotelDetailsHouseRules } from './houseRules/HotelDetailsHouseRules'
import { HotelDetailsAboutHotel } from './info/HotelDetailsAboutHotel'
import { HotelDetailsLocation } from './info/HotelDetailsLocation'
import { HotelDetailsTexts } from './info/HotelDetailsTexts'
import { type PageScroll, type SectionKey } from './scrolling/usePageScroll'
import { getPricedRooms, type PricedResult } from './useHotel'
import { type StayControls } from './useStay'

export interface HotelProps {
  property: GenericProperty
  pricedResult: PricedResult
  stayControls: StayControls
  scroll: PageScroll
}

/** The page from top to bottom. A section that has nothing to show is left out with its divider. */
export function HotelSections({
  property,
  pricedResult,
  stayControls,
  booking,
  scroll,
}: HotelProps & { booking: BookingControls }) {
  const isLoggedIn = useUser()[0].kind === 'LoggedIn'
  // What fills the screen is drawn first, and the rest a moment later.
  const showsAll = useDeferredValue(true, false)
  const { stay, isChangeWaiting, clubDates } = stayControls
  // What was priced for another stay than the one that is asked for now makes way.
  const isOutdated = isChangeWaiting && !booking.hasCheckInPassed
  const { id, name, aurelis, address, voyaroProperty, voyaroPropertyType } = property
  const isOwn = property.propertyType === 'VOYARO'
  const isJet = voyaroPropertyType === 'AURELIS_JET'
  const hasRooms = !aurelis && !isJet
  const bonuses = mapBonuses(voyaroProperty?.bonuses.items)
  const ownWords = voyaroProperty?.customizedHotelDescription?.trim()
  const texts = mapTexts(property.texts.raw, property.description)

  const sections: Record<SectionKey, ReactNode> = {
    HeaderAurelis: aurelis && (
      <HotelDetailsHeaderAurelis
        property={property}
        scrollToHeader={() => scroll.scrollTo('Header', -48)}
      />
    ),
    Header: <HotelIntroduction property={property} stay={stay} scrollTo={scroll.scrollTo} />,
    HotelDetailsBonuses: isOwn && bonuses.length > 0 && (
      <HotelDetailsBonuses name={name} bonuses={bonuses} isAurelis={aurelis} />
    ),
    HotelDetailsLocation: address.location && (
      <HotelDetailsLocation name={name} location={address.location} isAurelis={aurelis} />
    ),
    UserNotRegisteredBlock: hasRooms && !isLoggedIn && <HotelDetailsAnonymousUser />,
    HotelDetailsSearch: hasRooms
      ? isLoggedIn && <HotelDetailsSearch {...stayControls} />
      : (isJet || isLoggedIn) && (
          <ClubBookingBlock
            property={property}
            pricedResult={pricedResult}
            clubDates={clubDates}
            booking={booking}
            scroll={scroll}
          />
        ),
    HotelDetailsRoomSelection: hasRooms && isLoggedIn && !isOutdated && (
      <RoomsBlock pricedResult={pricedResult} stay={stay} booking={booking} scroll={scroll} />
    ),
    HotelDetailsAboutHotel: !aurelis && !!ownWords && (
      <HotelDetailsAboutHotel customizedHotelDescription={ownWords} />
    ),
    HotelDetailsAmenities: isOwn && voyaroProperty && hasAmenities(voyaroProperty) && (
      <HotelDetailsAmenities property={voyaroProperty} isAurelis={aurelis} />
    ),
    HotelDetailsHouseRules: isOwn && (
      <HotelDetailsHouseRules
        property={property}
        pricedRooms={getPricedRooms(pricedResult)?.pricedRoomsVoyaro?.rooms}
      />
    ),
    HotelDetailsTexts: !isOwn && texts.length > 0 && <HotelDetailsTexts groups={texts} />,
    VillaNearbyHotels: aurelis && voyaroPropertyType === 'AURELIS_VILLA' && (
      <VillaNearbyHotels propertyId={id} />
    ),
    AurelisAccommodations: aurelis && (
      <AurelisAccommodations activePropertyId={id} useHorizontalSlider />
    ),
  }

  // These keep the column themselves, on a ground that fills the window.
  const edgeToEdge: SectionKey[] = ['HeaderAurelis', 'HotelDetailsRoomSelection']
  if (hasRooms) edgeToEdge.push('HotelDetailsSearch')

  const keys = (Object.keys(sections) as SectionKey[]).filter((key) => sections[key])
  return keys.slice(0, showsAll ? undefined : 1).map((key, index) => (
    <Fragment key={key}>
      <Separator after={keys[index - 1]} before={key} isAurelis={aurelis} />
      <View
        ref={(view) => scroll.setSection(key, view)}
        collapsable={false}
        style={!edgeToEdge.includes(key) && Elements.wideColumn}
      >
        {sections[key]}
      </View>
    </Fragment>
  ))
}

function Separator(props: { after?: SectionKey; before: SectionKey; isAurelis: boolean }) {
  const { after, before, isAurelis } = props
  if (!after || after === 'HeaderAurelis') return null
  // Both lie on the same ground.
  if (before === 'HotelDetailsRoomSelection' && after === 'HotelDetailsSearch') return null
  if (!isAurelis && (after === 'HotelDetailsLocation' || after === 'HotelDetailsSearch')) {
    return <View style={styles.space} />
  }
  return (
    <View style={Elements.wideColumn}>
      <Divider />
    </View>
  )
}

const styles = StyleSheet.create({
  space: { height: Sizes.gutter * 2 },
})
