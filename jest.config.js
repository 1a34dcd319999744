/** @type {import('jest').Config} */
module.exports = {
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/src/**/*.test.ts', '<rootDir>/src/**/*.test.tsx'],
      moduleNameMapper: {
        '^@/(.*)$': '<rootDir>/src/$1',
        // Its build for React Native cannot be required.
        '^react-redux$': '<rootDir>/node_modules/react-redux/dist/cjs/index.js',
      },
      clearMocks: true,
    },
    {
      displayName: 'service',
      testEnvironment: 'node',
      // Some packages ship nothing else that can be required.
      testEnvironmentOptions: { customExportConditions: ['umd', 'node', 'node-addons'] },
      testMatch: ['<rootDir>/service/**/*.test.ts'],
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
      clearMocks: true,
    },
  ],
};
