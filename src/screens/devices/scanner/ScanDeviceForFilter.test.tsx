import { render } from '@testing-library/react-native';
import { CodeScanner } from '@/components/scanner/CodeScanner';
import { navigate, replacePage } from '@/core/navigation/rootNavigation';
import { showToast } from '@/core/toast/Toast';
import ScanDeviceForFilter from './ScanDeviceForFilter';

jest.mock('@/components/scanner/CodeScanner', () => ({ CodeScanner: jest.fn(() => null) }));
jest.mock('@/core/navigation/rootNavigation', () => ({ navigate: jest.fn(), replacePage: jest.fn() }));
jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn() }));

test.each([
  ['an inverter', 'A110250000130048-480130', 'A110250000130048'],
  ['an inverter of the second generation', 'A110250000141018', 'A110250000141018'],
  ['a datalogger', 'A1L02501001000A2', undefined],
  ['an unknown device', '21L0250100110042', undefined],
  ['no device', 'https://shop.example/a-1', undefined],
])('%s is looked for nearby, or it is said that it can not be', (_, text, sn) => {
  jest.clearAllMocks();
  render(<ScanDeviceForFilter />);
  expect(jest.mocked(CodeScanner).mock.lastCall![0].onCode(text, false)).toBe(true);
  expect(jest.mocked(replacePage).mock.calls).toEqual(
    sn ? [['/directConnection/bleConnectionSearch', { snForSearch: sn }]] : [],
  );
  expect(jest.mocked(navigate).mock.calls).toEqual(sn ? [] : [['/directConnection/bleConnection']]);
  expect(showToast).toHaveBeenCalledTimes(sn ? 0 : 1);
});
