import { getDgDevicePowerAndElectric, getDgDeviceRunningParams } from '@/api/deviceApi';
import { generatorSource } from './historySources';

jest.mock('@/api/deviceApi');

it('shows no time-of-use plan of its inverter with a generator', async () => {
  const legend = ['DGTotalActivePower'];
  const history = { legend, toUModeArrayList: [{ timeArray: ['10:00:00-11:00:00'] }] };
  jest.mocked(getDgDevicePowerAndElectric).mockResolvedValue(history as never);
  jest.mocked(getDgDeviceRunningParams).mockResolvedValue(history as never);
  const shown = { legend, toUModeArrayList: [] };
  expect(await generatorSource.getPower({ sn: 'A', date: '2025-06-10', dateType: 'DAY' })).toEqual(shown);
  expect(await generatorSource.getDay('A', '2025-06-10', legend)).toEqual(shown);
});
