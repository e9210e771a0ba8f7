import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer, get, type IncomingHttpHeaders, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliDecompressSync } from 'node:zlib';
import { serveFiles } from './serverFiles';

const root = mkdtempSync(join(tmpdir(), 'web-'));
const bundle = '/entry-0123456789abcdef0123456789abcdef.js';
let server: Server;

beforeAll(async () => {
  mkdirSync(join(root, 'web'));
  writeFileSync(join(root, 'secret.txt'), 'secret');
  writeFileSync(join(root, 'web/index.html'), `<head></head><script src="${bundle}"></script>`);
  writeFileSync(join(root, 'web', bundle), 'start()');
  const answer = serveFiles(join(root, 'web'), () => ({ MAP_TOKEN: '</script>$&' }));
  server = createServer((request, response) => void answer(request, response, request.url!));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
});
afterAll(() => {
  server.close();
  rmSync(root, { recursive: true });
});

/** Sends the path as it stands, which `fetch` does not. */
function load(path: string) {
  const { port } = server.address() as AddressInfo;
  return new Promise<{ status?: number; headers: IncomingHttpHeaders; text: string }>((resolve) => {
    get({ port, path, host: '127.0.0.1', headers: { 'Accept-Encoding': 'br' } }, async (response) => {
      const parts: Buffer[] = [];
      for await (const part of response) parts.push(part);
      const content = Buffer.concat(parts);
      const isPacked = response.headers['content-encoding'] === 'br';
      const text = (isPacked ? brotliDecompressSync(content) : content).toString();
      resolve({ status: response.statusCode, headers: response.headers, text });
    });
  });
}

it('gives every page of the client its settings before the bundle', async () => {
  const { text, headers } = await load('/owner/overview');
  const settings = /deskSettings = (.+?)<\/script>/.exec(text)![1];
  expect(JSON.parse(settings)).toEqual({ MAP_TOKEN: '</script>$&' });
  expect(text.indexOf('deskSettings')).toBeLessThan(text.indexOf(bundle));
  expect(headers['cache-control']).toBe('no-cache');
});

it('lets browsers keep the bundle for good', async () => {
  const { text, headers } = await load(bundle);
  expect(text).toBe('start()');
  expect(headers).toMatchObject({ 'content-type': 'text/javascript; charset=utf-8', 'content-encoding': 'br' });
  expect(headers['cache-control']).toContain('immutable');
});

it.each(['/../secret.txt', '/%2e%2e/secret.txt', '/missing.png'])('has no %s', async (path) => {
  expect(await load(path)).toMatchObject({ status: 404, text: expect.not.stringContaining('secret\n') });
});
