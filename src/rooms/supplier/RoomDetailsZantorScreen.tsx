import { Animated, StyleSheet, View } from 'react-native'
import { useLocalize } from '#/i18n/localization'
import { useNavigate } from '#/navigation/useNavigate'
import { useRouteParams } from '#/navigation/useRouteParams'
import { CustomButton } from '#/ui/CustomButton'
import { CustomText } from '#/ui/CustomText'
import { BottomBar } from '#/ui/frames/BottomBar'
import { defaultTitleOutputPosY } from '#/ui/frames/frameSizes'
import { HeaderScreenContainer } from '#/ui/frames/HeaderScreenContainer'
import { useScrollPosY } from '#/ui/frames/useScrollPosY'
import { HtmlContent } from '#/ui/html/HtmlContent'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'
import { messages } from '../messages'

/** The rooms of a group of offers. With several offers to choose from, its button leads back to them. */
export default function RoomDetailsZantorScreen() {
  const { groupedRooms, bookRoom } = useRouteParams<'RoomDetailsZantor'>()
  const localize = useLocalize()
  const { goBack } = useNavigate()
  const { scrollPosY, scrollProps } = useScrollPosY()
  useStatusBar('DarkContentTransparent')

  return (
    <HeaderScreenContainer title={localize(messages.roomDetails)} scrollPosY={scrollPosY}>
      <Animated.ScrollView {...scrollProps} contentContainerStyle={styles.content}>
        {groupedRooms?.map(({ room, count }) => (
          <View key={room.name}>
            <CustomText
              text={count > 1 ? `${count} x ${room.name}` : room.name}
              fontType="semiBold"
              role="heading"
              aria-level={2}
            />
            {!!room.description && (
              <HtmlContent
                html={room.description}
                applyHorizontalPadding={false}
                paragraphMarginVertical={Sizes.gutter / 2}
              />
            )}
          </View>
        ))}
      </Animated.ScrollView>
      <BottomBar>
        <CustomButton
          text={localize(messages.bookNow)}
          onPress={() => (bookRoom ?? goBack)()}
          fullWidth
        />
      </BottomBar>
    </HeaderScreenContainer>
  )
}

const styles = StyleSheet.create({
  content: {
    ...Elements.column,
    gap: Sizes.gutter,
    padding: Sizes.gutter,
    paddingTop: defaultTitleOutputPosY + Sizes.gutter,
  },
})
