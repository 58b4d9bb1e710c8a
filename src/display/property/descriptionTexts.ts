interface TextGroup {
  paragraphs: readonly { text: string }[]
}

/**
 * The paragraphs of a property's texts, group by group. What the description already says is left
 * out, and so is "hotel", which some suppliers send as a heading.
 */
export function mapTexts(groups: readonly TextGroup[], description?: string | null): string[][] {
  const repeated = ['hotel', description?.trim() ?? '']
  return groups
    .map(({ paragraphs }) =>
      paragraphs.map(({ text }) => text).filter((text) => !repeated.includes(text.trim())),
    )
    .filter((texts) => texts.length > 0)
}
