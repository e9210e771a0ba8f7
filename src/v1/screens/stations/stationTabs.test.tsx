import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { CloudError } from '@/api/CloudError';
import { useHeader } from '@/components/header/useHeader';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { navigate } from '@/core/navigation/rootNavigation';
import { store } from '@/core/store/store';
import { get, post } from '@/v1/api/request';
import DeviceWarn from '../devices/DeviceWarn';
import EditDevice from '../devices/EditDevice';
import StationDeviceList from '../devices/StationDeviceList';
import SubDeviceList from '../devices/SubDeviceList';
import WarnDetail from '../warnings/WarnDetail';
import StationInfoV1 from './StationInfoV1';
import StationOverviewV1 from './StationOverviewV1';

let mockParams: object;

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useRoute: () => ({ params: mockParams }),
}));
jest.mock('@/components/header/useHeader', () => ({ useHeader: jest.fn() }));
jest.mock('@/components/header/useOnBackPress', () => ({ useOnBackPress: jest.fn() }));
jest.mock('@/core/navigation/rootNavigation', () => ({
  navigate: jest.fn(),
  navigationRef: { getRootState: jest.fn(), goBack: jest.fn() },
}));
jest.mock('@/v1/api/request', () => ({ get: jest.fn(), post: jest.fn(async () => null) }));

const station = { stationId: '5', stationName: 'Barn' };

async function show(Tab: ComponentType, params: object, user: object = { roleType: 3, roleId: '301' }, isFull = true) {
  mockParams = params;
  store.dispatch({ type: 'app/updateState', payload: { resetToV1: isFull } });
  store.dispatch({ type: 'commonV1/updateState', payload: { userInfo: user } });
  render(
    <Provider store={store}>
      <Tab />
    </Provider>,
  );
  await act(async () => {});
}

const answer = (reply: unknown) => jest.mocked(get).mockImplementation(async () => reply as never);

beforeEach(async () => {
  jest.clearAllMocks();
  answer(null);
  await switchLanguage('en');
});

test.each([
  ['an owner', 3, '301', true, true, true],
  ['a visitor', 2, '203', false, false, undefined],
  ['the demo user', 4, '401', false, true, false],
])('%s adds devices to a station and edits it as in the lists', async (_, roleType, roleId, adds, edits, canSave) => {
  const user = { roleType, roleId };
  await show(StationDeviceList, { stationInfo: station }, user);
  expect(!!screen.queryByLabelText('Add device')).toBe(adds);
  await show(StationInfoV1, { stationInfo: station }, user);
  const edit = screen.queryByLabelText('Edit');
  expect(!!edit).toBe(edits);
  if (!edit) return;
  fireEvent.press(edit);
  expect(jest.mocked(navigate).mock.lastCall?.[1]).toMatchObject({ canSave });
});

test('what hangs on a device of a shared station is opened as such', async () => {
  answer([{ id: '1', deviceId: '2', sn: 'A110240000330045' }]);
  await show(SubDeviceList, { deviceInfo: { id: '7' }, stationInfo: { ...station, share: true } });
  fireEvent.press(screen.getByText('A110240000330045'));
  expect(jest.mocked(navigate).mock.lastCall?.[1]).toMatchObject({ stationInfo: { share: true } });
});

test.each([
  ['his own', [{ id: 5 }], false],
  ['one that is shared with him', [{ id: 5, share: true }], true],
  ['one that his list lacks', [], true],
  ['one while his list can’t be had', undefined, true],
])('from a warning an owner opens %s as such, and its device', async (_, listed, share) => {
  const warning = { ...station, id: 1, deviceId: 7, deviceName: 'Logger' };
  jest.mocked(get).mockImplementation(async ({ url }) => {
    if (url.endsWith('getInfo')) return warning as never;
    if (!listed) throw new CloudError('no answer');
    return listed as never;
  });
  await show(WarnDetail, { id: 1, isShow: true });
  for (const place of ['Barn', 'Logger']) {
    fireEvent.press(screen.getByText(place));
    await act(async () => {});
    expect(jest.mocked(navigate).mock.lastCall?.[1]).toMatchObject({ stationInfo: { share } });
  }
});

