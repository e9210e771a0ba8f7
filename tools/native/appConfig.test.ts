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

test('what would leave half a project, or one that a store refuses, ends before it begins', () => {
  const check = ({ code = '2026010203', version = '2.3.4', id = 'com.example.app', certificate = 'package.json' }) =>
    checkConfig({
      version,
      ios: { buildNumber: code },
      android: { package: id },
      updates: { codeSigningCertificate: certificate },
    });
  check({});
  expect(() => check({ certificate: 'none.pem' })).toThrow(resolve('none.pem'));
  for (const code of ['1.0', '0', '1e3', '2100000001']) expect(() => check({ code })).toThrow('VERSION_CODE');
  for (const version of ['1.0-beta', '1.2.3.4']) expect(() => check({ version })).toThrow('VERSION_NAME');
  for (const id of ['app', 'com.my-app', 'com.my_app', 'com.2go']) expect(() => check({ id })).toThrow('BUNDLE_ID');
});

test('the README tells every setting', () => {
  const told = readFileSync('README.md', 'utf8')
    .match(/^\| `.*?\|/gm)!
    .join()
    .match(/[A-Z][A-Z_]+/g);
  const onlyForTests = ['DESK_BRIDGE', 'POLL_PAUSE_FACTOR'];
  expect(told!.sort()).toEqual(names.filter((name) => !onlyForTests.includes(name)).sort());
});

test('packages that would keep a phone project from compiling are mended', () => {
  const source = (name: string) => readFileSync(join('node_modules', name), 'utf8');
  expect(source('react-native-wifi-reborn/android/build.gradle')).not.toMatch(/safeExtGet\(\w+SdkVersion/);
  expect(source('react-native-ble-manager/android/build.gradle')).toContain(
    'compileSdk safeExtGet("compileSdkVersion"',
  );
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
    for (const command of ['export:embed', 'run:android']) {
      expect(values(command)).toMatchObject({
        EXPO_PUBLIC_APP_ID: '__UNI__T8K1R4D',
        EXPO_PUBLIC_APP_NAME: 'Durnel',
        EXPO_PUBLIC_VERSION_NAME: '2.3.4',
        EXPO_PUBLIC_SETTINGS: '{"API_PRODUCTION":"https://cloud.example"}',
      });
    }
    expect(values('start').EXPO_PUBLIC_VERSION_NAME).toBe('1.0.0');
    const outside = "console.log(require('./app.config').name)";
    // A terminal may still hold the settings of another edition.
    expect(run(outside, ['getAppConfig.js'], { APP_ID: '__UNI__R7T3V8X' }).trim()).toBe('Durnel');
  });
});
