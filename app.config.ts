import type { ExpoConfig } from 'expo/config'

/**
 * What a build can be given from outside, by environment variables of the same names. docs/release.md
 * lists them. A setting without a default is off until it is set.
 */
const settings = {
  ENV: { kind: oneOf('test', 'dev', 'beta', 'prod'), byDefault: 'dev' },
  BUILD_NUMBER: { kind: wholeNumber, byDefault: '1' },
  API_URL: { kind: webAddress, byDefault: 'http://localhost:4000/graphql' },
  WEB_URL: { kind: webAddress, byDefault: 'http://localhost:4000' },
  TRANSPORT_BANNER_URL: {
    kind: webAddress,
    byDefault: onWebSite('/pictures/banners/night-express.webp'),
  },
  CAMPAIGN_PHONE_URL_PREFIX: {
    kind: webAddress,
    byDefault: onWebSite('/pictures/campaign/phone-'),
  },
  CAMPAIGN_TABLET_URL_PREFIX: {
    kind: webAddress,
    byDefault: onWebSite('/pictures/campaign/tablet-'),
  },
  LINK_HOST: { kind: hostName, byDefault: 'www.voyaro.example' },
  INGENICO_HOSTED_PAYMENT_URL_PREFIX: { kind: webAddress, byDefault: onWebSite('/hosted/') },
  WEB_DOMAIN: { kind: hostName, byDefault: webDomain },
  EMAIL_CUSTOMER_CARE: { kind: emailAddress, byDefault: 'care@voyaro.example' },
  MAP_TILES_URL: { kind: webAddress, byDefault: 'https://tile.openstreetmap.org/{z}/{x}/{y}.png' },
  MAP_TILES_CREDIT: { kind: anyText, byDefault: '© OpenStreetMap contributors' },
  GOOGLE_MAPS_API_KEY_ANDROID: { kind: anyText },
  CUSTOMER_SERVICE_PHONE: { kind: phoneNumber, byDefault: '+44 20 7946 0123' },
  CALLBACK_TIME_ZONE: { kind: anyText, byDefault: 'CET' },
  CUSTOMER_SERVICE_HOURS: { kind: anyText, byDefault: '09:00–17:00' },
  CUSTOMER_SERVICE_HOURS_FRIDAY: { kind: anyText, byDefault: '09:00–14:00 (UTC+1)' },
  CARD_PROCESSOR: { kind: anyText, byDefault: 'Sample Payments Ltd, 1 Example Street, Dublin' },
  RIGHTS_YEAR: { kind: wholeNumber, byDefault: '2019' },
  COMPANY_NAME: { kind: anyText, byDefault: 'Voyaro Sample Travel GmbH' },
  KELMORA_HOLDING_NAME: { kind: anyText, byDefault: 'Kelmora Holdings' },
  KELMORA_WEB_URL: { kind: webAddress, byDefault: 'https://www.kelmora.example' },
  FACEBOOK_URL: { kind: webAddress, byDefault: 'https://facebook.example/voyaro' },
  INSTAGRAM_URL: { kind: webAddress, byDefault: 'https://instagram.example/voyaro' },
  LINKEDIN_URL: { kind: webAddress, byDefault: 'https://linkedin.example/company/voyaro' },
  JOBS_URL: { kind: webAddress, byDefault: 'https://jobs.voyaro.example' },
  EMAIL_JOBS: { kind: emailAddress, byDefault: 'jobs@voyaro.example' },
  CAREERS_PICTURE_URL: {
    kind: webAddress,
    byDefault: onWebSite('/pictures/banners/islands-by-ferry.webp?w=1400&h=900'),
  },
  CAREERS_OFFICE_CITIES: { kind: anyText, byDefault: 'Vienna, Prague, Lisbon' },
  CAREERS_OFFICE_PICTURE_URLS: { kind: listOf(webAddress), byDefault: officePictures },
  CAREERS_OFFICE_LOCATIONS: {
    kind: listOf(location),
    byDefault: '48.208,16.373 50.087,14.421 38.722,-9.139',
  },
  REBATICA_WEB_URL: { kind: webAddress, byDefault: 'https://www.rebatica.example' },
  AURELIS_BANK_ACCOUNT_HOLDER: { kind: anyText, byDefault: 'Aurelis Example Ltd' },
  AURELIS_BANK_IBAN: { kind: anyText, byDefault: 'AT00 0000 0000 0000 0000' },
  AURELIS_BANK_BIC: { kind: anyText, byDefault: 'EXAMPLE0XXX' },
  SIGN_ON_RETURN_URL: { kind: webAddress, byDefault: onWebSite('') },
  REBATICA_LOGIN_URL: { kind: webAddress, byDefault: 'https://www.rebatica.example/login' },
  AURELIS_FLIGHT_PHONE: { kind: phoneNumber, byDefault: '+44 20 7946 0456' },
  AURELIS_SIGNATORY: { kind: anyText, byDefault: 'The Voyaro team' },
  AURELIS_URL: { kind: webAddress, byDefault: 'https://www.aurelis.example' },
  TEST_TOKEN_CASHBACK_USER: { kind: anyText, forTesters: 'session-of-ben' },
  TEST_TOKEN_AURELIS_VIP: { kind: anyText, forTesters: 'session-of-emil' },
  TEST_TOKEN_MARKETER_AT: { kind: anyText, forTesters: 'session-of-clara' },
  TEST_TOKEN_MARKETER_GB: { kind: anyText, forTesters: 'session-of-liam' },
  APP_STORE_URL: { kind: webAddress },
  UPDATE_URL: { kind: webAddress },
  UPDATE_CERTIFICATE: { kind: anyText },
  CODE_PUSH_DEPLOYMENT_KEY_IOS: { kind: anyText },
  CODE_PUSH_DEPLOYMENT_KEY_ANDROID: { kind: anyText },
  AMPLITUDE_ENABLED: { kind: anyText },
  AMPLITUDE_API_KEY: { kind: anyText },
  SENTRY_DSN: { kind: webAddress },
  SENTRY_ORG: { kind: anyText },
  SENTRY_PROJECT: { kind: anyText },
} satisfies Record<string, Setting>

