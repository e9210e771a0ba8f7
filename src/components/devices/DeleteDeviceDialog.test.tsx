import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DeleteDeviceDialog } from './DeleteDeviceDialog';
import type { StationDeviceItem } from './stationDeviceItem';

jest.mock('@/components/kit/dialogs/SlideIn', () => ({ SlideIn: 'View' }));

test('the end of a deletion leaves the question about another device open', async () => {
  jest.useFakeTimers();
  let answer = () => {};
  const deleteDevice = () => new Promise<void>((resolve) => (answer = resolve));
  const onClose = jest.fn();
  const about = (id: string) => (
    <DeleteDeviceDialog
      device={{ id, deviceType: 'GRID_INVERTER' } as StationDeviceItem}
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
  await act(async () => answer());
  expect(onClose).toHaveBeenCalledTimes(1);

  await act(async () => fireEvent.press(screen.getByText('OK')));
  await act(async () => answer());
  expect(onClose).toHaveBeenCalledTimes(2);
});
