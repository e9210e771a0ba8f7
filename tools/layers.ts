/**
 * Holds the house rules that no linter knows: a file may import from its own layer and from those below it, one area of
 * pages never from another, pages name their colours, and only the theme knows application ids.
 */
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
/** So do the folders of `device`. */
const deviceLayers = [
  ['identity', 'protocol', 'checks'],
  ['capabilities'],
  ['settings'],
  ['link'],
  ['cloudSettings', 'directSettings', 'firmware'],
];
const layerOf = (folder: string, of = layers) => of.findIndex((layer) => layer.includes(folder));
/** The legacy interface stands on what lies beneath the current one's pages; only the route table leads into it. */
const legacyMayUse = ['v1', 'platform', 'core', 'theme', 'i18n', 'api', 'device', 'components'];
const mayUseLegacy = ['v1', 'navigation'];

/** Addresses of this interface are the leaves that everything may read. */
const isSettings = (path: string) => path.startsWith('core/config/');

const areaOf = (path: string) => path.split('/')[1];
/** What all pages are made of is imported part by part. */
const isBarrel = (path: string) => path.endsWith('/commonComponents');

function mayImport(from: string, target: string): boolean {
  const [folder, other] = [from, target].map((path) => path.split('/')[0]);
  if (folder === 'screens' && isBarrel(target)) return false;
  if (folder === 'v1') return legacyMayUse.includes(other);
  if (other === 'v1') return mayUseLegacy.includes(folder);
  if (folder === 'screens' && other === 'screens') return areaOf(from) === areaOf(target);
  if (folder === 'device' && other === 'device' && areaOf(from) !== areaOf(target) && !from.includes('.test.')) {
    return layerOf(areaOf(target), deviceLayers) < layerOf(areaOf(from), deviceLayers);
  }
  return isSettings(target) || layerOf(other) <= layerOf(folder);
}

const files = readdirSync('src', { recursive: true, encoding: 'utf8' }).filter((name) =>
  /^(?!generated).*\.tsx?$/.test(name),
);
/** Drawings have colours of their own. */
const mayNameColours = (file: string) => !file.startsWith('screens/') || /picture|energyFlow|\.test\./i.test(file);
const colour = /['"`](#[\da-f]{3,8}|(?:rgb|hsl)a?\([^'"`]*\))['"`]/gi;

const wrong = files.flatMap((file) => {
  const source = readFileSync(join('src', file), 'utf8');
  const colours = mayNameColours(file)
    ? []
    : [...source.matchAll(colour)].map(([, text]) => `src/${file}: ${text} needs a name in theme/ink.ts`);
  const ids = /__UNI__/.test(source) && !/^theme\/|\.test\./.test(file);
  const imports = [...source.matchAll(/(?:from|require\(|import\()\s*'(@\/|\.\.?\/)([^']+)'/g)]
    .map(([, base, path]) => (base === '@/' ? path : relative('.', join(dirname(file), base, path))))
    .filter((target) => !target.startsWith('generated/') && !mayImport(file, target))
    .map((target) => `src/${file} may not import ${target}`);
  return [
    ...imports,
    ...colours,
    ...(ids ? [`src/${file}: what differs between editions belongs into theme/editions.json`] : []),
  ];
});

if (wrong.length) {
  console.error(wrong.join('\n'));
  process.exit(1);
}
console.log(`House rules hold in ${files.length} files.`);
