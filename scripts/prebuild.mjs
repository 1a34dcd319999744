/**
 * Generates the Android and iOS projects and checks what they ask of the user. Works on a temporary
 * copy, because prebuild rewrites package.json and any native folders in the checkout.
 */
import assert from 'node:assert/strict';
import { cpSync, globSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { TEST_SETTINGS } from './support/build.mjs';
import { ROOT, run } from './support/run.mjs';

const ANDROID_PERMISSIONS = [
  'ACCESS_COARSE_LOCATION',
  'ACCESS_FINE_LOCATION',
  'INTERNET',
  'VIBRATE',
];
/** Libraries declare these too; only an explicit removal keeps them out of the merged manifest. */
const REMOVED_PERMISSIONS = [
  'READ_EXTERNAL_STORAGE',
  'READ_PHONE_STATE',
  'SYSTEM_ALERT_WINDOW',
  'WRITE_EXTERNAL_STORAGE',
];
const IOS_USAGE_DESCRIPTIONS = ['NSLocationWhenInUseUsageDescription'];

const project = mkdtempSync(join(tmpdir(), 'prebuild-'));
const read = (pattern) =>
  readFileSync(join(project, globSync(pattern, { cwd: project })[0]), 'utf8');

try {
  for (const name of ['app.config.ts', 'assets', 'package.json', 'plugins']) {
    cpSync(join(ROOT, name), join(project, name), { recursive: true });
  }
  symlinkSync(join(ROOT, 'node_modules'), join(project, 'node_modules'), 'junction');
  const args = ['prebuild', project, '--no-install', '--platform', 'all'];
  const { isDone, output } = await run('expo', args, { env: { ...TEST_SETTINGS, CI: '1' } });
  assert(isDone, output);

  const manifest = read('android/app/src/main/AndroidManifest.xml');
  assert.match(manifest, /configChanges="[^"]*\bnavigation\b/);
  assert.match(manifest, /windowSoftInputMode="adjustResize\|stateUnchanged"/);
  const tags = manifest.match(/<uses-permission [^>]*>/g);
  const listPermissions = (isRemoved) =>
    tags
      .filter((tag) => tag.includes('tools:node="remove"') === isRemoved)
      .map((tag) => /android:name="[^"]*\.(\w+)"/.exec(tag)[1])
      .sort();
  assert.deepEqual(listPermissions(false), ANDROID_PERMISSIONS);
  assert.deepEqual(listPermissions(true), REMOVED_PERMISSIONS);
  assert.match(read('android/app/src/main/**/MainApplication.kt'), /setOkHttpClientFactory/);
  assert.match(read('android/app/src/main/**/MainActivity.kt'), /replaceExtras.*super\.onCreate/s);

  // On Windows, Expo generates no iOS project.
  if (process.platform !== 'win32') {
    const info = read('ios/*/Info.plist');
    const usages = info.match(/NS\w+UsageDescription\w*/g);
    assert.deepEqual(usages?.sort(), IOS_USAGE_DESCRIPTIONS);
    // Without this, iOS ignores the status bar style of the screens.
    assert.match(info, /<key>UIViewControllerBased\w+<\/key>\s*<true\/>/);
    const locales = readFileSync(join(ROOT, 'src/intl/model/locales.ts'), 'utf8');
    for (const [, language] of locales.matchAll(/'([a-z]{2})-[A-Z]{2}'/g)) {
      assert.match(info, new RegExp(`<string>${language}\\b`), `app.config.ts lacks "${language}"`);
    }
    const delegate = read('ios/*/AppDelegate.swift');
    assert.match(delegate, /beginBackgroundTask.*urlCache = nil.*isExcludedFromBackup = true/s);
  }
} finally {
  rmSync(project, { recursive: true });
}
