import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeleteDeviceDialog } from './DeleteDeviceDialog';
import type { StationDeviceItem } from './stationDeviceItem';
import { stationDevices } from './stationDevices';

jest.mock('./stationDevices', () => ({ stationDevices: jest.fn() }));
jest.mock('@/components/kit/dialogs/SlideIn', () => ({ SlideIn: 'View' }));

test('each question names its device, and the end of a deletion leaves that about another one open', async () => {
  jest.useFakeTimers();
  let answer = () => {};
  const deleteDevice = () => new Promise<void>((resolve) => (answer = resolve));
  const onClose = jest.fn();
  const about = (id: string) => (
    <DeleteDeviceDialog
      device={{ id, name: 'Barn', sn: `${id} serial`, deviceType: 'GRID_INVERTER' } as StationDeviceItem}
      deleteDevice={deleteDevice}
      onDeleted={() => {}}
      onClose={onClose}
    />
  );
  render(about('first'));
  await act(async () => fireEvent.press(screen.getByText('OK')));
  fireEvent.press(screen.getByText('Cancel'));
  expect(onClose).toHaveBeenCalledTimes(1);

  screen.rerender(about('second'));
  expect(screen.getByText(/^Barn · second serial/)).toBeTruthy();
  await act(async () => answer());
  expect(onClose).toHaveBeenCalledTimes(1);

  await act(async () => fireEvent.press(screen.getByText('OK')));
  await act(async () => answer());
  expect(onClose).toHaveBeenCalledTimes(2);
});

test('a device that is listed no more was deleted, though nobody has answered', async () => {
  jest.mocked(stationDevices).mockResolvedValue([]);
  const onDeleted = jest.fn();
  render(
    <DeleteDeviceDialog
      device={{ id: 'barn', name: 'Barn', deviceType: 'GRID_INVERTER' } as StationDeviceItem}
      stationId="farm"
      deleteDevice={() => Promise.reject(new Error('no answer'))}
      onDeleted={onDeleted}
      onClose={() => {}}
    />,
  );
  await act(async () => fireEvent.press(screen.getByText('OK')));
  expect(onDeleted).toHaveBeenCalled();
});
