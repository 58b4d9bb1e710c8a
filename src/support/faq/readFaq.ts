import { ElementType, parseDocument } from 'htmlparser2'

export interface FaqCategory {
  title: string
  questions: FaqQuestion[]
}

export interface FaqQuestion {
  title: string
  /** HTML without any tags. */
  answer: string
}

type Node = ReturnType<typeof parseDocument>['children'][number]
type Element = Extract<Node, { attribs: object }>

/** The outermost `Collapsible` elements are the categories, and the elements in each its questions. */
export function readFaq(html: string): FaqCategory[] {
  const { children } = parseDocument(html, {
    lowerCaseAttributeNames: false,
    recognizeSelfClosing: true,
    withStartIndices: true,
  })
  // The case of the tag counts. Told to keep it, the parser would no longer know that <BR> is empty.
  const isCategory = ({ name, startIndex }: Element) =>
    name === 'collapsible' && html.startsWith('<Collapsible', startIndex ?? 0)
  const categoriesIn = (nodes: Node[]): Element[] =>
    nodes
      .filter(isElement)
      .flatMap((element) => (isCategory(element) ? element : categoriesIn(element.children)))

  return categoriesIn(children).map((category) => ({
    title: titleOf(category),
    questions: category.children
      .filter(isElement)
      .filter(({ name }) => name !== 'br')
      .map((question) => ({ title: titleOf(question), answer: textOf(question) })),
  }))
}

/** Scripts and styles are of other types. */
const isElement = (node: Node): node is Element => node.type === ElementType.Tag

const titleOf = ({ attribs }: Element) => attribs.title ?? ''

/** An answer is read as HTML once more: what was escaped must stay so, or it would become markup. */
function textOf(node: Node): string {
  if (node.type === ElementType.Text)
    return node.data.replaceAll('&', '&amp;').replaceAll('<', '&lt;')
  if (!isElement(node) || node.name === 'noscript' || node.name === 'pre') return ''
  return node.children.map(textOf).join('')
}
