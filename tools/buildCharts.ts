import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { type BuildOptions, build } from 'esbuild';

/** Bundles a file of the charts' drawing with what it uses of the chart library, which the app's bundler takes whole. */
async function bundle(name: string, options: BuildOptions): Promise<string> {
  const { outputFiles } = await build({
    entryPoints: [`src/components/charts/drawing/${name}.ts`],
    bundle: true,
    minify: true,
    write: false,
    // What the web views of the oldest phones supported understand.
    target: ['es2019'],
    charset: 'ascii',
    legalComments: 'none',
    define: { 'process.env.NODE_ENV': '"production"' },
    ...options,
  });
  return outputFiles![0].text;
}

/** Writes the drawing for browsers, and for a phone's web view a page with the drawing in it as one text. */
export async function buildCharts(folder: string): Promise<void> {
  const script = (await bundle('page', { format: 'iife' })).replaceAll('</script', '<\\/script');
  const html = [
    '<!doctype html><meta charset="utf-8">',
    '<meta name="viewport" content="width=device-width,initial-scale=1,user-scalable=no">',
    '<style>html,body,#chart{margin:0;width:100%;height:100%;overflow:hidden;touch-action:pan-y}</style>',
    `<div id="chart"></div><script>${script}</script>`,
  ].join('');
  mkdirSync(folder, { recursive: true });
  writeFileSync(join(folder, 'page.ts'), `export default ${JSON.stringify(html)} as string;\n`);
  writeFileSync(join(folder, 'createDrawing.js'), await bundle('createDrawing', { format: 'esm' }));
  writeFileSync(
    join(folder, 'createDrawing.d.ts'),
    "export { createDrawing } from '@/components/charts/drawing/createDrawing';\n",
  );
}
