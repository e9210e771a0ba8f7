import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DeviceListDrawer } from './DeviceListDrawer';

jest.mock('@/components/kit/dialogs/SlideIn', () => ({ SlideIn: 'View' }));

test('looks for devices, helps while there are none, and gives the one that is pressed', () => {
  const [search, choose] = [jest.fn(), jest.fn()];
  const drawer = (...found: string[]) => (
    <DeviceListDrawer options={found.map((key) => ({ key, header: key }))} onSearch={search} onChange={choose}>
      <Text>Device</Text>
    </DeviceListDrawer>
  );
  const { update } = render(drawer());
  fireEvent.press(screen.getByText('Device'));
  fireEvent.press(screen.getByText('Search for devices'));
  expect(search).toHaveBeenCalledTimes(1);
  const help = screen.getByText('Unable to find your device?');

  update(drawer('A110240000130041', 'A100240000112001'));
  expect(help).not.toBeOnTheScreen();
  fireEvent.press(screen.getByText('A100240000112001'));
  expect(choose.mock.calls).toEqual([[[{ key: 'A100240000112001', header: 'A100240000112001' }]]]);
  expect(screen.queryByText('A110240000130041')).toBeNull();
});
