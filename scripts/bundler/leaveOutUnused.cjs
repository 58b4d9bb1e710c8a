/** What a package imports for a service that the app does not ask of it in a browser. */
const unusedInBrowsers = {
  // The tabs do without it there, also when it is at hand.
  '@react-navigation/bottom-tabs': ['react-native-screens'],
  // `Animated.SectionList`
  'react-native-web': ['./components/AnimatedSectionList'],
}

module.exports = function leaveOutUnused(context, name, platform) {
  const importer = context.originModulePath.replaceAll('\\', '/')
  const isUnused = ([owner, names]) =>
    names.includes(name) && importer.includes(`/node_modules/${owner}/`)
  return platform === 'web' && Object.entries(unusedInBrowsers).some(isUnused)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform)
}
