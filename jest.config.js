process.env.TZ ??= 'Europe/Berlin';

const common = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  clearMocks: true,
};

/** @type {import('jest').Config} */
module.exports = {
  // The first test of a file also loads React Native, which takes a busy machine seconds.
  testTimeout: 30_000,
  // The app logs as in development. To read that, or your own: npm run unit -- --silent=false
  silent: true,
  projects: [
    {
      ...common,
      displayName: 'app',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/**/*.test.ts', '<rootDir>/src/**/*.test.tsx'],
      // These packages come as modules, which the tests cannot load as they are.
      transformIgnorePatterns: [
        '/node_modules/(?!(@?react-native|@?expo|@react-navigation|@shopify|react-redux|standard-navigation))',
        '/node_modules/@react-native/babel-preset/',
      ],
    },
    {
      ...common,
      displayName: 'service',
      testEnvironment: 'node',
      // Some packages ship nothing else that can be required.
      testEnvironmentOptions: { customExportConditions: ['umd', 'node', 'node-addons'] },
      testMatch: ['<rootDir>/service/**/*.test.ts'],
    },
  ],
};
