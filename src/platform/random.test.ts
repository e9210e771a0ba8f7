import { timeUuid } from './random';

const mockBytes = new Uint8Array(8);
jest.mock('./randomBytes', () => ({ randomBytes: () => Uint8Array.from(mockBytes) }));

afterEach(() => jest.useRealTimers());

test.each([
  // The example of RFC 9562, appendix A.1.
  ['2022-02-22T19:22:22Z', [0x33, 0xc8, 0x9f, 0x6b, 0xde, 0xce, 0xd8, 0x46], 'c232ab00-9414-11ec-b3c8-9f6bdeced846'],
  ['1970-01-01T00:00:00Z', [0xff, 0, 0, 0, 0, 0, 0, 0], '13814000-1dd2-11b2-bf00-010000000000'],
])('makes a version-1 UUID at %s', (time, random, uuid) => {
  jest.useFakeTimers({ now: new Date(time) });
  mockBytes.set(random);
  expect(timeUuid()).toBe(uuid);
});
