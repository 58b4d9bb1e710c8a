/*
 * Sets the lint rules for the whole repository and turns two facts about the app into checks: the
 * order of its layers, and what the engine on phones lacks. Both are kept as plain lists above the
 * configuration, from which the restricted paths, globals and properties are built. Entries apply
 * from top to bottom, and for a file that several of them match, the later setting of a rule
 * replaces the earlier one.
 */
import tseslint from 'typescript-eslint'
import importX from 'eslint-plugin-import-x'
import reactHooks from 'eslint-plugin-react-hooks'
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript'
import { importsFromRoot } from './scripts/importsFromRoot.mjs'

/** The layers of the app from the top down: each may import only from those that stand after it. */
const layers = [
  'app',
  'home',
  'results',
  'payment',
  'support',
  'club',
  'transport',
  'booking_details',
  'details',
  'checkout',
  'booking_operations',
  'rooms',
  'search',
  'bookings',
  'account',
  'display',
  'api',
  'ui',
  'session',
  'navigation',
  'i18n',
  'reporting',
  'platform',
]

/**
 * Without the first layer, each index is one lower than in `layers`, so the slice up to `index +
 * 1` holds just the layers above. For "home" (index 0) that is "app"; for "results" (index 1) it
 * is "app" and "home". "app" needs no zone, as nothing stands above it. A folder that is not in
 * the list is not checked, so a new one has to be entered at its place.
 */
const importsRunDownhill = layers.slice(1).map((layer, index) => ({
  target: `./src/${layer}`,
  from: layers.slice(0, index + 1).map((above) => `./src/${above}`),
  message: `src/${layer} stands below: imports run downhill only (the order is in eslint.config.mjs).`,
}))

/**
 * Used twice: as bare globals, and with `globalThis.` in front among the properties, since the
 * rule for globals is given only the bare names.
 */
const onlyInBrowsers = [
  'document',
  'window',
  'localStorage',
  'sessionStorage',
  'crypto',
  'history',
  'location',
  'navigator',
]

/** src/platform/start/polyfills.ts adds Locale, PluralRules and RelativeTimeFormat to their Intl. */
const notOnPhones = [
  'toSorted',
  'toReversed',
  'toSpliced',
  'with',
  'Object.groupBy',
  'Map.groupBy',
  'Array.fromAsync',
  'Intl.DisplayNames',
  'Intl.DurationFormat',
  'Intl.ListFormat',
  'Intl.Segmenter',
  'Intl.supportedValuesOf',
  ...onlyInBrowsers.map((name) => `globalThis.${name}`),
]

/**
 * An entry with nothing but `ignores` leaves those paths out of linting altogether. Beside
 * `files`, as further down, `ignores` only narrows its own entry.
 */
export default tseslint.config(
  {
    ignores: ['**/node_modules/', 'dist/', 'android/', 'ios/', '.expo/', 'src/api/schema/*.d.ts'],
  },
  ...tseslint.configs.recommended,
  {
    files: ['**/*.{ts,tsx,js,mjs,cjs}'],
    plugins: {
      'import-x': importX,
      'react-hooks': reactHooks,
      house: { rules: { 'imports-from-root': importsFromRoot } },
    },
    settings: {
      'import-x/resolver-next': [createTypeScriptImportResolver({ alwaysTryTypes: true })],
    },
    rules: {
      ...reactHooks.configs.flat['recommended-latest'].rules,
      'import-x/no-cycle': ['error', { ignoreExternal: true }],
      'house/imports-from-root': 'error',
      'import-x/no-duplicates': 'error',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', varsIgnorePattern: '^_' },
      ],
      '@typescript-eslint/consistent-type-imports': [
        'error',
        { fixStyle: 'inline-type-imports', disallowTypeAnnotations: false },
      ],
    },
  },
  {
    files: ['src/**'],
    ignores: ['**/*.test.*'],
    rules: {
      'import-x/no-restricted-paths': [
        'error',
        {
          zones: [
            ...importsRunDownhill,
            {
              target: './src',
              from: ['./backend', './testing'],
              message: 'The app knows the backend by its address alone.',
            },
          ],
        },
      ],
    },
  },
  {
    // What also runs on phones: their engine is no browser, and lacks some of the newer JavaScript.
    files: ['src/**'],
    ignores: ['**/*.test.*', '**/*.web.*'],
    rules: {
      'no-restricted-globals': [
        'error',
        ...onlyInBrowsers.map((name) => ({ name, message: 'Phones lack it: write a .web twin.' })),
      ],
      'no-restricted-properties': [
        'error',
        ...notOnPhones.map((name) => {
          // Reversed, the property comes first whether or not an object is named. "Object.groupBy"
          // gives `groupBy` on `Object`; "toSorted" gives no object, which forbids the property on
          // any object.
          const [property, object] = name.split('.').reverse()
          return { object, property, message: "The phones' engine lacks it." }
        }),
      ],
    },
  },
  {
    // The tools that read these files load them as CommonJS.
    files: ['**/*.config.js'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  {
    files: ['src/**', 'index.ts'],
    rules: {
      // Pictures and fonts are required, as the bundler asks.
      '@typescript-eslint/no-require-imports': 'off',
    },
  },
)
