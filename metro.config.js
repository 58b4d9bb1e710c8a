const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')
const leaveOutUnused = require('./scripts/bundler/leaveOutUnused.cjs')
const shareOutCommonCode = require('./scripts/bundler/shareOutCommonCode.cjs')

const settings = getConfig(__dirname).exp.extra

// The crash reporter's configuration marks the code, so that a report finds its source map.
const config = settings.SENTRY_PROJECT
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : getDefaultConfig(__dirname)

// The build settings are written into the code: what was prepared with others must not be used again.
config.cacheVersion = JSON.stringify(settings)

// The rest keeps the browser's first download small.
config.resolver.resolveRequest = leaveOutUnused
config.transformer.babelTransformerPath = require.resolve('./scripts/bundler/transformer.cjs')
config.transformer.minifierPath = require.resolve('./scripts/bundler/minifier.cjs')
const serialize = config.serializer.customSerializer
config.serializer.customSerializer = async (entry, prelude, graph, options) => {
  const output = await serialize(entry, prelude, graph, options)
  if (!output.artifacts) return output
  return {
    ...output,
    artifacts: shareOutCommonCode(output.artifacts, graph, options.createModuleId),
  }
}

module.exports = config
