import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { UpgradeConsent } from './UpgradeConsent';

test('what is ordered is what the page showed when the upgrade was asked for', async () => {
  const order = jest.fn(async (_version: string) => {});
  const foot = (version: string) => <UpgradeConsent sns={['D1']} order={() => order(version)} onOrdered={() => {}} />;
  const { rerender } = render(foot('seen'));
  fireEvent.press(screen.getByRole('checkbox'));
  fireEvent.press(screen.getByRole('button', { name: 'Upgrade Now' }));
  rerender(foot('newer'));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'OK' })));
  expect(order.mock.calls).toEqual([['seen']]);
});
