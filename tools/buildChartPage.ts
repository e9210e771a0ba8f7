import { writeFileSync } from 'node:fs';
import { build } from 'esbuild';

/** Writes the page that draws charts in a phone's web view: one text with the chart library in it. */
export async function buildChartPage(output: string): Promise<void> {
  const { outputFiles } = await build({
    entryPoints: ['src/components/charts/drawing/page.ts'],
    bundle: true,
    minify: true,
    write: false,
    format: 'iife',
    // What the web views of the oldest phones supported understand.
    target: ['es2019'],
    charset: 'ascii',
    legalComments: 'none',
    define: { 'process.env.NODE_ENV': '"production"' },
  });
  const script = outputFiles[0].text.replaceAll('</script', '<\\/script');
  const html = [
    '<!doctype html><meta charset="utf-8">',
    '<meta name="viewport" content="width=device-width,initial-scale=1,user-scalable=no">',
    '<style>html,body,#chart{margin:0;width:100%;height:100%;overflow:hidden;touch-action:pan-y}</style>',
    `<div id="chart"></div><script>${script}</script>`,
  ].join('');
  writeFileSync(output, `export default ${JSON.stringify(html)} as string;\n`);
}
