const { readdirSync, readFileSync } = require('node:fs')
const { dirname, join } = require('node:path')
const { transform, transformIgnorePatterns } = require('jest-expo/jest-preset')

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

module.exports = {
  projects: [
    project('ios', 'jest-expo'),
    { ...project('android', 'jest-expo/android'), testMatch: testsOfCodeThatBranches() },
  ],
  // A slow machine is no fault.
  testTimeout: 90_000,
  // A worker that has grown to a gigabyte takes so long to end that jest reports it as hanging.
  workerIdleMemoryLimit: '400MB',
}

function project(platform, preset) {
  const scripts = '\\.[jt]sx?$'
  const [babelJest, babelOptions] = transform[scripts]
  return {
    displayName: platform,
    preset,
    transform: {
      [scripts]: [babelJest, { ...babelOptions, caller: { ...babelOptions.caller, platform } }],
    },
    moduleNameMapper: { '^#/(.*)$': '<rootDir>/src/$1' },
    testPathIgnorePatterns: ['/node_modules/', '/e2e/', '/dist/', '/android/', '/ios/'],
    transformIgnorePatterns: transformIgnorePatterns.map((pattern) =>
      pattern.replace('(?!', `(?!${moduleOnlyPackages.join('|')}|`),
    ),
    setupFilesAfterEnv: ['./testing/setup.ts'],
  }
}

/** The tests in the folders of the files that tell the two kinds of phones apart. */
function testsOfCodeThatBranches() {
  const source = join(__dirname, 'src')
  const folders = readdirSync(source, { recursive: true })
    .filter((file) => /(?<!\.test|\.web)\.tsx?$/.test(file))
    .filter((file) =>
      /'(ios|android)'|\b(ios|android):/.test(readFileSync(join(source, file), 'utf8')),
    )
    .map(dirname)
  return [...new Set(folders)].map((folder) => `<rootDir>/src/${folder}/*.test.ts?(x)`)
}
