import { Lora_400Regular } from '@expo-google-fonts/lora/400Regular'
import { Poppins_300Light } from '@expo-google-fonts/poppins/300Light'
import { Poppins_400Regular } from '@expo-google-fonts/poppins/400Regular'
import { Poppins_400Regular_Italic } from '@expo-google-fonts/poppins/400Regular_Italic'
import { Poppins_500Medium } from '@expo-google-fonts/poppins/500Medium'
import { Poppins_600SemiBold } from '@expo-google-fonts/poppins/600SemiBold'
import { Poppins_700Bold } from '@expo-google-fonts/poppins/700Bold'

/** In a browser a required file is its address. */
const files = {
  'Poppins-Light': Poppins_300Light,
  'Poppins-Regular': Poppins_400Regular,
  'Poppins-Italic': Poppins_400Regular_Italic,
  'Poppins-Medium': Poppins_500Medium,
  'Poppins-SemiBold': Poppins_600SemiBold,
  'Poppins-Bold': Poppins_700Bold,
  'Lora-Regular': Lora_400Regular,
}

/** Names the fonts to the browser, which fetches each one when a text first needs it. */
export function loadFonts() {
  for (const [family, file] of Object.entries(files)) {
    document.fonts.add(
      new FontFace(family, `url("${file}")`, {
        display: 'swap',
        // Each file holds one weight and style. Told so, the browser does not thicken or slant it again.
        weight: '100 900',
        style: family.endsWith('Italic') ? 'italic' : 'normal',
      }),
    )
  }
}
