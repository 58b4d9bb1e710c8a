import { type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CustomText } from '#/ui/CustomText'
import { FormScrollView } from '#/ui/forms/FormScrollView'
import { useStatusBar } from '#/ui/statusBar'
import { Elements, Sizes } from '#/ui/theme'

interface Props {
  title: string
  subtitle?: string
  testID?: string
  children?: ReactNode
}

/** A page of the account tab that is too short for a title that moves. */
export function SettingsPage({ title, subtitle, testID, children }: Props) {
  useStatusBar('DarkContentWhite')
  return (
    <FormScrollView testID={testID}>
      <View style={styles.title}>
        <CustomText text={title} role="heading" aria-level={1} fontType="semiBold" size="header" />
      </View>
      <View style={styles.column}>
        {subtitle && <CustomText text={subtitle} size="small" />}
        {children}
      </View>
    </FormScrollView>
  )
}

const styles = StyleSheet.create({
  // Above the veil of a held form, as the titles of other pages are.
  title: { ...Elements.column, paddingHorizontal: Sizes.gutter, zIndex: 1 },
  column: { ...Elements.column, flexGrow: 1, gap: Sizes.gutter, padding: Sizes.gutter },
})
