import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { ROOT, run } from './run.mjs';

const MODULES = join(ROOT, 'node_modules');

const readPackages = (file) => JSON.parse(readFileSync(join(ROOT, file), 'utf8')).packages;

/** Compares npm's record of installed packages with the lockfile. */
function arePackagesInstalled() {
  const record = 'node_modules/.package-lock.json';
  if (!existsSync(join(ROOT, record)) || !existsSync(join(MODULES, '.bin', 'node'))) return false;
  const present = readPackages(record);
  return Object.entries(readPackages('package-lock.json')).every(
    ([path, { optional, version }]) => !path || optional || present[path]?.version === version,
  );
}

/** Installs the packages if any are missing. Exits if that fails. */
export async function installPackages() {
  if (arePackagesInstalled()) return;
  console.log('Installing packages. This takes a minute or two, the first time only.');
  const command = existsSync(MODULES) ? ['install', '--no-save'] : ['ci'];
  const args = [...command, '--no-audit', '--no-fund', '--loglevel=error'];
  const { isDone } = await run('npm', args, { stdio: 'inherit' });
  if (isDone) return;
  console.error('npm could not install the packages: see above.');
  process.exit(1);
}

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/** Some systems ship a stub that only prints installation instructions. */
const isBrowser = (path) => spawnSync(path, ['--version'], { stdio: 'ignore' }).status === 0;

/** The path of the system's Chromium, if there is one. */
export function findChromium() {
  const folders = process.env.PATH?.split(delimiter) ?? [];
  const paths = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
  return [process.env.CHROMIUM_PATH ?? '', ...paths].find(
    (path) => existsSync(path) && isBrowser(path),
  );
}

/** Installs a browser for the end-to-end tests if there is none. Call `installPackages` first. */
export async function installChromium() {
  if (findChromium()) return;
  console.log('Installing Chromium for the end-to-end tests.');
  const hasPackageManager = process.getuid?.() === 0 && existsSync('/usr/bin/apt-get');
  if (hasPackageManager) {
    await run('apt-get', ['update']);
    await run('apt-get', ['install', '-y', 'chromium'], {
      env: { DEBIAN_FRONTEND: 'noninteractive' },
    });
    if (findChromium()) return;
  }
  const libraries = hasPackageManager ? ['--with-deps'] : [];
  const { isDone, output } = await run('playwright', ['install', ...libraries, 'chromium']);
  if (!isDone) console.error(`No Chromium could be installed.\n${output}`);
}
