import type { ExpoConfig } from 'expo/config';

const {
  EXPO_PUBLIC_ENVIRONMENT: environment,
  EXPO_PUBLIC_SERVERS: servers,
  EXPO_PUBLIC_GOOGLE_MAPS_KEY_ANDROID: androidGoogleMapsApiKey,
  EXPO_PUBLIC_GOOGLE_MAPS_KEY_IOS: iosGoogleMapsApiKey,
  GOOGLE_SERVICES_FILE: googleServicesFile,
  NODE_ENV,
} = process.env;

// Mirrors `getEnvironment` in src/core/config.ts.
const isProduction =
  environment === 'PRODUCTION' ||
  (NODE_ENV === 'production' && environment !== 'DEVELOPMENT' && environment !== 'TEST');

function hasSignInServer(json = ''): boolean {
  try {
    return Boolean(JSON.parse(json).prod.keycloak);
  } catch {
    return false;
  }
}

if (isProduction && !hasSignInServer(servers)) {
  throw new Error(
    'A production build needs the addresses of its servers: set EXPO_PUBLIC_SERVERS (see .env.example).',
  );
}

const config: ExpoConfig = {
  name: 'ROVANTA.mobile',
  slug: 'rovanta-mobile',
  scheme: 'rovanta',
  version: '1.0.0',
  orientation: 'default',
  userInterfaceStyle: 'automatic',
  icon: './assets/icon.png',
  ios: { bundleIdentifier: 'com.halvex.business', buildNumber: '1', supportsTablet: true },
  android: {
    package: 'com.halvex.business',
    versionCode: 1,
    googleServicesFile,
    // Added by libraries and the project template, but never used.
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.READ_PHONE_STATE',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'android.permission.WRITE_EXTERNAL_STORAGE',
    ],
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      monochromeImage: './assets/adaptive-icon-monochrome.png',
      backgroundColor: '#38444D',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    [
      'expo-localization',
      {
        // The languages of src/intl/model/locales.ts. Without them, iPhones take the app for an
        // English one: text menus and place names on the map are English, and so is the order of names.
        supportedLocales: {
          ios: ['cs', 'da', 'de', 'en', 'es', 'fr', 'hu', 'it', 'nl', 'pl', 'pt-PT', 'sv'],
        },
        // Otherwise Android mirrors most of the app on phones in Arabic or Hebrew.
        supportsRTL: false,
      },
    ],
    [
      // Also declares Android's fine and coarse location permissions.
      'expo-location',
      {
        locationWhenInUsePermission: 'Your location is used to show where you are on the map.',
        locationAlwaysAndWhenInUsePermission: false,
        locationAlwaysPermission: false,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    // With enforced contrast, Android ignores `setNavigationBar`.
    ['expo-navigation-bar', { enforceContrast: false }],
    [
      'expo-notifications',
      {
        color: '#38444D',
        // Created in src/platform/push.ts.
        defaultChannel: 'default',
        icon: './assets/notification-icon.png',
        // Must match the push environment that src/push/effects/lookups.ts registers with.
        mode: environment === 'TEST' ? 'development' : 'production',
      },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-sqlite',
    [
      'expo-splash-screen',
      {
        image: './assets/splash.png',
        imageWidth: 100,
        backgroundColor: '#FFFFFF',
        dark: { image: './assets/splash-dark.png', backgroundColor: '#181E22' },
      },
    ],
    ['react-native-maps', { androidGoogleMapsApiKey, iosGoogleMapsApiKey }],
    './plugins/withBackgroundTime',
    './plugins/withFreshIntent',
    './plugins/withHttpClients',
    './plugins/withKeyboards',
    './plugins/withPrivateData',
  ],
  // Without granular chunks, all code that two screens share is loaded before the sign-in form.
  experiments: { chunking: { mode: 'granular' }, reactCompiler: true },
};

export default config;
