import { useIsFocused } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { UpgradeConsent } from './UpgradeConsent';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: jest.fn(() => true),
}));

test('what the page showed is ordered, and whoever left meanwhile is told when he is back', async () => {
  const order = jest.fn(async (_version: string) => {});
  const onOrdered = jest.fn();
  const foot = (version: string) => <UpgradeConsent sns={['D1']} order={() => order(version)} onOrdered={onOrdered} />;
  const { rerender } = render(foot('seen'));
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByRole('button', { name: 'Upgrade Now' }));
  jest.mocked(useIsFocused).mockReturnValue(false);
  rerender(foot('newer'));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'OK' })));
  expect(order.mock.calls).toEqual([['seen']]);
  expect(onOrdered).not.toHaveBeenCalled();

  jest.mocked(useIsFocused).mockReturnValue(true);
  rerender(foot('newer'));
  expect(onOrdered).toHaveBeenCalledTimes(1);
});
