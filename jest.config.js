process.env.TZ = 'Europe/Berlin';

const SMOKE_TEST = 'App.smoke.test.tsx';
const SOURCE_FILES = '\\.[jt]sx?$';

const common = {
  moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
  clearMocks: true,
};

const app = {
  ...common,
  setupFiles: ['<rootDir>/src/testing/setup.ts'],
  // These packages ship as ES modules, which Jest has to transform.
  transformIgnorePatterns: [
    '/node_modules/(?!(@?react-native|@?expo|@react-navigation|@shopify|react-redux|standard-navigation|supercluster|kdbush|yoga-layout))',
    '/node_modules/@react-native/babel-preset/',
  ],
};

/** Runs the smoke test with one platform's files and, like a real build, the React Compiler. */
function createSmokeProject(platform) {
  const [babelJest, options] = require(`jest-expo/${platform}/jest-preset`).transform[SOURCE_FILES];
  const caller = { ...options.caller, supportsReactCompiler: true };
  const plugins = [require.resolve('./scripts/support/importToRequire.cjs')];
  return {
    ...app,
    displayName: platform,
    preset: `jest-expo/${platform}`,
    setupFiles: [...app.setupFiles, '<rootDir>/src/testing/smokeSetup.ts'],
    testMatch: [`<rootDir>/src/root/${SMOKE_TEST}`],
    transform: { [SOURCE_FILES]: [babelJest, { ...options, caller, plugins }] },
  };
}

/** @type {import('jest').Config} */
module.exports = {
  // A file's first test also loads React Native, which takes seconds on a busy machine.
  testTimeout: 30_000,
  // On a busy machine, a worker without any leak can take longer than the default 500 ms to exit.
  workerGracefulExitTimeout: 3000,
  // The app logs as it does in development. To see the output: npm run unit -- --silent=false
  silent: true,
  projects: [
    {
      ...app,
      displayName: 'app',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/**/*.test.ts', '<rootDir>/src/**/*.test.tsx'],
      testPathIgnorePatterns: [SMOKE_TEST],
    },
    createSmokeProject('android'),
    createSmokeProject('ios'),
    {
      ...common,
      displayName: 'service',
      testEnvironment: 'node',
      // For some packages, the UMD build is the only one that can be required.
      testEnvironmentOptions: { customExportConditions: ['umd', 'node', 'node-addons'] },
      testMatch: ['<rootDir>/service/**/*.test.ts'],
    },
  ],
};
