import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AlertDialog, showAlert } from './alert';

test('alerts come one after the other and each gives the answer of its own button', async () => {
  render(<AlertDialog />);
  const buttons = [
    { text: 'Cancel', answer: 'no' },
    { text: 'Settings', answer: 'yes' },
  ];
  let answers: Promise<string>[] = [];
  act(() => {
    answers = ['First', 'Second', 'Third'].map((title) => showAlert({ title, buttons }));
  });

  expect(screen.queryByText('Second')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Settings' }));
  expect(screen.getByText('Second')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));
  fireEvent.press(screen.getByRole('button', { name: 'Cancel' }));

  await expect(Promise.all(answers)).resolves.toEqual(['yes', 'no', 'no']);
  expect(screen.queryByRole('button')).toBeNull();
});
