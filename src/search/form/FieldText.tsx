import { type ComponentProps } from 'react'
import { CustomText } from '#/ui/CustomText'
import { useHasLargeText } from '#/ui/useHasLargeText'

/** What a field of a search says, in one line. Large text takes as many as it needs. */
export function FieldText(props: Omit<ComponentProps<typeof CustomText>, 'numberOfLines'>) {
  return <CustomText {...props} numberOfLines={useHasLargeText() ? undefined : 1} />
}