interface Setting {
  /** Says what is wrong with a text, if anything. */
  kind: (text: string) => string | undefined
  /** A text, or how to make it from the settings that stand before this one. */
  byDefault?: string | ((earlier: Record<string, string>) => string)
  /** The default of a setting that only "dev" and "beta" builds have: others drop it even if it is set. */
  forTesters?: string
}

type Name = keyof typeof settings
type NameWithDefault = {
  [N in Name]: (typeof settings)[N] extends { byDefault: unknown } ? N : never
}[Name]

export type BuildSettings = Record<NameWithDefault, string> &
  Partial<Record<Exclude<Name, NameWithDefault>, string>>

/** Reads the settings; a wrong one ends the build with its name. */
export function readBuildSettings(environment: Record<string, string | undefined>): BuildSettings {
  const problems: string[] = []
  const values: Record<string, string> = {}
  for (const [name, { kind, forTesters, byDefault = forTesters }] of Object.entries<Setting>(
    settings,
  )) {
    if (forTesters && values.ENV !== 'dev' && values.ENV !== 'beta') continue
    const text =
      environment[name] || (typeof byDefault === 'function' ? byDefault(values) : byDefault)
    if (!text) continue
    const problem = kind(text)
    if (problem) problems.push(`Build setting ${name} ${problem}, but is "${text}".`)
    values[name] = text
  }
  problems.push(...findGaps(environment))
  if (problems.length) throw new Error(problems.join('\n'))
  return values as BuildSettings
}

/** A setting, the one that it cannot do without, and why. */
const companions = [
  ['UPDATE_URL', 'UPDATE_CERTIFICATE', 'updates must be signed'],
  ['UPDATE_URL', 'ENV', 'an update must not turn a release into a build for developers'],
  ['UPDATE_CERTIFICATE', 'UPDATE_URL', 'the certificate has nothing to check'],
  ['SENTRY_ORG', 'SENTRY_PROJECT', 'the source maps need both'],
  ['SENTRY_PROJECT', 'SENTRY_ORG', 'the source maps need both'],
] as const

const ownInReleases = [
  'API_URL',
  'WEB_URL',
  'LINK_HOST',
  // The default is a sample page, which takes the web site's name from the end of all payments.
  'INGENICO_HOSTED_PAYMENT_URL_PREFIX',
  'GOOGLE_MAPS_API_KEY_ANDROID',
]

/** Customers pay to that account, dial these numbers and hold that company to its word. */
const ownForCustomers = [
  'AURELIS_BANK_ACCOUNT_HOLDER',
  'AURELIS_BANK_IBAN',
  'AURELIS_BANK_BIC',
  'CUSTOMER_SERVICE_PHONE',
  'AURELIS_FLIGHT_PHONE',
  'COMPANY_NAME',
  'KELMORA_HOLDING_NAME',
]

