import { CustomButton } from '#/ui/CustomButton'
import { CustomImage } from '#/ui/pictures/CustomImage'
import { Colors } from '#/ui/theme'

interface Props {
  text: string
  onPress: () => void
  showLogo?: boolean
}

/** A button in the colour of the cashback programme. */
export function RebaticaButton({ text, onPress, showLogo = false }: Props) {
  return (
    <CustomButton
      text={text}
      onPress={onPress}
      backgroundColor={Colors.greenQn}
      underlayColor={Colors.greenQn}
      icon={showLogo ? <RebaticaLogo size={20} /> : undefined}
    />
  )
}

export function RebaticaLogo({ size }: { size: number }) {
  return (
    <CustomImage
      source={require('../../../assets/images/rebatica_logo.webp')}
      style={{ width: size, height: size }}
    />
  )
}
