import { get, remove, set } from './secureStorage';

jest.mock('expo-secure-store', () => {
  const values = new Map<string, string>();
  const checked = (key: string) => {
    if (!/^[\w.-]+$/.test(key)) throw new Error(`Invalid key: ${key}`);
    return key;
  };
  return {
    getItemAsync: async (key: string) => {
      if (values.get(checked(key)) === 'damaged') throw new Error('Could not decrypt the value');
      return values.get(key) ?? null;
    },
    setItemAsync: async (key: string, value: string) => void values.set(checked(key), value),
    deleteItemAsync: async (key: string) => void values.delete(checked(key)),
  };
});

test('what cannot be decrypted any more counts as not there and can be replaced', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await set('token', 'damaged');
  expect(await get('token')).toBeNull();
  await set('token', 'new');
  expect(await get('token')).toBe('new');
});

test('keeps any keys apart, e-mail addresses among them', async () => {
  const keys = ['SITE/jörg+1@home.example', 'a@b', 'a_b', 'a_0040b', 'a.b', 'A.b', '電池'];
  for (const key of keys) await set(key, `value of ${key}`);
  for (const key of keys) expect(await get(key)).toBe(`value of ${key}`);
  await remove('a@b');
  expect(await get('a@b')).toBeNull();
  expect(await get('a_b')).toBe('value of a_b');
});
