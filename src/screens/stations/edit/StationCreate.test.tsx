import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { checkOrgCode, OwnerCreateStation, OwnerEditStation } from '@/api/ownerStationApi';
import { DisCreateStation, DisEditStation } from '@/api/stationApi';
import { simpleActions } from '@/core/store/slices/appSlice';
import { store } from '@/core/store/store';
import StationCreate from './StationCreate';
import type { StationFields } from './stationForm';
import { ownStationsNamed, stationsNamed } from './stationsNamed';

let mockConfirm: (form: StationFields) => void;
jest.mock('@/components/forms/OptionsForm', () => ({
  OptionsForm: ({ onConfirm }: { onConfirm: typeof mockConfirm }) => {
    mockConfirm = onConfirm;
    return null;
  },
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/api/ownerStationApi');
jest.mock('@/api/stationApi');
jest.mock('@/core/navigation/rootNavigation', () => ({ replacePage: jest.fn() }));
jest.mock('./stationsNamed');
jest.mock('./useStationPrefill', () => ({ useStationPrefill: () => ({}) }));

const form: StationFields = {
  name: 'Hill 7',
  stationAddress: { text: 'Oslo', value: 'Oslo' },
  region: { value: 'NO' },
  timeZone: { value: 'UTC+1' },
  date: '2027-01-02',
  stationType: '1',
  capacity: '6.6',
  currency: { value: 'EUR' },
  eleValence: '0.08',
  elePrice: '0.32',
};

test.each([
  ['DISTRIBUTOR', stationsNamed, DisCreateStation, DisEditStation, 0, { email: 'sam@example.com' }, { ownerEmail: '' }],
  ['OWNER', ownStationsNamed, OwnerCreateStation, OwnerEditStation, 1, { orgCode: 'EX02' }, { orgCode: '' }],
] as const)(
  'a station of a %s that was made without an answer loses what was cleared since',
  async (userType, named, create, edit, place, typed, cleared) => {
    store.dispatch(simpleActions.setAppUserInfo({ userType }));
    jest.mocked(named).mockResolvedValueOnce([]).mockRejectedValueOnce(new Error()).mockResolvedValueOnce(['new']);
    jest.mocked(create).mockRejectedValueOnce(new Error('no answer'));
    jest.mocked(checkOrgCode).mockResolvedValue(true);
    render(<StationCreate />, { wrapper: ({ children }) => <Provider store={store}>{children}</Provider> });
    await act(async () => mockConfirm({ ...form, ...typed }));
    await act(async () => mockConfirm({ ...form, email: '', orgCode: '' }));
    expect(create).toHaveBeenCalledTimes(1);
    expect(jest.mocked(edit).mock.calls[0][place]).toMatchObject(cleared);
  },
);
