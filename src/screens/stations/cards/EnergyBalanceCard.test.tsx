import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { getPercentageDataByOwner } from '@/api/ownerStationApi';
import { getPercentageDataByDis } from '@/api/stationApi';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import { EnergyBalanceCard, type EnergyBalanceCardProps } from './EnergyBalanceCard';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('@/api/ownerStationApi', () => ({ getPercentageDataByOwner: jest.fn() }));
jest.mock('@/api/stationApi', () => ({ getPercentageDataByDis: jest.fn() }));

const byOwner = getPercentageDataByOwner as jest.Mock;
const byDistributor = getPercentageDataByDis as jest.Mock;

const day: EnergyBalanceCardProps = {
  stationId: 's1',
  stationDate: '2025-06-10',
  charParams: { date: '2025-06-10', dateType: 'day' },
  showPercent: true,
};

const card = (props: Partial<EnergyBalanceCardProps>) => (
  <Provider store={store}>
    <EnergyBalanceCard {...day} {...props} />
  </Provider>
);

function logIn(userType: string) {
  store.dispatch(simpleActions.setAppUserInfo({ userType }));
}

beforeEach(() => {
  jest.clearAllMocks();
  byOwner.mockResolvedValue({ income: '0.73', elecGeStr: '20.48' });
  byDistributor.mockResolvedValue(null);
});

test('an owner sees the figures of the chart’s period', async () => {
  logIn('OWNER');
  const { rerender } = render(card({}));
  expect(await screen.findByText('0.73')).toBeTruthy();
  expect(screen.getByText('20.48')).toBeTruthy();

  rerender(card({ showPercent: false }));
  expect(screen.queryByText('20.48')).toBeNull();
  expect(byOwner.mock.calls).toEqual([[{ stationId: 's1', date: '2025-06-10' }]]);

  rerender(card({ charParams: { date: '', dateType: 'toDate' } }));
  expect(byOwner).toHaveBeenLastCalledWith({ stationId: 's1', date: '' });
  await screen.findByText('0.73');

  // The same period once more, such as a second press on its tab.
  rerender(card({ charParams: { date: '', dateType: 'toDate' } }));
  expect(byOwner).toHaveBeenCalledTimes(3);
  await screen.findByText('0.73');
});

test.each<[string, string, Partial<EnergyBalanceCardProps>, number]>([
  ['a distributor', 'DISTRIBUTOR', {}, 1],
  ['a plant user', 'PLANT', {}, 1],
  ['no station date yet', 'PLANT', { stationDate: null }, 0],
  ['no station yet', 'PLANT', { stationId: '' }, 0],
  ['a day without its date', 'PLANT', { charParams: { date: '', dateType: 'day' } }, 0],
  ['another kind of user', 'DEMO', {}, 0],
])('%s', async (_, userType, props, requests) => {
  logIn(userType);
  render(card(props));
  expect((await screen.findAllByText('--')).length).toBeGreaterThan(0);
  expect(byDistributor).toHaveBeenCalledTimes(requests);
  expect(byOwner).not.toHaveBeenCalled();
});
