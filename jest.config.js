const expo = require('jest-expo/jest-preset')

/** Packages that come as modules which only a bundler reads. */
const moduleOnlyPackages = ['react-intl', '@formatjs', 'intl-messageformat']

module.exports = {
  preset: 'jest-expo',
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/android/', '/ios/'],
  transformIgnorePatterns: expo.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', `(?!${moduleOnlyPackages.join('|')}|`),
  ),
  setupFilesAfterEnv: ['./testing/setup.ts'],
}
