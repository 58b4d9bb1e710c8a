import { CustomButton } from '#/ui/CustomButton'
import { Colors } from '#/ui/theme'

/** The club's button on a dark ground. */
export function WhiteButton(props: { text: string; onPress: () => void }) {
  return (
    <CustomButton
      {...props}
      backgroundColor={Colors.white}
      underlayColor={Colors.lightGrey}
      textColor={Colors.black}
    />
  )
}
