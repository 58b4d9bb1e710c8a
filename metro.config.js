const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')

const settings = getConfig(__dirname).exp.extra

// The crash reporter's configuration marks the code, so that a report finds its source map.
const config = settings.SENTRY_PROJECT
  ? require('@sentry/react-native/metro').getSentryExpoConfig(__dirname)
  : getDefaultConfig(__dirname)

// The build settings are written into the code: what was prepared with others must not be used again.
config.cacheVersion = JSON.stringify(settings)

const serialize = config.serializer.customSerializer
config.serializer.customSerializer = async (...input) => {
  const output = await serialize(...input)
  if (output.artifacts) sendSharedCodeWithApp(output.artifacts)
  return output
}

/**
 * For the browser, Expo puts the code that several later parts share into the first download. Here it
 * comes with src/app/App.tsx, which all those parts follow, and the first frame does not wait for it.
 */
function sendSharedCodeWithApp(artifacts) {
  const scripts = artifacts.filter(({ type }) => type === 'js')
  const shared = scripts.find(({ filename }) => filename.includes('/__common-'))
  const app = scripts.find(({ originFilename }) => originFilename === 'src/app/App.tsx')
  const entry = scripts.find(({ metadata }) => metadata.requires.includes(shared?.filename))
  if (!app || !entry) return

  // Without the comments at its end, which name its source map.
  app.source += `\n${shared.source.replace(/^\/\/# .*$/gm, '')}`
  entry.metadata.requires = entry.metadata.requires.filter((name) => name !== shared.filename)
  artifacts.splice(artifacts.indexOf(shared), 1)

  // Browsers keep files by their names, so the names have to change with the shared code.
  const [version] = shared.filename.match(/-\w+(?=\.js$)/)
  for (const { filename } of [app, entry]) {
    const newName = filename.replace(/\.js$/, `${version}.js`)
    for (const artifact of artifacts) {
      artifact.filename = artifact.filename.replace(filename, newName)
      artifact.source = artifact.source.replaceAll(filename, newName)
    }
  }
}

module.exports = config
