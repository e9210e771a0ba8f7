import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { store } from '@/core/store/store';
import { OrganisationFields } from './OrganisationFields';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({ params: {} }),
}));

test('a field that was passed over is told once everything else is filled in', async () => {
  await switchLanguage('en');
  const value = { name: 'Solar Ltd', contact: 'Al', address: '1', region: { text: 'Germany', value: '49' } };
  const form = (isLast: boolean) => (
    <Provider store={store}>
      <OrganisationFields value={value} onChange={() => {}} isLast={isLast} disabled={false} />
    </Provider>
  );
  const message = 'The code of the parent organisation is required';
  render(form(false));
  expect(screen.queryByText(message)).toBeNull();
  screen.rerender(form(true));
  expect(screen.getByText(message)).toBeTruthy();
});
