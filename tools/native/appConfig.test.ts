import { columns } from '../../src/i18n/columns';
import texts from '../../src/i18n/permissionTexts.json';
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
});