/** What is wrong with the settings as a whole. Defaults do not count here. */
function findGaps(given: Record<string, string | undefined>) {
  const gaps = companions
    .filter(([name, companion]) => given[name] && !given[companion])
    .map(([, companion, reason]) => `${companion} is missing: ${reason}`)
  if (given.ENV === 'beta' || given.ENV === 'prod') {
    const demanded = given.ENV === 'prod' ? [...ownInReleases, ...ownForCustomers] : ownInReleases
    for (const name of demanded) {
      const text = given[name]
      if (!text) gaps.push(`${name} is missing: a release needs its own`)
      else if (/^http:/i.test(text) && !isSecure(text))
        gaps.push(`${name} must be https in a release`)
    }
  }
  return gaps.map((gap) => `Build setting ${gap}.`)
}

/** What goes to the device itself passes no network. */
function isSecure(address: string) {
  const { protocol = '', hostname = '' } = URL.canParse(address) ? new URL(address) : {}
  return protocol === 'https:' || /^((.+\.)?localhost|127(\.\d+){3}|\[::1\])$/.test(hostname)
}

function onWebSite(path: string) {
  return ({ WEB_URL = '' }: Record<string, string>) => WEB_URL.replace(/\/$/, '') + path
}

/**
 * A payment page whose address holds this name has ended. The embedded backend serves the web site
 * and the payment pages under one name, which therefore cannot tell them apart.
 */
function webDomain(earlier: Record<string, string>) {
  const { WEB_URL = '', LINK_HOST = '', INGENICO_HOSTED_PAYMENT_URL_PREFIX = '' } = earlier
  const host = URL.canParse(WEB_URL) ? new URL(WEB_URL).hostname : ''
  return INGENICO_HOSTED_PAYMENT_URL_PREFIX.includes(host) ? LINK_HOST : host
}

function officePictures(earlier: Record<string, string>) {
  return ['vienna', 'prague', 'lisbon']
    .map((city) => onWebSite(`/pictures/towns/${city}.webp?w=780&h=600`)(earlier))
    .join(' ')
}

function listOf(kind: Setting['kind']) {
  return (text: string) => {
    const problem = text.split(' ').map(kind).find(Boolean)
    return problem && `is a list with one blank between its entries, and each ${problem}`
  }
}

function location(text: string) {
  const [, latitude, longitude] = /^-?(\d+(?:\.\d+)?),-?(\d+(?:\.\d+)?)$/.exec(text) ?? []
  return Number(latitude) <= 90 && Number(longitude) <= 180
    ? undefined
    : 'must be a latitude and a longitude such as 48.2,16.4'
}

function oneOf(...choices: string[]) {
  return (text: string) =>
    choices.includes(text) ? undefined : `must be one of ${choices.join(', ')}`
}

function webAddress(text: string) {
  return /^https?:\/\/[^\s/]+/.test(text) && URL.canParse(text)
    ? undefined
    : 'must be a web address (http or https)'
}

function wholeNumber(text: string) {
  return /^[1-9]\d{0,8}$/.test(text) ? undefined : 'must be a whole number from 1 on'
}

function hostName(text: string) {
  return /^[a-z0-9.-]+(:\d+)?$/i.test(text) ? undefined : 'must be a host name'
}

function emailAddress(text: string) {
  return /^[^\s@]+@[^\s@]+$/.test(text) ? undefined : 'must be an e-mail address'
}

function phoneNumber(text: string) {
  return /^\+\d[\d ]+$/.test(text) ? undefined : 'must be a phone number such as +43 1 234567'
}

function anyText() {
  return undefined
}

/** Over-the-air updates: only signed ones, and none in tests. */
function updateService(settings: BuildSettings): Pick<ExpoConfig, 'updates' | 'runtimeVersion'> {
  if (settings.ENV === 'test' || !settings.UPDATE_URL) return { updates: { enabled: false } }
  return {
    updates: {
      url: settings.UPDATE_URL,
      codeSigningCertificate: settings.UPDATE_CERTIFICATE,
      codeSigningMetadata: { keyid: 'main', alg: 'rsa-v1_5-sha256' },
    },
    // An update fits the version of the app it was made for: new native code needs a new version.
    runtimeVersion: { policy: 'appVersion' },
  }
}

