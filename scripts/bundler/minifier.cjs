const minify = require('@expo/metro/metro-minify-terser')

const letters = 'etnrisoaulcfdhpmgvybwxkjqzETNRISOAULCFDHPMGVYBWXKJQZ'

/**
 * Left to itself, the minifier gives each module other short names. With the same names in all, the
 * modules resemble each other, and the script is a twentieth smaller once it is compressed.
 */
module.exports = ({ config, ...file }) =>
  minify({
    ...file,
    reserved: [],
    config: { ...config, mangle: { ...config.mangle, nth_identifier: { get: shortName } } },
  })

function shortName(number) {
  const rounds = Math.floor(number / letters.length)
  return (rounds ? shortName(rounds - 1) : '') + letters[number % letters.length]
}
