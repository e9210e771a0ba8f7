import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { statementDeny } from '@/api/permissionApi';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { store } from '@/core/store/store';
import { Statement } from './Statement';

const mockGoBack = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ goBack: mockGoBack }),
}));
jest.mock('@/api/permissionApi', () => ({ statementDeny: jest.fn() }));
jest.mock('@/api/thunks/userThunks', () => ({ getUserDetail: () => async () => {} }));
jest.mock('@/platform/WebPage', () => ({ WebPage: 'View' }));
jest.mock('@/components/kit/dialogs/SlideIn', () => ({ SlideIn: 'View' }));

const show = (isAsked: boolean) =>
  render(
    <Provider store={store}>
      <Statement isAsked={isAsked} />
    </Provider>,
  );
const confirm = () => fireEvent.press(screen.getByRole('button', { name: 'Confirm' }));
const tick = (name: RegExp) => fireEvent.press(screen.getByRole('checkbox', { name }));

beforeEach(async () => {
  jest.clearAllMocks();
  await switchLanguage('en');
});

it.each([
  ['closes once the wish for no more reminders is taken', true],
  ['stays when it was not', false],
])('%s', async (_, isTaken) => {
  if (!isTaken) jest.mocked(statementDeny).mockRejectedValueOnce(new Error());
  show(true);
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  tick(/agree/);
  tick(/reminders/);
  await act(async () => confirm());
  expect(statementDeny).toHaveBeenCalledTimes(1);
  expect(screen.queryAllByRole('checkbox')).toHaveLength(isTaken ? 0 : 2);
  expect(mockGoBack).not.toHaveBeenCalled();
});

it('leaves the page with a refusal, not when it was only read', () => {
  show(false);
  fireEvent.press(screen.getByText('Statement'));
  fireEvent.press(screen.getByText('Cancel'));
  expect(mockGoBack).not.toHaveBeenCalled();
  screen.unmount();
  show(true);
  fireEvent.press(screen.getByText('Cancel'));
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});
