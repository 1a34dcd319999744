import { run } from './run.mjs';

/** For bundles that are only tried out: they look for the demo service, whatever `.env.local` says. */
export const TEST_SETTINGS = { EXPO_PUBLIC_ENVIRONMENT: 'TEST', EXPO_NO_DOTENV: '1' };

/** Bundles the app for the end-to-end tests: dist/e2e. */
export const bundleForTests = (platforms) => {
  const targets = platforms.flatMap((name) => ['-p', name]);
  return run('expo', ['export', '--output-dir', 'dist/e2e', ...targets], {
    env: TEST_SETTINGS,
  });
};
