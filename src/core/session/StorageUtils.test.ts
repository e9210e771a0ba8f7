import { getRememberedAccounts, hideReadablePasswords, setRememberedAccounts } from './rememberedAccounts';
import { StorageUtils } from './StorageUtils';

const mockStored = new Map<string, string>();
const mockSecrets = new Map<string, string>();
let mockIsFull = false;
const mockDelay = () => new Promise((resolve) => setTimeout(resolve, Math.random() * 3));

jest.mock('@/platform/keyValueStorage', () => ({
  getItem: async (key: string) => {
    await mockDelay();
    if (mockIsFull) throw new Error('cannot be opened');
    return mockStored.get(key) ?? null;
  },
  setItem: async (key: string, text: string) => {
    await mockDelay();
    if (key === 'full') throw new Error('no space');
    mockStored.set(key, text);
  },
  removeItem: async (key: string) => mockDelay().then(() => mockStored.delete(key)),
  getAllKeys: async () => [...mockStored.keys()],
  multiGet: async (keys: string[]) => keys.map((key) => [key, mockStored.get(key)]),
  clear: async () => mockStored.clear(),
}));
jest.mock('@/platform/secureStorage', () => ({
  survivesRestart: true,
  get: async (key: string) => mockSecrets.get(key) ?? null,
  set: async (key: string, text: string) => {
    if (mockIsFull) throw new Error('no space');
    mockSecrets.set(key, text);
  },
  remove: async (key: string) => void mockSecrets.delete(key),
}));

test('a token that an older version kept beside everything else moves to the secure store', async () => {
  mockStored.set('token', '"older"');
  expect(await StorageUtils.get('token')).toBe('older');
  expect([mockStored.has('token'), mockSecrets.get('token')]).toEqual([false, '"older"']);
  await StorageUtils.clearAll();
});

test('a full phone that cannot even be read keeps nobody out, and the older token ends with its session', async () => {
  mockStored.set('token', '"older"');
  mockIsFull = true;
  expect(await StorageUtils.get('token')).toBeNull();
  await expect(StorageUtils.add('token', 'new')).rejects.toThrow('no space');
  expect(await StorageUtils.get('token')).toBe('new');
  expect(mockStored.has('token')).toBe(false);
  mockIsFull = false;
  await StorageUtils.clearAll();
});

test('values come back as they went in, foreign texts as they are', async () => {
  mockStored.set('foreign', 'not JSON');
  await Promise.all([StorageUtils.add('isRemember', 'false'), StorageUtils.add('feedBackBtn', 120)]);
  expect(
    await Promise.all(['isRemember', 'feedBackBtn', 'foreign', 'never'].map((key) => StorageUtils.get(key))),
  ).toEqual(['false', 120, 'not JSON', null]);
});

test('a read sees every write issued before it, awaited or not', async () => {
  void StorageUtils.add('token', 'first');
  void StorageUtils.add('token', 'second');
  expect(await StorageUtils.get('token')).toBe('second');
  void StorageUtils.remove('token');
  expect(await StorageUtils.get('token')).toBeNull();
});

test('the token lies in the secure store only, and is found among all values', async () => {
  await StorageUtils.add('token', 'secret');
  expect([mockStored.has('token'), mockSecrets.get('token')]).toEqual([false, '"secret"']);
  expect(await StorageUtils.getAll()).toMatchObject({ token: 'secret' });
  await StorageUtils.clearAll();
  expect(await StorageUtils.getAll()).toEqual({});
});

test('a write that fails is told, and holds until the program ends', async () => {
  await expect(StorageUtils.add('full', 1)).rejects.toThrow('no space');
  expect(await StorageUtils.get('full')).toBe(1);
});

test('remembered accounts keep their passwords in the secure store, nine at most', async () => {
  const accounts = Array.from({ length: 10 }, (_, i) => ({
    account: `${i}@example.com`,
    pwd: `pw${i}`,
    isRemember: true,
  }));
  await setRememberedAccounts('EU', accounts);
  expect(mockStored.get('EU')).not.toContain('pw0');
  expect(await getRememberedAccounts('EU')).toEqual(accounts.slice(0, 9));

  const [first] = accounts;
  await setRememberedAccounts('EU', [first]);
  await setRememberedAccounts('EU', [{ ...first, pwd: '' }]);
  expect([...mockSecrets.values()]).toEqual(['pw0']);
  await setRememberedAccounts('EU', [{ ...first, pwd: '', isRemember: false }]);
  expect(mockSecrets.size).toBe(0);
});

test('passwords that earlier versions left readable move to the secure store, past what is damaged in the list', async () => {
  const ann = { account: 'ann@example.com', pwd: 'Sunny-day1', isRemember: true };
  mockStored.set('CN', JSON.stringify([null, ann, { pwd: 'of nobody' }]));
  await hideReadablePasswords('CN');
  expect(mockStored.get('CN')).not.toMatch(/Sunny|nobody/);
  expect(await getRememberedAccounts('CN')).toEqual([ann]);
});
