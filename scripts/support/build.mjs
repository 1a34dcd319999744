import { run } from './run.mjs';

/** Bundles the app as the journeys need it: dist/journeys, looking for the demo service. */
export const bundleForTests = (platforms, folder) =>
  run('expo', ['export', '--output-dir', folder, ...platforms.flatMap((name) => ['-p', name])], {
    env: { EXPO_PUBLIC_ENVIRONMENT: 'TEST' },
  });
