const { getConfig } = require('expo/config')
const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// The build settings are written into the code: what was prepared with others must not be used again.
config.cacheVersion = JSON.stringify(getConfig(__dirname).exp.extra)

module.exports = config
