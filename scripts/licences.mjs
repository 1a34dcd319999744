/**
 * Collects the licence of every package in the app: `node scripts/licences.mjs`. Run it after
 * adding, removing or updating a package; a unit test fails if the list is out of date.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { TEST_SETTINGS } from './support/build.mjs';
import { ROOT, run } from './support/run.mjs';

const TARGET = 'src/settings/model/licences.json';
/** Metro's stand-in for the imports that metro.config.js leaves out. It contains no code. */
const EMPTY_MODULE = 'metro-runtime/src/modules/empty-module.js';

const readJson = (...path) => JSON.parse(readFileSync(join(...path), 'utf8'));

/** Bundles the app for all platforms and reads the included files from the source maps. */
async function listBundledFiles() {
  const folder = mkdtempSync(join(tmpdir(), 'licences-'));
  try {
    const platforms = ['android', 'ios', 'web'].flatMap((name) => ['-p', name]);
    const options = ['--source-maps', 'external', '--no-bytecode', '--no-minify'];
    const args = ['export', '--output-dir', folder, ...platforms, ...options];
    const { isDone, output } = await run('expo', args, { env: TEST_SETTINGS });
    if (!isDone) throw new Error(output);
    return readdirSync(folder, { recursive: true })
      .filter((file) => file.endsWith('.map'))
      .map((file) => readJson(folder, file))
      .flatMap(({ sections = [], sources = [] }) => [
        ...sources,
        ...sections.flatMap(({ map }) => map.sources),
      ])
      .filter((file) => !file.endsWith(EMPTY_MODULE));
  } finally {
    rmSync(folder, { recursive: true });
  }
}

/** The directory of a file's package: "node_modules/a/node_modules/@b/c". */
const getPackagePath = (file) => /(?:node_modules\/(?:@[^/]+\/)?[^/]+\/)+/.exec(file)?.[0];

const getRepository = ({ repository }) =>
  (repository?.url ?? repository ?? '').replace(/^.*github(?:\.com)?[:/]|\.git$/g, '');

function readPackage(path) {
  const manifest = readJson(ROOT, path, 'package.json');
  const text = readdirSync(join(ROOT, path))
    .filter((file) => /^(licen[cs]e|copying|notice)/i.test(file))
    .map((file) => readFileSync(join(ROOT, path, file), 'utf8'))
    .join('\n\n');
  return { ...manifest, repository: getRepository(manifest), text };
}

/** Undoes hard wrapping so that phones can wrap the text. Short lines keep their line break. */
const splitIntoParagraphs = (text) =>
  text
    .replace(/\r|^[-=*]{3,}$/gm, '')
    .split(/\n\s*\n/)
    .map((paragraph) => paragraph.trim().replace(/(?<=[^\n]{50})\s*\n\s*/g, ' '))
    .filter(Boolean);

const { dependencies } = readJson(ROOT, 'package.json');
const paths = new Set([
  // Native code ships without appearing in a bundle.
  ...Object.keys(dependencies).map((name) => `node_modules/${name}/`),
  ...(await listBundledFiles()).map(getPackagePath).filter(Boolean),
]);
const found = [...paths].map(readPackage);

const paragraphs = [];
function getParagraphIndex(paragraph) {
  if (!paragraphs.includes(paragraph)) paragraphs.push(paragraph);
  return paragraphs.indexOf(paragraph);
}

const packages = new Map();
for (const { license, name, repository, text, version } of found.sort((a, b) =>
  a.name.localeCompare(b.name, 'en'),
)) {
  // Packages in one repository share the licence at its root.
  const licenceText =
    text || found.find((other) => other.text && repository === other.repository)?.text;
  if (!licenceText) throw new Error(`${name} has no licence text (${license}).`);
  packages.set(`${name} ${version}`, {
    name,
    version,
    license,
    paragraphs: splitIntoParagraphs(licenceText).map(getParagraphIndex),
  });
}

writeFileSync(join(ROOT, TARGET), JSON.stringify({ packages: [...packages.values()], paragraphs }));
await run('biome', ['format', '--write', TARGET]);
console.log(`${TARGET}: ${packages.size} packages`);
