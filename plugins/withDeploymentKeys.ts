import {
  AndroidConfig,
  withAndroidManifest,
  withExpoPlist,
  type ConfigPlugin,
} from 'expo/config-plugins'

const header = 'x-deployment-key'

/**
 * Gives each platform its own key for the update service, sent as a request header. Expo's setting
 * `updates.requestHeaders` knows only headers that both platforms share.
 */
const withDeploymentKeys: ConfigPlugin<{ ios?: string; android?: string }> = (
  config,
  { ios, android },
) => {
  if (ios) {
    config = withExpoPlist(config, (config) => {
      config.modResults.EXUpdatesRequestHeaders = { [header]: ios }
      return config
    })
  }
  if (android) {
    config = withAndroidManifest(config, (config) => {
      AndroidConfig.Manifest.addMetaDataItemToMainApplication(
        AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults),
        AndroidConfig.Updates.Config.UPDATES_CONFIGURATION_REQUEST_HEADERS_KEY,
        JSON.stringify({ [header]: android }),
      )
      return config
    })
  }
  return config
}

export default withDeploymentKeys