/** The font files, under the family names that src/ui/fonts.ts uses. */
const fonts = [
  { family: 'Poppins-Light', weight: 300, path: poppins('300Light') },
  { family: 'Poppins-Regular', weight: 400, path: poppins('400Regular') },
  { family: 'Poppins-Italic', weight: 400, path: poppins('400Regular_Italic'), style: 'italic' },
  { family: 'Poppins-Medium', weight: 500, path: poppins('500Medium') },
  { family: 'Poppins-SemiBold', weight: 600, path: poppins('600SemiBold') },
  { family: 'Poppins-Bold', weight: 700, path: poppins('700Bold') },
  { family: 'Mulish-Regular', weight: 400, path: mulish('400Regular') },
  { family: 'Mulish-Medium', weight: 500, path: mulish('500Medium') },
  { family: 'Mulish-MediumItalic', weight: 500, path: mulish('500Medium_Italic'), style: 'italic' },
  { family: 'Mulish-SemiBold', weight: 600, path: mulish('600SemiBold') },
  { family: 'Mulish-Bold', weight: 700, path: mulish('700Bold') },
  { family: 'Mulish-ExtraBold', weight: 800, path: mulish('800ExtraBold') },
  {
    family: 'Lora-Regular',
    weight: 400,
    path: '@expo-google-fonts/lora/400Regular/Lora_400Regular.ttf',
  },
]

function mulish(cut: string) {
  return `@expo-google-fonts/mulish/${cut}/Mulish_${cut}.ttf`
}

function poppins(cut: string) {
  return `@expo-google-fonts/poppins/${cut}/Poppins_${cut}.ttf`
}

/** As in src/ui/theme.ts. */
const brandColour = '#40B5A8'

/** The pages of the public site that open in the app, alone or behind a language such as /de. */
const linkedPaths = ['/detail', '/dl/.*', '/registrationConfirmation'].flatMap((path) => [
  path,
  `/.*${path}`,
])

/** As in src/i18n/languages.ts. */
const languages = 'en de it be cs es fi mk nb pl pt-PT pt-BR sv sl ru'.split(' ')

/** The project's template and some libraries ask for these on their own. */
const unusedPermissions = [
  'READ_EXTERNAL_STORAGE',
  'WRITE_EXTERNAL_STORAGE',
  'SYSTEM_ALERT_WINDOW',
  'VIBRATE',
  'USE_BIOMETRIC',
  'USE_FINGERPRINT',
]

/**
 * What the app sends out, by the names of Apple's store, which shows it to people. None of it serves to
 * follow anyone through other apps.
 */
