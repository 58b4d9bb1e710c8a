import {
  AndroidConfig,
  withAndroidManifest,
  withMainActivity,
  type ConfigPlugin,
} from 'expo/config-plugins'

const launcher = `
class LauncherActivity : android.app.Activity() {
  override fun onCreate(savedInstanceState: Bundle?) {
    super.onCreate(savedInstanceState)
    if (isTaskRoot) startActivity(android.content.Intent(this, MainActivity::class.java))
    finish()
  }
}
`
const beforeAndroid12 = 'Build.VERSION.SDK_INT <= Build.VERSION_CODES.R'

/**
 * The icon brings the app to the front as it was left. By itself Android would close what stands above
 * the main activity, such as a bank's check. The back key on the first screen still only hides the app.
 */
const withLauncherActivity: ConfigPlugin = (config) => {
  config = withMainActivity(config, (config) => {
    const { contents } = config.modResults
    if (contents.includes(launcher)) return config
    if (!contents.includes(beforeAndroid12)) throw new Error('MainActivity has changed')
    config.modResults.contents = contents.replace(beforeAndroid12, 'isTaskRoot') + launcher
    return config
  })
  return withAndroidManifest(config, (config) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(config.modResults)
    const main = AndroidConfig.Manifest.getMainActivityOrThrow(config.modResults)
    const filters = main['intent-filter'] ?? []
    const icon = filters.find(({ category }) =>
      category?.some(({ $ }) => $['android:name'] === 'android.intent.category.LAUNCHER'),
    )
    if (!icon) return config
    main['intent-filter'] = filters.filter((filter) => filter !== icon)
    const { 'android:theme': theme, 'android:screenOrientation': orientation } = main.$
    application.activity!.push({
      $: {
        'android:name': '.LauncherActivity',
        'android:exported': 'true',
        'android:theme': theme,
        'android:screenOrientation': orientation,
      },
      'intent-filter': [icon],
    })
    return config
  })
}

export default withLauncherActivity
