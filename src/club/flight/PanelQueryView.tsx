import { type ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { QueryView } from '#/api/QueryView'
import { panel } from './panel'

/** Draws a query over the dark picture, on which a failure could not be read without a panel. */
export function PanelQueryView<Data>(props: ComponentProps<typeof QueryView<Data>>) {
  const { state, connectivity } = props.result
  const isNotice = state === 'error' || (state === 'loading' && connectivity === 'notConnected')
  const view = <QueryView {...props} />
  return isNotice ? <View style={styles.notice}>{view}</View> : view
}

const styles = StyleSheet.create({
  notice: { ...panel, minHeight: 140, alignItems: 'center', justifyContent: 'center' },
})
