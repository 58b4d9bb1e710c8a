import { CustomText } from '#/ui/CustomText'

export function ConfirmationTitle({ text }: { text: string }) {
  return <CustomText text={text} fontType="semiBold" size="header" role="heading" aria-level={1} />
}
