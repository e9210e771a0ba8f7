/** Makes what the app uses but nobody writes by hand. A step runs again when one of its inputs has changed. */

import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

interface Step {
  output: string;
  /** Files and folders that the output depends on. */
  inputs: string[];
  run: (output: string) => Promise<void>;
}

/** All that is written by hand. */
const code = readdirSync('src').flatMap((name) => (name === 'generated' ? [] : join('src', name)));

const steps: Step[] = [
  {
    output: 'src/generated/iconfont.ttf',
    inputs: ['src/assets/icons', 'tools/icons'],
    run: async (output) => (await import('./icons/buildIconFont')).buildIconFont('src/assets/icons', output),
  },
  {
    output: 'src/generated/texts',
    inputs: ['src/i18n/texts', 'src/i18n/columns.ts', 'tools/buildTexts.ts'],
    run: async (output) => (await import('./buildTexts')).buildTexts(output),
  },
  {
    output: 'src/generated/dictionaries',
    inputs: ['src/i18n/texts', 'src/i18n/columns.ts', 'src/i18n/dictionaryGroups.ts', 'tools/buildDictionaries.ts'],
    run: async (output) => (await import('./buildDictionaries')).buildDictionaries(output),
  },
  {
    output: 'src/generated/firstTexts',
    inputs: [...code, 'tools/buildTexts.ts', 'tools/buildFirstTexts.ts'],
    run: async (output) => (await import('./buildFirstTexts')).buildFirstTexts(output),
  },
  {
    output: 'src/generated/charts',
    inputs: ['src/components/charts/drawing', 'tools/buildCharts.ts', 'node_modules/echarts/package.json'],
    run: async (output) => (await import('./buildCharts')).buildCharts(output),
  },
];

const HASHES = 'src/generated/inputs.json';

function filesIn(path: string): string[] {
  return statSync(path).isDirectory()
    ? readdirSync(path)
        .sort()
        .flatMap((name) => filesIn(join(path, name)))
    : [path];
}

function hashOf(inputs: string[]): string {
  const hash = createHash('sha1');
  for (const file of inputs.flatMap(filesIn)) hash.update(file).update(readFileSync(file));
  return hash.digest('hex');
}

async function generate() {
  mkdirSync('src/generated', { recursive: true });
  const before: Record<string, string> = existsSync(HASHES) ? JSON.parse(readFileSync(HASHES, 'utf8')) : {};
  const hashes = Object.fromEntries(steps.map(({ output, inputs }) => [output, hashOf(inputs)]));
  const due = steps.filter(({ output }) => before[output] !== hashes[output] || !existsSync(output));
  await Promise.all(due.map(({ output, run }) => run(output)));
  if (due.length > 0) writeFileSync(HASHES, JSON.stringify(hashes));
}

void generate();
