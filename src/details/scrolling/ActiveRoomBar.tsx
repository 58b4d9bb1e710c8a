/*
 * Draws a bar at the top of the page with the picture, title and subtitle of the room that
 * `scroll.activeRoom` names, and a link to its details if it has one. Scrolling sets that variable
 * through `barsAt` and redraws this component only when the room changes, not at every step.
 * `SlidingBar` moves the bar in and out, while a local copy of the room keeps it filled.
 */
import { useReactiveVar } from '@apollo/client/react'
import { useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { messages } from '#/rooms/supplier/messages'
import { CustomText } from '#/ui/CustomText'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors, Elements, Sizes } from '#/ui/theme'
import { BlockLink } from '../BlockLink'
import { SlidingBar } from './SlidingBar'
import { type PageScroll } from './usePageScroll'

/**
 * Enough at normal text size for one title line of 18 and two subtitle lines of 14, 46 in all.
 */
export const activeRoomBlockHeight = 60

/** Names the supplier's room whose offers are being read, once its own title has left the screen. */
export function ActiveRoomBar({ scroll }: { scroll: PageScroll }) {
  const localize = useLocalize()
  // Small texts don't shrink the bar: a scale of 0.8 still gives 60, one of 1.5 gives 90.
  const height = activeRoomBlockHeight * Math.max(1, useWindowDimensions().fontScale)
  const activeRoom = useReactiveVar(scroll.activeRoom)
  // The bar keeps its content on the way out.
  const [room, setRoom] = useState(activeRoom)
  // Setting state while drawing makes React draw again at once, before the former room is seen.
  // The comparison ends that loop, and an undefined room is skipped so that the last one stays.
  if (activeRoom && activeRoom !== room) setRoom(activeRoom)

  return (
    <SlidingBar isVisible={activeRoom !== undefined} edge="top" distance={height + 1}>
      {room && (
        <View testID="HotelDetailsScreen.activeRoom" style={[styles.bar, { height }]}>
          <View style={styles.content}>
            <CustomImage
              source={room.image ?? ''}
              resizeMode="cover"
              placeholderImageType="Room"
              style={styles.picture}
            />
            <View style={styles.texts}>
              <CustomText
                text={room.title}
                fontType="semiBold"
                size="small"
                lineHeight={18}
                numberOfLines={1}
              />
              <CustomText
                text={room.subtitle}
                color={Colors.textGreyLight}
                size="smaller"
                lineHeight={14}
                numberOfLines={2}
              />
            </View>
            {room.navigateToRoomDetails && (
              <View>
                <BlockLink
                  text={localize(messages.showDetails)}
                  onPress={room.navigateToRoomDetails}
                />
              </View>
            )}
          </View>
        </View>
      )}
    </SlidingBar>
  )
}

const styles = StyleSheet.create({
  bar: {
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: Colors.lightGrey,
    backgroundColor: Colors.white,
  },
  content: {
    ...Elements.wideColumn,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: Sizes.gutter,
  },
  picture: { width: 44, height: 38, borderRadius: Sizes.badgeBorderRadius },
  texts: { flex: 1, marginLeft: Sizes.gutter * 0.75 },
})
