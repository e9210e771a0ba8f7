import { existsSync, statSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname, join, normalize, sep } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
};
const packed = new Set(['.html', '.js', '.css', '.json', '.map', '.svg', '.ttf', '.wasm']);

interface Content {
  changed: number;
  plain: Buffer;
  brotli?: Promise<Buffer>;
  gzip?: Promise<Buffer>;
}

/**
 * Serves a folder with a web build. Addresses without a file get index.html, into which `settings` are written; each
 * file is packed once and kept.
 */
export function serveFiles(folder: string, settings: () => Record<string, string>) {
  const contents = new Map<string, Content>();

  async function load(file: string): Promise<Content> {
    const changed = statSync(file).mtimeMs;
    const known = contents.get(file);
    if (known?.changed === changed) return known;
    let plain = await readFile(file);
    if (file.endsWith('index.html')) plain = Buffer.from(withSettings(plain.toString(), settings()));
    const content: Content = { changed, plain };
    contents.set(file, content);
    return content;
  }

  return async (request: IncomingMessage, response: ServerResponse, path: string): Promise<void> => {
    const index = join(folder, 'index.html');
    if (!existsSync(index)) {
      response.writeHead(503, { 'Content-Type': 'text/plain' }).end('There is no web build yet: npm run web makes it.');
      return;
    }
    const asked = normalize(join(folder, decodeURIComponent(path)));
    const isFile = asked.startsWith(folder + sep) && existsSync(asked) && statSync(asked).isFile();
    if (!isFile && extname(path)) {
      response.writeHead(404, { 'Content-Type': 'text/plain' }).end(`There is no ${path} here.`);
      return;
    }
    const file = isFile ? asked : index;
    const type = extname(file);
    const [encoding, content] = await pack(
      await load(file),
      packed.has(type) ? request.headers['accept-encoding'] : '',
    );
    const isNamedByContent = /[.-][0-9a-f]{32}\./.test(file);
    response
      .writeHead(200, {
        'Content-Type': types[type] ?? 'application/octet-stream',
        'Content-Length': content.length,
        'Cache-Control': isNamedByContent ? 'public, max-age=31536000, immutable' : 'no-cache',
        Vary: 'Accept-Encoding',
        ...(encoding && { 'Content-Encoding': encoding }),
      })
      .end(request.method === 'HEAD' ? undefined : content);
  };
}

async function pack(content: Content, accepted: string | string[] = ''): Promise<[string, Buffer]> {
  if (accepted.includes('br')) {
    content.brotli ??= promisify(brotliCompress)(content.plain, { params: { [constants.BROTLI_PARAM_QUALITY]: 6 } });
    return ['br', await content.brotli];
  }
  if (accepted.includes('gzip')) {
    content.gzip ??= promisify(gzip)(content.plain);
    return ['gzip', await content.gzip];
  }
  return ['', content.plain];
}

function withSettings(page: string, settings: Record<string, string>): string {
  const text = JSON.stringify(settings).replaceAll('<', '\\u003c');
  return page.replace(/<script|<\/head>/, (tag) => `<script>globalThis.deskSettings = ${text}</script>${tag}`);
}
