import { run } from './run.mjs';

/** Test bundles use the demo service, whatever `.env.local` says. */
export const TEST_SETTINGS = { EXPO_PUBLIC_ENVIRONMENT: 'TEST', EXPO_NO_DOTENV: '1' };

/** Bundles the app into dist/e2e for the end-to-end tests. */
export const bundleForTests = (platforms) => {
  const targets = platforms.flatMap((name) => ['-p', name]);
  return run('expo', ['export', '--output-dir', 'dist/e2e', ...targets], {
    env: TEST_SETTINGS,
  });
};