test.each([
  ['an owner', 3, '301', true, true],
  ['his visitor', 3, '302', true, false],
  ['a visitor of an organisation', 2, '203', true, false],
  ['the demo user', 4, '401', true, false],
  ['an owner where other pages only show', 3, '301', false, true],
])('%s adds what hangs on a device: %p', async (_, roleType, roleId, isFull, adds) => {
  const related = { deviceInstallList: [{ deviceSn: 'A110240000330045', install: false }] };
  jest.mocked(get).mockImplementation(async ({ url }) => (url.endsWith('checkRelateDevices') ? related : []) as never);
  await show(SubDeviceList, { deviceInfo: { id: '7', deviceSn: 'A1L0' } }, { roleType, roleId }, isFull);
  fireEvent.press(screen.getByText('Find new devices'));
  await act(async () => {});
  expect(jest.mocked(navigate).mock.calls).toHaveLength(adds ? 1 : 0);
});

test('a device’s name that was saved without an answer can be set back', async () => {
  await show(EditDevice, { deviceInfo: { id: '7', deviceSn: 'A110240000330045', deviceName: 'Barn' } });
  const save = async (name: string) => {
    fireEvent.changeText(screen.getByLabelText('Device name'), name);
    fireEvent.press(screen.getByText('Save'));
    await act(async () => {});
  };
  await save('Barn');
  expect(post).not.toHaveBeenCalled();
  jest.mocked(post).mockRejectedValueOnce(new CloudError('no answer'));
  await save('Roof');
  await save('Barn');
  expect(jest.mocked(post).mock.lastCall![0].data).toMatchObject({ deviceName: 'Barn' });
});

test.each([
  ['a form', EditDevice, 'Save'],
  ['a list of devices', StationDeviceList, 'Device name'],
  ['what hangs on a device', SubDeviceList, 'Device name'],
  ['a list of visitors', StationInfoV1, 'Remove'],
])('%s bears records without serial number, names and e-mail', async (_, Page, text) => {
  const names = { sn: null, deviceSn: null, deviceName: null, firstName: null, username: null, email: null };
  answer([{ id: '7', ...names }]);
  await show(Page, { stationInfo: station, deviceInfo: { id: '7', ...names } });
  expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByLabelText(/null/)).toBeNull();
});

test.each([
  ['overview', StationOverviewV1, { name: 'Roof', stationRunType: null }],
  ['details', StationInfoV1, { name: 'Roof' }],
  ['devices', StationDeviceList, [{ id: '7', stationName: 'Roof' }]],
])('the tab of its %s calls a station as it is called now', async (_, Tab, reply) => {
  answer(reply);
  await show(Tab, { stationInfo: station });
  expect(jest.mocked(useHeader).mock.lastCall?.[0].title).toBe('Roof');
  // Nor is there a history to ask for while its kind is not known.
  expect(post).not.toHaveBeenCalled();
});

test('savings are written as the language does', async () => {
  await switchLanguage('de');
  answer({ carbonDioxideReduction: '1204.05', plantTrees: 65, saveCoal: '491.10' });
  await show(StationOverviewV1, { stationInfo: station });
  expect(screen.getByText('1204,05 kg')).toBeTruthy();
  expect(screen.getByText('491,10 kg')).toBeTruthy();
});

test.each([
  ['overview', StationOverviewV1],
  ['details', StationInfoV1],
  ['devices', StationDeviceList],
  ['device’s warnings', DeviceWarn],
])('without what names it the tab of its %s asks nothing', async (_, Tab) => {
  await show(Tab, { stationInfo: {}, deviceInfo: { id: '7', deviceSn: null } });
  expect(get).not.toHaveBeenCalled();
  expect(post).not.toHaveBeenCalled();
});
