import { execFileSync } from 'node:child_process';
import { cpSync, mkdirSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';
import { columns } from '../../src/i18n/columns';
import texts from '../../src/i18n/permissionTexts.json';
import { names } from '../environment';
import { checkConfig } from './checkConfig';
import { scriptUpdates } from './scriptUpdates';

test.each(Object.entries(texts))('%s is explained in every language', (_name, row) => {
  expect(Object.keys(row).sort()).toEqual([...columns].sort());
  // The files for phones are written without a way to mask quotes.
  for (const text of Object.values(row)) expect(text).toMatch(/^[^"]{10,}$/);
});

test('new scripts need an address, a channel and a signature', () => {
  const all = { UPDATE_URL: 'https://updates.example', UPDATE_CHANNEL: 'aab', UPDATE_CERTIFICATE: 'cert.pem' };
  expect(scriptUpdates({}, '1.0.0')).toEqual({ updates: { enabled: false } });
  expect(scriptUpdates(all, '1.0.0')).toMatchObject({ updates: { codeSigningCertificate: 'cert.pem' } });
  for (const name of Object.keys(all)) {
    expect(() => scriptUpdates({ ...all, [name]: '' }, '1.0.0')).toThrow('needed together');
  }
  const fromRoot = scriptUpdates({ ...all, UPDATE_CERTIFICATE: resolve('keys/cert.pem') }, '1.0.0');
  expect(fromRoot.updates.codeSigningCertificate).toBe(join('keys', 'cert.pem'));
});

test('what would leave half a project ends before it begins', () => {
  const android = { versionCode: 7 };
  checkConfig({ android, updates: { codeSigningCertificate: 'package.json' } });
  expect(() => checkConfig({ android, updates: { codeSigningCertificate: 'none.pem' } })).toThrow(resolve('none.pem'));
  expect(() => checkConfig({ android: { versionCode: Number('1.0.x') } })).toThrow('VERSION_CODE');
});

test('the README tells every setting', () => {
  const told = readFileSync('README.md', 'utf8')
    .match(/^\| `.*?\|/gm)!
    .join()
    .match(/[A-Z][A-Z_]+/g);
  const onlyForTests = ['DESK_BRIDGE', 'POLL_PAUSE_FACTOR'];
  expect(told!.sort()).toEqual(names.filter((name) => !onlyForTests.includes(name)).sort());
});

test('packages that nobody looks after compile', () => {
  const source = (name: string) => readFileSync(join('node_modules', name), 'utf8');
  expect(source('react-native-wifi-reborn/android/build.gradle')).not.toMatch(/safeExtGet\(\w+SdkVersion/);
  expect(source('react-native-udp/ios/UdpSocketClient.m')).not.toMatch(/error:&error\]\)/);
});

describe('Xcode and Gradle, which build without an environment', () => {
  // A copy, so that projects that somebody works with stay as they are.
  const folder = mkdtempSync(join(tmpdir(), 'client-'));
  const run = (script: string, args: string[], environment = {}) =>
    execFileSync(process.execPath, ['-e', script, ...args], {
      cwd: folder,
      env: { PATH: process.env.PATH, ...environment } as never,
      encoding: 'utf8',
    });
  afterAll(() => rmSync(folder, { recursive: true }));

  test('make the app that the projects were made for', () => {
    const parts = [
      'package.json',
      'app.config.js',
      'metro.config.js',
      'tools',
      'src/core/config',
      'src/i18n',
      'src/theme',
    ];
    for (const part of parts) cpSync(part, join(folder, part), { recursive: true });
    symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
    for (const system of ['ios', 'android']) mkdirSync(join(folder, system));
    run("require('./tools/environment').keepSettings()", [], {
      APP_ID: '__UNI__T8K1R4D',
      VERSION_NAME: '2.3.4',
      API_PRODUCTION: 'https://cloud.example',
      TOKEN_OF_THE_MACHINE: 'secret',
    });
    expect(readFileSync(join(folder, 'ios/settings.json'), 'utf8')).not.toContain('secret');

    const bundled = "require('./metro.config'); console.log(JSON.stringify(process.env))";
    const values = (command: string) => JSON.parse(run(bundled, [command]));
    expect(values('export:embed')).toMatchObject({
      EXPO_PUBLIC_APP_ID: '__UNI__T8K1R4D',
      EXPO_PUBLIC_APP_NAME: 'Durnel',
      EXPO_PUBLIC_VERSION_NAME: '2.3.4',
      EXPO_PUBLIC_SETTINGS: '{"API_PRODUCTION":"https://cloud.example"}',
    });
    expect(values('start').EXPO_PUBLIC_VERSION_NAME).toBe('1.0.0');
    const outside = "console.log(require('./app.config').name)";
    expect(run(outside, ['getAppConfig.js']).trim()).toBe('Durnel');
  });
});
