/**
 * Writes down the licence of every package that is in the app: `node scripts/licences.mjs`.
 * To be run when packages were added, removed or updated; a unit test tells when it was forgotten.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { TEST_SETTINGS } from './support/build.mjs';
import { ROOT, run } from './support/run.mjs';

const TARGET = 'src/settings/model/licences.json';

const readJson = (...path) => JSON.parse(readFileSync(join(...path), 'utf8'));

/** Bundles the app for all platforms and asks the source maps which files went in. */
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
      ]);
  } finally {
    rmSync(folder, { recursive: true });
  }
}

/** Where the package lies to which a file belongs: "node_modules/a/node_modules/@b/c". */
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

/** Texts are wrapped for a terminal, and a phone wraps them itself. A line that ends early means it. */
const splitIntoParagraphs = (text) =>
  text
    .replace(/\r|^[-=*]{3,}$/gm, '')
    .split(/\n\s*\n/)
    .map((paragraph) => paragraph.trim().replace(/(?<=[^\n]{50})\s*\n\s*/g, ' '))
    .filter(Boolean);

const { dependencies } = readJson(ROOT, 'package.json');
const paths = new Set([
  // Native code reaches a phone without being in a bundle.
  ...Object.keys(dependencies).map((name) => `node_modules/${name}/`),
  ...(await listBundledFiles()).map(getPackagePath).filter(Boolean),
]);
const found = [...paths].map(readPackage);

const paragraphs = [];
function keep(paragraph) {
  if (!paragraphs.includes(paragraph)) paragraphs.push(paragraph);
  return paragraphs.indexOf(paragraph);
}

const packages = new Map();
for (const { license, name, repository, text, version } of found.sort((a, b) =>
  a.name.localeCompare(b.name, 'en'),
)) {
  // Packages that share a repository share the licence that lies at its root.
  const words = text || found.find((other) => other.text && repository === other.repository)?.text;
  if (!words) throw new Error(`${name} brings no text of its licence (${license}).`);
  packages.set(`${name} ${version}`, {
    name,
    version,
    license,
    paragraphs: splitIntoParagraphs(words).map(keep),
  });
}

writeFileSync(join(ROOT, TARGET), JSON.stringify({ packages: [...packages.values()], paragraphs }));
await run('biome', ['format', '--write', TARGET]);
console.log(`${TARGET}: ${packages.size} packages`);
