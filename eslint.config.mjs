import tseslint from 'typescript-eslint'
import importX from 'eslint-plugin-import-x'
import reactHooks from 'eslint-plugin-react-hooks'
import { createTypeScriptImportResolver } from 'eslint-import-resolver-typescript'

/** The rooms of the house from the roof down: a room may import only from those that stand after it. */
const rooms = [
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

const importsRunDownhill = rooms.slice(1).map((room, index) => ({
  target: `./src/${room}`,
  from: rooms.slice(0, index + 1).map((above) => `./src/${above}`),
  message: `src/${room} stands below: imports run downhill only (the order is in eslint.config.mjs).`,
}))

export default tseslint.config(
  {
    ignores: ['**/node_modules/', 'dist/', 'android/', 'ios/', '.expo/', 'src/api/schema/*.d.ts'],
  },
  ...tseslint.configs.recommended,
  {
    files: ['**/*.{ts,tsx,js,mjs,cjs}'],
    plugins: { 'import-x': importX, 'react-hooks': reactHooks },
    settings: {
      'import-x/resolver-next': [createTypeScriptImportResolver({ alwaysTryTypes: true })],
    },
    rules: {
      ...reactHooks.configs.flat['recommended-latest'].rules,
      'import-x/no-cycle': ['error', { ignoreExternal: true }],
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
