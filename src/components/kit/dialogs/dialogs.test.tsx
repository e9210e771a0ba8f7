import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text, View } from 'react-native';
import { MessageBox } from '../../forms/MessageBox';
import { PressArea } from '../PressArea';
import { BvModal, ConfirmModal, RemindModal } from './modalKit';

const calls = { cancel: jest.fn(), confirm: jest.fn(), close: jest.fn() };
beforeEach(() => jest.clearAllMocks());

const press = (text: string) => fireEvent.press(screen.getByText(text));
const pressOutside = () =>
  fireEvent(screen.getByTestId('outside', { includeHiddenElements: true }), 'responderRelease');

test('a question is closed by its own buttons only, and not confirmed while busy', () => {
  const question = (busy: boolean) => (
    <ConfirmModal
      visible
      title="Delete?"
      content="For ever"
      cancel={calls.cancel}
      confirm={calls.confirm}
      confirmBtnDisabled={busy}
    />
  );
  render(question(true));
  press('OK');
  pressOutside();
  expect(calls.confirm).not.toHaveBeenCalled();
  expect(calls.cancel).not.toHaveBeenCalled();
  press('Cancel');
  expect(calls.cancel).toHaveBeenCalledTimes(1);
  screen.rerender(question(false));
  press('OK');
  expect(calls.confirm).toHaveBeenCalledTimes(1);
});

test.each([
  ['a question', <ConfirmModal key="1" visible cancel={calls.cancel} confirm={calls.confirm} />],
  ['a grave one', <ConfirmModal key="2" visible isSensitive cancel={calls.cancel} confirm={calls.confirm} />],
  ['a window', <BvModal key="3" onCancel={calls.cancel} onOK={calls.confirm} />],
  ['a message', <MessageBox key="4" visible onConfirm={calls.confirm} />],
])('%s begins with the button that does no harm, which gets the focus', (_, question) => {
  render(question);
  expect(screen.getAllByRole('button')[0]).toHaveTextContent('Cancel');
});

test('a notice shows its own content, and its button and a press outside close it', () => {
  render(
    <RemindModal
      visible
      content="text"
      getContent={() => <Text>element</Text>}
      buttonText=""
      onBackdropPress={calls.close}
    />,
  );
  expect(screen.getByText('element')).toBeOnTheScreen();
  expect(screen.queryByText('text')).toBeNull();
  press('Close');
  pressOutside();
  expect(calls.close).toHaveBeenCalledTimes(2);
});

test('a window shows the buttons that it has handlers for', () => {
  render(<BvModal onOK={calls.confirm} />);
  expect(screen.getByText('modal')).toBeOnTheScreen();
  expect(screen.queryByText('Cancel')).toBeNull();
  screen.rerender(<BvModal onCancel={calls.cancel} onCancelText="" />);
  expect(screen.queryByText('OK')).toBeNull();
  press('Cancel');
  expect(calls.cancel).toHaveBeenCalledTimes(1);
});

test('a closed window takes no second tap while it fades, and can be opened again at once', () => {
  jest.useFakeTimers();
  const window = (visible: boolean) => (
    <BvModal visible={visible} title="Share" onOK={calls.confirm}>
      <Text>Body</Text>
    </BvModal>
  );
  render(window(true));
  screen.rerender(window(false));
  expect(screen.queryByText('Share')).toBeNull();
  fireEvent.press(screen.getByText('OK', { includeHiddenElements: true }));
  expect(calls.confirm).not.toHaveBeenCalled();
  screen.rerender(window(true));
  press('OK');
  expect(calls.confirm).toHaveBeenCalledTimes(1);
  screen.rerender(window(false));
  act(() => jest.advanceTimersByTime(200));
  expect(screen.queryByText('OK', { includeHiddenElements: true })).toBeNull();
  jest.useRealTimers();
});

test('the second tap of a double tap that takes a window away presses nothing beneath it', () => {
  const tap = (timestamp: number) => ({ nativeEvent: { pageX: 100, pageY: 50, timestamp } });
  const page = (isOpen: boolean) => (
    <View>
      <PressArea onPress={calls.confirm}>
        <Text>Beneath</Text>
      </PressArea>
      {isOpen && <BvModal onCancel={calls.cancel} />}
    </View>
  );
  render(page(true));
  fireEvent.press(screen.getByText('Cancel'), tap(10_000));
  screen.rerender(page(false));
  fireEvent.press(screen.getByText('Beneath'), tap(10_150));
  expect(calls.cancel).toHaveBeenCalledTimes(1);
  expect(calls.confirm).not.toHaveBeenCalled();
});
