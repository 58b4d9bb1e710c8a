const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')

const settings = getConfig(__dirname).exp.extra

// The crash reporter's configuration marks the code, so that a report finds its source map.
const config = settings.SENTRY_PROJECT
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : getDefaultConfig(__dirname)

// The build settings are written into the code: what was prepared with others must not be used again.
config.cacheVersion = JSON.stringify(settings)

module.exports = config
