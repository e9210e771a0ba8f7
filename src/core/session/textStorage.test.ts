import { textStorage } from './textStorage';

const mockShared = new Map<string, string>();

jest.mock('@/platform/secureStorage', () => jest.requireActual('@/platform/secureStorage.web'));
jest.mock('@/platform/keyValueStorage', () => ({
  getItem: async (key: string) => mockShared.get(key) ?? null,
  setItem: async (key: string, text: string) => void mockShared.set(key, text),
  removeItem: async (key: string) => void mockShared.delete(key),
}));

test('a browser tab keeps its session when another one logs out, or somebody else in', async () => {
  mockShared.set('token', 'of Olivia');
  expect(await textStorage.get('token')).toBe('of Olivia');
  mockShared.delete('token');
  await textStorage.set('userDetail', 'Olivia');
  expect(mockShared.has('userDetail')).toBe(false);
  mockShared.set('token', 'of Noah');
  expect(await textStorage.get('token')).toBe('of Olivia');
  await textStorage.set('userDetail', 'Olivia');
  expect([await textStorage.get('userDetail'), mockShared.has('userDetail')]).toEqual(['Olivia', false]);

  // Whoever logs out here does not log out the other one, who may reload.
  await textStorage.removeLogin(['token']);
  expect([await textStorage.get('token'), mockShared.get('token')]).toEqual([null, 'of Noah']);
  await textStorage.set('token', 'of Olivia');
  await textStorage.removeLogin(['token']);
  expect(mockShared.has('token')).toBe(false);

  // The older interface logs out by its token alone.
  await textStorage.set('token', 'of Olivia');
  await textStorage.set('userDetail', 'Olivia');
  mockShared.delete('token');
  await textStorage.removeLogin(['token', 'userDetail']);
  expect(mockShared.has('userDetail')).toBe(false);
});
