import type { ExpoConfig } from 'expo/config';

const {
  EXPO_PUBLIC_ENVIRONMENT: environment,
  EXPO_PUBLIC_SERVERS: servers,
  NODE_ENV,
} = process.env;
const isNamed = environment === 'DEVELOPMENT' || environment === 'TEST';

// As the app itself decides: a bundle that is neither is for production.
if (!servers && (environment === 'PRODUCTION' || (!isNamed && NODE_ENV === 'production'))) {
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
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-icon.png',
      monochromeImage: './assets/adaptive-icon-monochrome.png',
      backgroundColor: '#38444D',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  plugins: [
    'expo-localization',
    'expo-secure-store',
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
  ],
  // Without granular chunks, all code that two screens share is loaded before the sign-in form.
  experiments: { chunking: { mode: 'granular' }, reactCompiler: true },
};

export default config;
