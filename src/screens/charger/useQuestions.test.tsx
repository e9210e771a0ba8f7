import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { useQuestions } from './useQuestions';

const run = jest.fn();

function Page() {
  const { ask, dialog } = useQuestions();
  return (
    <>
      <Text onPress={() => ask(['charging.pop.changeMode', 'charging.pop.workModeTips'], run)}>Start</Text>
      {dialog}
    </>
  );
}

test('a double tap answers one question, not the next one too', async () => {
  render(<Page />);
  const tapOk = (timestamp: number) =>
    act(async () => fireEvent.press(screen.getByText('OK'), { nativeEvent: { pageX: 200, pageY: 400, timestamp } }));
  await act(async () => fireEvent.press(screen.getByText('Start')));
  await tapOk(10_000);
  await tapOk(10_150);
  expect(run).not.toHaveBeenCalled();
  await tapOk(12_000);
  expect(run).toHaveBeenCalledTimes(1);
});
