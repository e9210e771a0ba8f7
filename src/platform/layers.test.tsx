import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { closeLayers, Layers, showLayer } from './layers';

const ask = (title: string) =>
  showLayer<string>((answer, isOpen) => (
    <Text onPress={() => answer(`yes to ${title}`)}>{isOpen ? title : `closed ${title}`}</Text>
  ));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a layer asks above the one that opened it, answers once and stays while it fades', async () => {
  render(<Layers />);
  let answers: Promise<string | undefined>[] = [];
  act(() => {
    answers = ['send', 'sure'].map(ask);
  });
  fireEvent.press(screen.getByText('sure'));
  fireEvent.press(screen.getByText('closed sure'));
  expect(screen.getByText('send')).toBeOnTheScreen();
  act(() => jest.runAllTimers());
  expect(screen.queryByText('closed sure')).toBeNull();

  act(closeLayers);
  await expect(Promise.all(answers)).resolves.toEqual([undefined, 'yes to sure']);
  act(() => jest.runAllTimers());
  expect(screen.queryByText(/send/)).toBeNull();
});

test('a layer that cannot be drawn closes without an answer', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(<Layers />);
  let answer: Promise<unknown>;
  act(() => {
    answer = showLayer(() => {
      throw new Error('no such member');
    });
  });
  await expect(answer!).resolves.toBeUndefined();
});
