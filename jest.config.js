const expo = require('jest-expo/jest-preset')

/** Packages that come as modules which only a bundler reads. */
const moduleOnlyPackages = [
  'react-intl',
  '@formatjs',
  'intl-messageformat',
  'supercluster',
  'kdbush',
  'htmlparser2',
  'domhandler',
  'domutils',
  'domelementtype',
  'dom-serializer',
  'entities',
  '@shopify/flash-list',
]

const scripts = '\\.[jt]sx?$'
const [babelJest, babelOptions] = expo.transform[scripts]

module.exports = {
  preset: 'jest-expo',
  transform: {
    [scripts]: [
      babelJest,
      { ...babelOptions, plugins: [require.resolve('./testing/lazyImports.js')] },
    ],
  },
  moduleNameMapper: { '^#/(.*)$': '<rootDir>/src/$1' },
  testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/android/', '/ios/'],
  transformIgnorePatterns: expo.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', `(?!${moduleOnlyPackages.join('|')}|`),
  ),
  setupFilesAfterEnv: ['./testing/setup.ts'],
  // A slow machine is no fault.
  testTimeout: 30_000,
}
