import { StyleSheet, View } from 'react-native'
import { openAddress } from '#/platform/otherApps/openAddress'
import { CustomText, type TextSize } from '../CustomText'
import { HorizontalList } from '../rows/HorizontalList'
import { CustomImage } from '../pictures/CustomImage'
import { Colors, Elements, Sizes } from '../theme'
import { type Block, readHtml, type Run } from './readHtml'

interface Props {
  html: string
  applyHorizontalPadding?: boolean
  paragraphMarginVertical?: number
  textColor?: string
  /** Leaves out the margins above the first and below the last block: the parent spaces its parts. */
  isFlush?: boolean
  /** Only pictures that run from edge to edge are wider than a column of text. */
  isColumn?: boolean
}

/** HTML of the backend, drawn with the app's own texts and pictures. Links open outside the app. */
export function HtmlContent({
  html,
  applyHorizontalPadding = true,
  paragraphMarginVertical = Sizes.gutter,
  textColor = Colors.textGreyDark,
  isFlush = false,
  isColumn = false,
}: Props) {
  const { blocks, spaceBelow } = readHtml(html, paragraphMarginVertical)
  return (
    <View
      style={[applyHorizontalPadding && styles.inset, { paddingBottom: isFlush ? 0 : spaceBelow }]}
    >
      {blocks.map((block, index) => (
        <View
          key={index}
          style={[
            isColumn && !isHero(block) && styles.column,
            { marginTop: isFlush && index === 0 ? 0 : block.spaceAbove },
          ]}
        >
          <HtmlBlock block={block} color={textColor} />
        </View>
      ))}
    </View>
  )
}

function HtmlBlock({ block, color }: { block: Block; color: string }) {
  switch (block.kind) {
    case 'text':
      return <TextBlock block={block} color={color} />
    case 'rule':
      return <View style={styles.rule} />
    case 'img':
      return (
        <CustomImage
          source={block.src}
          alt={block.alt || undefined}
          resizeMode="cover"
          style={isHero(block) ? styles.hero : styles.picture}
        />
      )
    case 'images':
      return block.sources.map((source, index) => (
        <CustomImage key={index} source={source} showPlaceholder={false} style={styles.logo} />
      ))
    case 'slider':
      return (
        <View style={styles.slider}>
          <HorizontalList
            data={block.sources}
            renderItem={({ item }) => (
              <CustomImage source={item} resizeMode="cover" style={styles.slide} />
            )}
          />
        </View>
      )
  }
}

/** The backend names the pictures that run from edge to edge so. */
function isHero(block: Block) {
  return block.kind === 'img' && /hero|header/.test(block.src)
}

function TextBlock({ block, color }: { block: Block & { kind: 'text' }; color: string }) {
  const { runs, headingLevel, listDepth, marker } = block
  const size = headingSizes[headingLevel ?? 0] ?? 'small'
  const text = (
    <CustomText
      color={color}
      size={size}
      {...(headingLevel && { role: 'heading', 'aria-level': headingLevel })}
    >
      {runs.map((run, index) => (
        <TextRun key={index} run={run} color={color} size={size} />
      ))}
    </CustomText>
  )
  if (listDepth === 0) return text

  return (
    <View style={[styles.item, { marginLeft: (listDepth - 1) * Sizes.gutter }]}>
      <View aria-hidden={marker === undefined} style={marker === undefined && styles.unseen}>
        <CustomText text={marker ?? '•  '} color={color} size="small" />
      </View>
      <View style={styles.itemText}>{text}</View>
    </View>
  )
}

const headingSizes: Record<number, TextSize> = { 1: 'header', 2: 'header', 3: 'regular' }

function TextRun({ run, color, size }: { run: Run; color: string; size: TextSize }) {
  const { text, isBold, isItalic, isUnderlined, href } = run
  if (!isBold && !isItalic && !isUnderlined && !href) return text
  return (
    <CustomText
      text={text}
      size={size}
      color={href ? Colors.greenyBlue : color}
      fontType={isBold ? 'semiBold' : isItalic ? 'italic' : 'regular'}
      textDecorationLine={isUnderlined ? 'underline' : 'none'}
      onPress={href ? () => void openAddress(href) : undefined}
    />
  )
}

const { gutter } = Sizes

const styles = StyleSheet.create({
  inset: { paddingHorizontal: gutter },
  column: { ...Elements.column, maxWidth: Elements.column.maxWidth - 2 * gutter },
  item: { flexDirection: 'row' },
  itemText: { flex: 1 },
  unseen: { opacity: 0 },
  rule: { height: 1, backgroundColor: Colors.lightGrey },
  hero: { height: 320, marginHorizontal: -gutter },
  picture: { width: '100%', aspectRatio: 1 / 0.59 },
  logo: { margin: gutter, aspectRatio: 296 / 131.2 },
  slider: { marginHorizontal: -gutter },
  slide: { width: 300, height: 200 },
})
