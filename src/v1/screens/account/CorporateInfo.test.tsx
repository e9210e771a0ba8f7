import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { simpleActions } from '@/core/store/slices/appSlice';
import { caseReducer } from '@/core/store/slices/commonV1Slice';
import { store } from '@/core/store/store';
import type { OrgVO } from '@/v1/api/types';
import { getCorporateInfo, updateCorporateInfo } from '@/v1/api/userApiV1';
import CorporateInfo from './CorporateInfo';

jest.mock('@/core/toast/Toast', () => ({ showToast: jest.fn() }));
jest.mock('@/core/navigation/answers', () => ({ openForResult: jest.fn() }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/v1/api/userApiV1', () => ({ getCorporateInfo: jest.fn(), updateCorporateInfo: jest.fn() }));

let organisation: OrgVO;

async function open(roleId: string): Promise<void> {
  store.dispatch(simpleActions.setResetToV1(true));
  store.dispatch(caseReducer.updateState({ userInfo: { id: 1, orgId: 88, roleId } }));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <CorporateInfo />
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
}

beforeEach(() => {
  organisation = { id: 88, name: 'Lind', detailAddress: 'Old Street 1' };
  jest.mocked(getCorporateInfo).mockImplementation(async () => ({ ...organisation }));
  jest.mocked(updateCorporateInfo).mockImplementation(async (fields) => {
    organisation = fields;
    return null;
  });
});

test('a second save undoes nothing that a colleague has changed since the first', async () => {
  await open('201');
  const save = () => act(async () => void fireEvent.press(screen.getByRole('button', { name: 'Confirm' })));
  fireEvent.changeText(screen.getByLabelText('Company name'), 'Sunny Roofs');
  await save();
  organisation = { ...organisation, name: 'Sunnier Roofs' };
  fireEvent.changeText(screen.getByLabelText('Address'), 'New Street 5');
  await save();
  expect(organisation).toEqual({ id: 88, name: 'Sunnier Roofs', detailAddress: 'New Street 5' });
});

test.each(['103', '203', '302', '401'])('who may only look (%s) changes nothing', async (roleId) => {
  await open(roleId);
  expect(screen.getByLabelText('Company name')).toHaveProp('editable', false);
  expect(screen.queryByRole('button')).toBeNull();
});
