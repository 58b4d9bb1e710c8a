import { Lora_400Regular } from '@expo-google-fonts/lora/400Regular'
import { Mulish_400Regular } from '@expo-google-fonts/mulish/400Regular'
import { Mulish_500Medium } from '@expo-google-fonts/mulish/500Medium'
import { Mulish_500Medium_Italic } from '@expo-google-fonts/mulish/500Medium_Italic'
import { Mulish_600SemiBold } from '@expo-google-fonts/mulish/600SemiBold'
import { Mulish_700Bold } from '@expo-google-fonts/mulish/700Bold'
import { Mulish_800ExtraBold } from '@expo-google-fonts/mulish/800ExtraBold'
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
  'Mulish-Regular': Mulish_400Regular,
  'Mulish-Medium': Mulish_500Medium,
  'Mulish-MediumItalic': Mulish_500Medium_Italic,
  'Mulish-SemiBold': Mulish_600SemiBold,
  'Mulish-Bold': Mulish_700Bold,
  'Mulish-ExtraBold': Mulish_800ExtraBold,
  'Lora-Regular': Lora_400Regular,
}

/** The screens after the gate are written in these. */
const firstNeeded = ['Poppins-Regular', 'Poppins-Medium', 'Poppins-SemiBold', 'Poppins-Bold']

/** Names the fonts to the browser. It fetches the first ones now, the others when a text needs them. */
export function loadFonts() {
  for (const [family, file] of Object.entries(files)) {
    const font = new FontFace(family, `url("${file}")`, {
      display: 'swap',
      // Each file holds one weight and style. Told so, the browser does not thicken or slant it again.
      weight: '100 900',
      style: family.endsWith('Italic') ? 'italic' : 'normal',
    })
    document.fonts.add(font)
  }
  for (const family of firstNeeded) document.fonts.load(`1em ${family}`).catch(() => {})
}