const collectedData = [
  {
    linkedToPerson: true,
    purposes: ['AppFunctionality'],
    types: [
      'Name',
      'EmailAddress',
      'PhoneNumber',
      'PhysicalAddress',
      'PaymentInfo',
      'CustomerSupport',
      'OtherUserContent',
      // Gender, birthday and the ages of children.
      'OtherDataTypes',
    ],
  },
  {
    linkedToPerson: true,
    purposes: ['AppFunctionality', 'Analytics'],
    types: ['PurchaseHistory'],
  },
  {
    linkedToPerson: false,
    purposes: ['Analytics'],
    types: ['DeviceID', 'ProductInteraction', 'SearchHistory'],
  },
  {
    // A report names the booking that has failed, and all reports from a device carry the same sign.
    linkedToPerson: true,
    purposes: ['AppFunctionality'],
    types: ['CrashData', 'PerformanceData', 'OtherDiagnosticData'],
  },
].flatMap(({ linkedToPerson, purposes, types }) =>
  types.map((type) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
    NSPrivacyCollectedDataTypeLinked: linkedToPerson,
    NSPrivacyCollectedDataTypeTracking: false,
    NSPrivacyCollectedDataTypePurposes: purposes.map(
      (purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`,
    ),
  })),
)

/** Sends the source maps of each build to the crash reporter, with SENTRY_AUTH_TOKEN. */
function sourceMapUpload({ SENTRY_ORG, SENTRY_PROJECT }: BuildSettings): [string, object][] {
  if (!SENTRY_PROJECT) return []
  return [['@sentry/react-native/expo', { organization: SENTRY_ORG, project: SENTRY_PROJECT }]]
}

/** Xcode names its configuration. Gradle has the code prepared without what developers need. */
function isStoreBuild({ CONFIGURATION }: NodeJS.ProcessEnv, command: string) {
  if (CONFIGURATION) return !CONFIGURATION.includes('Debug')
  return command.includes('export:embed') && command.includes('--dev false')
}

if (!process.env.ENV && isStoreBuild(process.env, process.argv.join(' '))) {
  throw new Error(
    'Build setting ENV is missing: without it, a release would be a build for developers, with the sessions of testers. docs/release.md lists the settings.',
  )
}

const buildSettings = readBuildSettings(process.env)

const config: ExpoConfig = {
  name: 'Voyaro',
  slug: 'voyaro',
  version: '1.0.0',
  // Only the card kit listens to it: a bank's own check returns to the app by this scheme.
  scheme: 'voyaro',
  icon: './assets/icon.png',
  // Tablets turn with their user, on Android once src/platform/start/orientation.ts says so.
  orientation: 'portrait',
  ios: {
    supportsTablet: true,
    bundleIdentifier: 'com.voyaro.app',
    buildNumber: buildSettings.BUILD_NUMBER,
    infoPlist: {
      // iOS tells an app only of those languages of its user that the app has named.
      CFBundleLocalizations: languages,
      // And only of those other apps whether they are installed.
      LSApplicationQueriesSchemes: ['comgooglemaps'],
      // Only a page in a web view may want these. Apple asks for a reason as soon as a library could, and
      // iOS closes the app where one is missing.
      NSCameraUsageDescription:
        'Voyaro takes no pictures itself. A page for a payment or a flight may ask you for one, such as of a document.',
      NSPhotoLibraryUsageDescription:
        'Voyaro reads none of your pictures itself. A page for a payment or a flight may ask you to choose one, such as of a document.',
      NSPhotoLibraryAddUsageDescription:
        'Voyaro adds no pictures itself. You can keep one from a page for a payment or a flight, such as of a ticket.',
      NSMicrophoneUsageDescription:
        'Voyaro records no sound itself. A page for a payment or a flight may ask you for a video, such as of a document.',
    },
    // It encrypts nothing but its connections.
    config: { usesNonExemptEncryption: false },
    privacyManifests: { NSPrivacyCollectedDataTypes: collectedData },
    associatedDomains: [`applinks:${buildSettings.LINK_HOST}`],
  },
  android: {
    package: 'com.voyaro.app',
    versionCode: Number(buildSettings.BUILD_NUMBER),
    blockedPermissions: unusedPermissions.map((name) => `android.permission.${name}`),
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      monochromeImage: './assets/adaptive-icon.png',
      backgroundColor: brandColour,
    },
    intentFilters: [
      {
        action: 'VIEW',
        category: ['BROWSABLE', 'DEFAULT'],
        // Android asks the site whether its links belong to this app.
        autoVerify: true,
        data: linkedPaths.map((path) => ({
          scheme: 'https',
          host: buildSettings.LINK_HOST,
          pathPattern: path,
        })),
      },
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  experiments: { reactCompiler: true },
  plugins: [
    // Built with Xcode 27, an app without scenes closes at launch. Expo 58 has them by itself.
    ['expo-build-properties', { ios: { enableSceneSupport: true } }],
    ...sourceMapUpload(buildSettings),
    [
      'expo-font',
      {
        // iOS finds a font by the name inside its file, Android by the name given here.
        ios: { fonts: fonts.map(({ path }) => path) },
        android: {
          fonts: fonts.map(({ family, ...definition }) => ({
            fontFamily: family,
            fontDefinitions: [definition],
          })),
        },
      },
    ],
    [
      'expo-splash-screen',
      { image: './assets/splash.png', imageWidth: 175, backgroundColor: brandColour },
    ],
    ['@stripe/stripe-react-native', {}],
    ['react-native-maps', { androidGoogleMapsApiKey: buildSettings.GOOGLE_MAPS_API_KEY_ANDROID }],
    '@react-native-community/datetimepicker',
    'expo-image',
    './plugins/withLauncherActivity',
    './plugins/withWebViewFileProvider',
    // None of the languages runs from right to left, whatever that of the phone does.
    ['expo-localization', { supportsRTL: false }],
    // The app asks for no face or fingerprint.
    ['expo-secure-store', { faceIDPermission: false }],
    [
      './plugins/withDeploymentKeys',
      {
        ios: buildSettings.CODE_PUSH_DEPLOYMENT_KEY_IOS,
        android: buildSettings.CODE_PUSH_DEPLOYMENT_KEY_ANDROID,
      },
    ],
  ],
  ...updateService(buildSettings),
  extra: buildSettings,
}

export default config
