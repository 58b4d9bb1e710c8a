import { Sizes } from '#/ui/theme'

interface Size {
  width: number
  height: number
}

const { gutter } = Sizes

/**
 * On a phone on its side a card across the bottom would hide the whole map. There it stands at the
 * left, this wide, and leaves the rest to the map and its buttons.
 */
export function getSideWidth({ width, height }: Size): number | undefined {
  const hasRoom = width >= narrowestCard + buttonsWidth
  return height < 480 && hasRoom ? Math.min(width - buttonsWidth, 390) : undefined
}

const narrowestCard = 300
const buttonsWidth = 224

/** The margins of a fit keep the hotels clear of the buttons and of a card. */
export function getEdgePadding(windowSize: Size, hasCard: boolean) {
  const sideWidth = getSideWidth(windowSize)
  const edges = { top: gutter * 2, right: gutter * 4, left: gutter * 4 }
  if (sideWidth)
    return { ...edges, bottom: gutter * 5, left: edges.left + (hasCard ? sideWidth : 0) }
  return { ...edges, bottom: Math.min(gutter * 16, Math.round(windowSize.height * 0.45)) }
}
