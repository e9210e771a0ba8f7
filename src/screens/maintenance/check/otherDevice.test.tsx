import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { getInerterBMSMeterStatus } from '@/api/deviceTestApi';
import MeterDetecResult from './MeterDetecResult';
import MeterDetecStep from './MeterDetecStep';

let mockSn: string | undefined;
jest.mock('@/core/navigation/usePageParams', () => ({ usePageParams: () => ({ sn: mockSn }) }));
jest.mock('@/components/role/useSendGuard', () => ({ useSendGuard: () => ({ maySend: () => true }) }));
jest.mock('@/api/deviceTestApi', () => ({ getInerterBMSMeterStatus: jest.fn() }));

test.each([
  ['the steps before the check', MeterDetecStep, 'Check', /running on the grid/],
  ['the check', MeterDetecResult, 'Start', /The inverter/],
])('%s begin anew for another device, and not at all without one', async (_, Page, button, outcome) => {
  const status = { deviceStatus: Page === MeterDetecStep ? 2 : 0 };
  jest.mocked(getInerterBMSMeterStatus).mockResolvedValue(status as never);
  mockSn = 'A1';
  render(<Page />);
  await act(async () => fireEvent.press(screen.getByText(button)));
  expect(screen.getByText(outcome)).toBeOnTheScreen();

  mockSn = 'B2';
  screen.rerender(<Page />);
  expect(screen.queryByText(outcome)).toBeNull();
  expect(screen.getByText(button)).toBeOnTheScreen();

  mockSn = undefined;
  screen.rerender(<Page />);
  expect(screen.queryByText(button)).toBeNull();
});
