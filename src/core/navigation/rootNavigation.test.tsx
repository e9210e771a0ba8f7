import { act, render, screen } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { NoticeProvider } from '@/platform/notices';
import { navigationRef, openSession } from './rootNavigation';

test('alerts end with their session, but for warnings and for whoever works at a device', () => {
  const front = { key: 'page', name: 'directConnection' };
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue({ key: 'root', routes: [front] } as never);
  jest.spyOn(navigationRef, 'dispatch').mockImplementation();
  render(<NoticeProvider />);
  const buttons = [{ text: 'OK', answer: undefined }];
  act(() => {
    void showAlert({ title: 'Update now', buttons });
    void showAlert({ title: 'Not confirmed', buttons, outlivesSession: true });
  });

  act(() => openSession('login'));
  expect(screen.getByRole('heading')).toHaveTextContent('Update now');
  front.name = 'owner';
  act(() => openSession('login'));
  expect(screen.getByRole('heading')).toHaveTextContent('Not confirmed');
});
