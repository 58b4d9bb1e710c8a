import { AndroidConfig, withAndroidManifest, type ConfigPlugin } from 'expo/config-plugins'

const { ensureToolsAvailable, getMainApplicationOrThrow } = AndroidConfig.Manifest

type Application = ReturnType<typeof getMainApplicationOrThrow> & {
  provider?: { $: { 'android:name': string; 'tools:node'?: string } }[]
}

/** It only serves to export a table of payments, which the app does not have. */
const cardKitProvider = 'com.reactnativestripesdk.StripeFileProvider'

/**
 * Lets a page in a web view take a picture. The card kit hands out files under the web view's own name,
 * and Android keeps only the first provider of a name.
 */
const withWebViewFileProvider: ConfigPlugin = (config) =>
  withAndroidManifest(config, (config) => {
    const application: Application = getMainApplicationOrThrow(
      ensureToolsAvailable(config.modResults),
    )
    const others = (application.provider ?? []).filter(
      ({ $ }) => $['android:name'] !== cardKitProvider,
    )
    application.provider = [
      ...others,
      { $: { 'android:name': cardKitProvider, 'tools:node': 'remove' } },
    ]
    return config
  })

export default withWebViewFileProvider
