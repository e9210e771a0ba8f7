import { getStationType } from './commonApi';
import { OwnerEditDevice } from './deviceApi';
import { getDeviceMetaInfo, getQueryUrl } from './deviceMetaApi';
import apiRequest, { getLang } from './httpClient';
import { editOrgAccount } from './orgApi';
import * as ownerStationApi from './ownerStationApi';
import * as stationApi from './stationApi';
import { canLogIn, getUserInfo } from './userApi';

jest.mock('./httpClient', () => ({ __esModule: true, default: jest.fn(), getLang: jest.fn() }));
jest.mock('@/i18n/textFiles', () => ({
  loadAllTexts: async () => {},
  textsOf: (language: string) =>
    ({ en: { 'config.station.type.1': 'Home' }, de: { 'config.station.type.1': 'Haus' } })[language] ?? {},
}));

const request = jest.mocked(apiRequest);

beforeEach(() => {
  request.mockReset().mockResolvedValue(undefined);
});

const device = { deviceId: 'd1', deviceName: 'Roof', meterType: '' };
const account = { name: 'Ann', email: 'ann@example.com', userRole: 'ADMIN', orgRanges: [], stations: [] };

test.each([
  [
    'an owner edits a device by query alone',
    () => OwnerEditDevice(device),
    { url: '/app/owner/station/device/edit', method: 'post', params: device },
  ],
  [
    'the installer filters devices by query',
    () =>
      stationApi.getDeviceList({ stationId: 's1', deviceTypes: '', inverterStatusEnums: '', nameSnSearchFilter: '' }),
    {
      url: '/app/distributor/station/device/list',
      method: 'post',
      params: { stationId: 's1', deviceTypes: '', inverterStatusEnums: '', nameSnSearchFilter: '' },
    },
  ],
  [
    'the owner filters devices by body',
    () =>
      ownerStationApi.getDeviceList({
        stationId: 's1',
        deviceTypes: [],
        inverterStatusEnums: [],
        nameSnSearchFilter: '',
      }),
    {
      url: '/app/owner/station/device/list',
      method: 'post',
      data: { stationId: 's1', deviceTypes: [], inverterStatusEnums: [], nameSnSearchFilter: '' },
    },
  ],
  [
    'an account is named in the path and in the query',
    () => editOrgAccount(account, { orgId: 'o1', accountId: 'a1' }),
    {
      url: '/app/organization/o1/account/a1/edit',
      method: 'post',
      params: { orgId: 'o1', accountId: 'a1' },
      data: account,
    },
  ],
  [
    'price settings without a serial',
    () => stationApi.GetDynamicChargeSetting(),
    { url: '/dynamic_elec_price/user_settings/' },
  ],
  [
    'a typed address is encoded',
    () => stationApi.isOrgAccountEmail('a+b/c@example.com'),
    { url: '/app/user/email/isOrgAccountEmail/a%2Bb%2Fc%40example.com' },
  ],
])('%s', async (_, call, expected) => {
  await call();
  expect(request).toHaveBeenCalledWith(expected);
});

test('a user detail that can not be loaded is nothing', async () => {
  jest.spyOn(console, 'log').mockImplementation();
  request.mockRejectedValue('No');
  expect(await getUserInfo()).toBeUndefined();
});

test.each([
  ['de', 'Haus'],
  ['hr', 'Home'],
])('station types in the language "%s"', async (language, text) => {
  jest.mocked(getLang).mockResolvedValue(language);
  expect((await getStationType())[0]).toEqual({ k: 'config.station.type.1', v: text, desc: '' });
});

test.each([
  ['without a price', { order: 0, name: '00:00', standardPrice: null }, true],
  ['at no time', { standardPrice: 0.2 }, false],
])('a day with an hour %s can be read: %p', async (_, point, isReadable) => {
  const day = { points: [point] };
  request.mockResolvedValue(day);
  const answer = stationApi.GetElectricStrategy('A1', '2027-01-02');
  await (isReadable ? expect(answer).resolves.toBe(day) : expect(answer).rejects.toThrow());
});

test('a record as query text', () => {
  expect(getQueryUrl({})).toBe('');
  expect(getQueryUrl({ deviceSn: 'A&1', page: 2 })).toBe('?deviceSn=A%261&page=2');
});

test('a missing device meta file is an error', async () => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue({ ok: false, status: 404 } as Response);
  await expect(getDeviceMetaInfo()).rejects.toThrow('HTTP error! Status: 404');
});

test('the account that an owner has had before is not the new one of his organisation', async () => {
  request.mockResolvedValue(['token', 'OWNER']);
  const kinds = [undefined, true, false];
  expect(await Promise.all(kinds.map((isOwner) => canLogIn('ann@example.com', 'secret', isOwner)))).toEqual([
    true,
    true,
    false,
  ]);
});
