import { readFileSync } from 'node:fs';
import { build } from 'esbuild';
import { buildTexts } from './buildTexts';

const ENTRY = 'src/navigation/App.tsx';

/** The files whose code a browser runs before it fetches any more. */
async function firstFiles(): Promise<string[]> {
  const { metafile } = await build({
    entryPoints: [ENTRY],
    bundle: true,
    splitting: true,
    format: 'esm',
    outdir: 'dist',
    write: false,
    metafile: true,
    packages: 'external',
    external: ['@/generated/*'],
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts'],
    loader: { '.png': 'empty', '.ttf': 'empty', '.wasm': 'empty' },
  });
  const { outputs } = metafile;
  const files = new Set<string>();
  const collect = (name: string) => {
    for (const file of Object.keys(outputs[name].inputs)) files.add(file);
    for (const { path, kind } of outputs[name].imports)
      if (kind === 'import-statement' && path in outputs) collect(path);
  };
  collect(Object.keys(outputs).find((name) => outputs[name].entryPoint === ENTRY)!);
  return [...files];
}

/** Writes the texts that a browser's first code names, again one file a language: the login waits for no others. */
export async function buildFirstTexts(folder: string): Promise<void> {
  const code = (await firstFiles()).map((file) => readFileSync(file, 'utf8')).join('\n');
  const quoted = new Set(code.match(/(?<=')[^'\n]+(?=')/g));
  buildTexts(folder, (key) => quoted.has(key));
}
