import { onReturn } from '@/platform/appState';
import { openAppSettings } from '@/platform/links';
import { applyForPermission } from '../core/applyForPermission';
import { askPermission } from './askPermission';
import { ask } from './questions';

jest.mock('@/platform/appState', () => ({ onReturn: jest.fn() }));
jest.mock('@/platform/links', () => ({ openAppSettings: jest.fn() }));
jest.mock('../core/applyForPermission', () => ({ applyForPermission: jest.fn(async () => -1) }));
jest.mock('./questions', () => ({ ask: jest.fn() }));

const settled = () => new Promise(process.nextTick);

test('a blocked permission leads to the settings of the phone, and the page hears what came of it', async () => {
  const [onChange, stop] = [jest.fn(), jest.fn()];
  jest.mocked(onReturn).mockReturnValue(stop);

  expect(await askPermission('camera', { onChange })).toBe(-1);
  expect(ask).not.toHaveBeenCalled();

  jest.mocked(ask).mockResolvedValueOnce(false).mockResolvedValueOnce(true);
  expect(await askPermission('camera', { showDialog: true, onChange })).toBe(-1);
  await settled();
  expect(onChange.mock.calls).toEqual([[{ type: 'cancel', code: 'camera' }]]);
  expect(openAppSettings).not.toHaveBeenCalled();

  await askPermission('location', { showDialog: true, onChange });
  await settled();
  expect(openAppSettings).toHaveBeenCalledTimes(1);
  expect(onChange).toHaveBeenCalledTimes(1);
  jest.mocked(onReturn).mock.calls[0][0]();
  expect(onChange).toHaveBeenLastCalledWith({ type: 'active', code: 'location' });
  expect(stop).toHaveBeenCalledTimes(1);

  jest.mocked(applyForPermission).mockResolvedValueOnce(1);
  expect(await askPermission('camera', { showDialog: true, onChange })).toBe(1);
  expect(ask).toHaveBeenCalledTimes(2);
});
