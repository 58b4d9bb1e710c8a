import { ElementType, parseDocument } from 'htmlparser2'
import { config } from '#/config'

/** A stretch of text that looks the same throughout. */
export interface Run extends Look {
  text: string
}

interface Look {
  isBold?: boolean
  isItalic?: boolean
  isUnderlined?: boolean
  href?: string
}

type Content =
  | { kind: 'text'; runs: Run[]; headingLevel?: number; listDepth: number; marker?: string }
  | { kind: 'img'; src: string; alt?: string }
  | { kind: 'images' | 'slider'; sources: string[] }
  | { kind: 'rule' }

export type Block = Content & { spaceAbove: number }

type Node = ReturnType<typeof parseDocument>['children'][number]
type Element = Extract<Node, { attribs: object }>

interface Surroundings {
  look: Look
  headingLevel?: number
  listDepth: number
  nextMarker?: () => string
}

/**
 * What an HTML text shows, as blocks from top to bottom. Nothing of it can act: only texts, the
 * addresses of links and those of pictures are taken. Margins that meet count once, as in a browser.
 */
export function readHtml(html: string, paragraphMargin: number) {
  const blocks: Block[] = []
  let space = 0
  let runs: Run[] = []
  let marker: string | undefined

  function add(content: Content) {
    blocks.push({ ...content, spaceAbove: space })
    space = 0
  }

  function endText({ headingLevel, listDepth }: Surroundings) {
    const shown = withoutNeedlessBlanks(runs)
    runs = []
    if (shown.length === 0) return
    add({ kind: 'text', runs: shown, headingLevel, listDepth, marker })
    marker = undefined
  }

  function read(node: Node, around: Surroundings) {
    if (node.type === ElementType.Text) {
      runs.push({ ...around.look, text: node.data.replace(/[ \t\r\n\f]+/g, ' ') })
    } else if (node.type === ElementType.Tag && !hiddenTags.has(node.name)) {
      readElement(node, around)
    }
  }

  function readElement(element: Element, around: Surroundings) {
    const { name, children } = element
    if (name === 'br') return runs.push({ text: '\n' })
    const inside = surroundingsIn(element, around)
    const content = contentOf(element)
    const margins = name === 'p' ? [paragraphMargin, paragraphMargin] : blockMargins.get(name)
    if (!margins) {
      for (const child of children) read(child, inside)
      return name === 'td' || name === 'th' ? runs.push({ text: ' ' }) : undefined
    }

    const [above = 0, below = 0] = around.listDepth > 0 ? [] : margins
    endText(around)
    space = Math.max(space, above)
    if (content) add(content)
    if (name === 'li') marker = around.nextMarker?.()
    for (const child of children) read(child, inside)
    endText(inside)
    if (name === 'li') marker = undefined
    space = Math.max(space, below)
  }

  const page = { look: {}, listDepth: 0 }
  for (const node of parseDocument(html, { recognizeSelfClosing: true }).children) read(node, page)
  endText(page)
  return { blocks, spaceBelow: space }
}

/** What could run or ask for input, and what the backend means for large screens only. */
const hiddenTags = new Set(
  'isdesktop script noscript style template head title iframe frame object embed svg form'.split(
    ' ',
  ),
)

const withoutMargins =
  'div section article header footer li tr dt dd figure figcaption address img images'.split(' ')

/** The tags that begin a new line, with their space above and below. */
const blockMargins = new Map<string, number[]>([
  ...withoutMargins.map((tag): [string, number[]] => [tag, []]),
  ...['h1', 'h2', 'h4', 'h5', 'h6', 'ol', 'table', 'blockquote', 'pre'].map(
    (tag): [string, number[]] => [tag, [8, 8]],
  ),
  ['h3', [24, 8]],
  ['ul', [8, 0]],
  ['hr', [16, 16]],
  ['slider', [16, 16]],
])

function contentOf({ name, attribs }: Element): Content | undefined {
  if (name === 'hr') return { kind: 'rule' }
  if (name === 'img' && attribs.src) {
    return { kind: 'img', src: withHost(attribs.src), alt: attribs.alt }
  }
  if (name !== 'images' && name !== 'slider') return undefined
  const sources = [1, 2, 3, 4].flatMap((number) => attribs[`url${number}`] || [])
  return { kind: name, sources: sources.map(withHost) }
}

/** The texts are written for the web site, where an address needs no host. */
function withHost(address: string) {
  if (URL.canParse(address)) return address
  return URL.canParse(address, config.WEB_URL) ? new URL(address, config.WEB_URL).href : address
}

function surroundingsIn({ name, attribs }: Element, around: Surroundings): Surroundings {
  const looking = (look: Look) => ({ ...around, look: { ...around.look, ...look } })
  if (/^h[1-6]$/.test(name)) return { ...looking({ isBold: true }), headingLevel: Number(name[1]) }
  switch (name) {
    case 'b':
    case 'strong':
    case 'th':
      return looking({ isBold: true })
    case 'i':
    case 'em':
      return looking({ isItalic: true })
    case 'u':
      return looking({ isUnderlined: true })
    case 'a':
      // "#…" leads to another place of the page, which only a browser finds.
      if (!attribs.href || attribs.href.startsWith('#')) return around
      return looking({ href: withHost(attribs.href) })
    case 'ul':
    case 'ol': {
      let number = Number(attribs.start) || 1
      const nextMarker = () => (name === 'ul' ? '•  ' : `${number++}.  `)
      return { ...around, listDepth: around.listDepth + 1, nextMarker }
    }
    default:
      return around
  }
}

/** Blanks count once, and not at the ends of a line. A last line break begins no further line. */
function withoutNeedlessBlanks(runs: Run[]): Run[] {
  const kept: Run[] = []
  for (const run of runs) {
    const followsBlank = /[ \n]$/.test(kept.at(-1)?.text ?? ' ')
    const text = followsBlank ? run.text.replace(/^ /, '') : run.text
    if (text) kept.push({ ...run, text })
  }
  const last = kept.pop()
  const lastText = last?.text.replace(/[ \n]$/, '')
  return lastText ? [...kept, { ...last, text: lastText }] : kept
}
