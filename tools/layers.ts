/** Holds the order of the folders in src: a file may import from its own layer and from those below it. */
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join, relative } from 'node:path';

const layers = [
  ['platform'],
  ['core', 'theme', 'i18n'],
  ['api', 'device'],
  ['components'],
  ['screens'],
  ['navigation'],
];
const layerOf = (folder: string) => layers.findIndex((layer) => layer.includes(folder));
/** The legacy interface stands on what lies beneath the current one's pages; only the route table leads into it. */
const legacyMayUse = ['v1', 'platform', 'core', 'theme', 'i18n', 'api', 'device', 'components'];
const mayUseLegacy = ['v1', 'navigation'];

/** Addresses of this interface are the leaves that everything may read. */
const isSettings = (path: string) => path.startsWith('core/config/');

function mayImport(from: string, target: string): boolean {
  const [folder, other] = [from, target].map((path) => path.split('/')[0]);
  if (folder === 'v1') return legacyMayUse.includes(other);
  if (other === 'v1') return mayUseLegacy.includes(folder);
  return isSettings(target) || layerOf(other) <= layerOf(folder);
}

const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((name) => /\.tsx?$/.test(name));
const wrong = files.flatMap((file) => {
  const source = readFileSync(join('src', file), 'utf8');
  return [...source.matchAll(/(?:from|require\(|import\()\s*'(@\/|\.\.?\/)([^']+)'/g)]
    .map(([, base, path]) => (base === '@/' ? path : relative('.', join(dirname(file), base, path))))
    .filter((target) => !target.startsWith('generated/') && !mayImport(file, target))
    .map((target) => `src/${file} may not import ${target}`);
});

if (wrong.length) {
  console.error(wrong.join('\n'));
  process.exit(1);
}
console.log(`Layers hold in ${files.length} files.`);
