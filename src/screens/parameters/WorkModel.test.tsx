import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { switchLanguage } from '@/core/i18n/i18nCore';
import WorkModel from './WorkModel';

const mockRead = jest.fn();
jest.mock('@/platform/bluetooth', () => ({}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
  useRoute: () => ({ name: '/screens/paramsController/workModel' }),
}));
jest.mock('@/core/navigation/answers', () => ({ useResult: () => jest.fn() }));
jest.mock('@/core/navigation/usePageParams', () => ({
  usePageParams: () => ({
    sn: 'A110240000130045',
    title: 'Work mode',
    defaultValue: { value: 257 },
    options: [
      { value: 257, text: 'directConnection.quickSetting.generalMode' },
      { value: 258, text: 'directConnection.quickSetting.economicMode' },
    ],
  }),
}));
jest.mock('@/device/cloudSettings/cloudSource', () => ({ cloudSource: () => ({ key: 'device', read: mockRead }) }));
jest.mock('@/components/settings/useCommandSheet', () => ({
  useCommandSheet: () => ({ send: async () => ['workMode'] }),
}));

test('a mode looks set only once the device holds it', async () => {
  await switchLanguage('en');
  let answer = (_: object) => {};
  mockRead.mockReturnValue(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  render(<WorkModel />);
  const mode = (name: RegExp) => screen.getByRole('radio', { name });
  fireEvent.press(mode(/Economic/));
  expect(mode(/Economic/)).toBeChecked();
  await act(async () => fireEvent.press(screen.getByText('Confirm')));
  expect(mode(/General/)).toBeChecked();
  await act(async () => answer({ values: { workMode: 259 } }));
  expect(screen.queryByRole('radio', { checked: true })).toBeNull();
});
