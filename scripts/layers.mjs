/**
 * Checks the imports in src/ against "Layers" in ARCHITECTURE.md, and its file names for pairs that
 * differ only in case. Biome checks for cycles.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, posix, sep } from 'node:path';
import { ROOT } from './support/run.mjs';

const FEATURES = '*';
const FOLDER_ORDER = [
  ['core'],
  ['vocabulary'],
  ['platform'],
  ['theme', 'server'],
  ['intl'],
  ['ui', 'account'],
  ['navigation'],
  ['sync'],
  [FEATURES],
  ['root'],
];
const FOLDERS_WITHOUT_LAYERS = ['core', 'platform', 'vocabulary', 'theme', 'root'];

/** What each layer may import. The `ui` folder counts as a layer of its own. */
const LAYERS = new Map([
  ['model', ['model']],
  ['state', ['model', 'state']],
  ['effects', ['model', 'state', 'effects']],
  ['ui', ['model', 'ui']],
  ['widgets', ['model', 'state', 'ui', 'widgets']],
  ['screens', ['model', 'state', 'ui', 'widgets', 'screens']],
]);

/** `from '...'`, `import '...'`, `import('...')` and `require('...')` of the project's own files. */
const IMPORT = /\b(?:from |import |import\(|require\()\s*'((?:@|\.\.?)\/[^']+)'/g;
const COMMENT = /^\s*(?:\/\/.*|\/\*[\s\S]*?\*\/)/gm;

const findRank = (folder) => FOLDER_ORDER.findIndex((folders) => folders.includes(folder));

/** `path` is relative to src/. */
function locate(path) {
  const [folder, subfolder] = path.split('/');
  const isFeature = findRank(folder) < 0;
  return {
    folder,
    isFeature,
    isTest: folder === 'testing' || /\.(test|bench)(\.tsx?)?$/.test(path),
    layer: [folder, subfolder].find((name) => LAYERS.has(name)),
    rank: findRank(isFeature ? FEATURES : folder),
  };
}

function findViolation(from, to) {
  if (to.isTest) return 'only tests may import test code';
  const arePeers = from.folder === to.folder || (from.isFeature && to.isFeature);
  if (!arePeers && to.rank >= from.rank) return `${from.folder}/ may not import ${to.folder}/`;
  if (from.layer && to.layer && !LAYERS.get(from.layer).includes(to.layer)) {
    return `${from.layer} may not import ${to.layer}`;
  }
}

function checkFile(path) {
  const from = locate(path);
  if (from.isTest) return [];
  if (!from.layer && !FOLDERS_WITHOUT_LAYERS.includes(from.folder)) {
    return [`src/${path}: belongs in model/, state/, effects/, widgets/ or screens/`];
  }
  const code = readFileSync(join(ROOT, 'src', path), 'utf8').replace(COMMENT, '');
  return [...code.matchAll(IMPORT)].flatMap(([, specifier]) => {
    const target = specifier.startsWith('@/')
      ? posix.normalize(specifier.slice(2))
      : posix.join('/src', posix.dirname(path), specifier).replace(/^\/src\//, '');
    // What is left with a leading slash lies outside src/, such as an asset.
    const violation = !target.startsWith('/') && findViolation(from, locate(target));
    return violation ? [`src/${path}: ${violation} ('${specifier}')`] : [];
  });
}

/** macOS and Windows ignore case, so importing one file of such a pair can find the other. */
function findCaseClashes(paths) {
  const seen = new Map();
  return paths.flatMap((path) => {
    const name = path.replace(/\.tsx?$/, '');
    const other = seen.get(name.toLowerCase());
    seen.set(name.toLowerCase(), name);
    return other && other !== name ? [`src/: ${other} and ${name} differ only in case`] : [];
  });
}

const files = readdirSync(join(ROOT, 'src'), { recursive: true })
  .filter((path) => /\.tsx?$/.test(path))
  .map((path) => path.replaceAll(sep, '/'));
const violations = files.flatMap(checkFile);
const clashes = findCaseClashes(files);

if (violations.length > 0)
  console.error(`${violations.join('\n')}\n\nSee "Layers" in ARCHITECTURE.md.`);
if (clashes.length > 0) console.error(clashes.join('\n'));
process.exitCode = violations.length + clashes.length > 0 ? 1 : 0;
