import { CloudError } from '@/api/CloudError';
import { isStationListed } from './stationsNamed';

/** The name of the one station, or why nothing is told of it. */
const mockCloud: { name?: string; failure?: CloudError } = {};

jest.mock('@/api/ownerStationApi', () => ({}));
jest.mock('@/api/stationApi', () => ({
  async getDisStationDetail() {
    if (mockCloud.failure) throw mockCloud.failure;
    return { name: mockCloud.name };
  },
  async getStationCardList({ nameSearch }: { nameSearch: string }) {
    const isFound = mockCloud.name?.includes(nameSearch);
    return { pageVO: { content: isFound ? [{ stationId: '7', stationName: mockCloud.name }] : [], totalPageCount: 1 } };
  },
}));

test('a station that was renamed is still there, one that nothing is heard of may be', async () => {
  const isListed = () => isStationListed('7', 'Mill', false);
  mockCloud.name = 'Water works';
  expect(await isListed()).toBe(true);
  Object.assign(mockCloud, { name: undefined, failure: new CloudError('refused') });
  expect(await isListed()).toBe(false);
  mockCloud.failure = new CloudError('no answer');
  await expect(isListed()).rejects.toThrow();
});
