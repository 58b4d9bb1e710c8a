const { resolve } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')

// The packages lie in the folder of the real app.
module.exports = { ...getDefaultConfig(__dirname), watchFolders: [resolve(__dirname, '../..')] }
