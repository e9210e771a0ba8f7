import { getDeviceMetaInfo } from '@/api/deviceMetaApi';
import apiRequest from '@/api/httpClient';
import { simpleActions } from '@/core/store/slices/paramsControllerSlice';
import { store } from '@/core/store/store';
import { initDeviceMetaInfo, initV3Data } from './paramsControllerThunks';

jest.mock('@/api/httpClient', () => ({ __esModule: true, default: jest.fn() }));
jest.mock('@/api/deviceMetaApi', () => ({ getDeviceMetaInfo: jest.fn() }));

const request = jest.mocked(apiRequest);
const first = 'A110240000130041';
const second = 'A110240000131041';
const state = () => store.getState().paramsController;

beforeEach(() => {
  request.mockReset();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});

test('stores what was read, in shown units', async () => {
  request.mockResolvedValue({
    '10011': '06040000',
    '10013': '0F000000',
    '10057': '0000',
    '10058': '0000',
    '25000': '000B',
    '25006': '00000020',
    '25020': '0005',
    '25103': 'FF9C',
    '28005': '0006',
    '28007': 'FFFF',
    '28063': '139C',
    '28064': '03E8',
    '28065': '141E',
    '28066': '00C8',
    '28073': '1454',
    '28113': '007D',
    '52503': '0064',
  });
  store.dispatch(simpleActions.setPullRefresh(true));
  await store.dispatch(initV3Data({ sn: first, ratedPower: 8 }));

  expect(state()).toMatchObject({
    v3DataSN: first,
    v3DataLoading: false,
    pullRefresh: false,
    isOldMachine: true,
    armAndDspVer: { arm: 6.15, dsp: 4 },
    v3DataOrigin: {
      upPowerPct: '-0.8',
      undervoltageProtectionTime: 100,
      overvoltageProtectionTime: 65535,
      OvershootSlope: '61.54',
      OverfrequencySagging: '12.50',
      LowThroughEntryVoltage: '230.0',
      joinStopSOC: '10.0',
      GFCI: 1,
      parallel: 0,
      MPPTScanning1: 1,
      MPPTScanning2: 0,
      MPPTScanning3: 1,
      MPPTScanning4: 0,
    },
  });
});

test('the export limit of a parallel master is a share of what the whole system can deliver', async () => {
  request.mockResolvedValue({ '10011': '06040000', '25103': '00FA', '31320': '00004E20', '50010': '0002' });
  await store.dispatch(initV3Data({ sn: first, ratedPower: 10 }));
  expect(state().v3DataOrigin).toMatchObject({ upPowerPct: '5.0' });
});

test('never shows the values of one device for another', async () => {
  request.mockResolvedValueOnce({ '52503': '0064' });
  await store.dispatch(initV3Data({ sn: first }));

  let answerFirst = (_body: unknown) => {};
  request.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
  const late = store.dispatch(initV3Data({ sn: first }));
  request.mockRejectedValueOnce({ description: 'offline' });
  await store.dispatch(initV3Data({ sn: second }));
  expect(state()).toMatchObject({ v3DataSN: second, v3DataOrigin: {}, v3DataLoading: true });

  answerFirst({ '52503': '0064' });
  await late;
  expect(state().v3DataOrigin).toEqual({});
  expect(state().v3DataLoading).toBe(false);
});

test('keeps what an earlier reading tells when a later one fails, but nothing older than what it holds', async () => {
  const answers: ((body: unknown) => void)[] = [];
  const readLate = () => {
    request.mockReturnValueOnce(new Promise((resolve) => answers.push(resolve)));
    return store.dispatch(initV3Data({ sn: first }));
  };
  const readings = [readLate(), readLate()];
  request.mockRejectedValueOnce({ description: 'offline' });
  await store.dispatch(initV3Data({ sn: first }));
  answers[1]({ '52503': '0064' });
  await readings[1];
  answers[0]({ '52503': '0032' });
  await readings[0];
  expect(state().v3DataOrigin).toMatchObject({ joinStopSOC: '10.0' });
});

test('asks nothing without a network', async () => {
  store.dispatch(simpleActions.setCurNetInfo({ isConnected: false }));
  await store.dispatch(initV3Data({ sn: first }));
  expect(request).not.toHaveBeenCalled();
  expect(state().v3DataLoading).toBe(false);
  store.dispatch(simpleActions.setCurNetInfo({}));
});

test('the model is known from the serial until, and unless, the list arrives', async () => {
  jest.mocked(getDeviceMetaInfo).mockRejectedValueOnce(new Error('HTTP error! Status: 500'));
  await store.dispatch(initDeviceMetaInfo({ sn: first }));
  expect(state().deviceMetaData).toMatchObject({ phase: 3, capacity: 10000 });
  expect(state().v3DataLoading).toBe(false);

  jest.mocked(getDeviceMetaInfo).mockResolvedValueOnce([{ series: '30', bit15_4: { capacity: 9900 } }]);
  await store.dispatch(initDeviceMetaInfo({ sn: first }));
  expect(state().deviceMetaData).toMatchObject({ capacity: 9900 });
});
