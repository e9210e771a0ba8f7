import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { FilterChoiceV1, FilterGroupV1 } from '@/core/navigation/params/v1/records';
import { chooseTime } from '../kit/questions';
import { FilterGroups } from './FilterGroups';

jest.mock('../kit/questions', () => ({ choose: jest.fn(), chooseTime: jest.fn(), tell: jest.fn() }));

const groups: FilterGroupV1[] = [{ typeId: 'time', type: 'timeSelect', placeholder: ['From', 'To'] }];
const onEnd = jest.fn();

async function choose(hint: string, date: string) {
  jest.mocked(chooseTime).mockResolvedValueOnce(date);
  await act(async () => void fireEvent.press(screen.getByLabelText(new RegExp(`^${hint}`))));
}
const labels = () => screen.getAllByLabelText(/^(From|To)/).map((box) => box.props.accessibilityLabel);

test('each date stays in its place, whichever comes first', async () => {
  render(<FilterGroups groups={groups} onEnd={onEnd} />);
  await choose('To', '2025-06-10');
  expect(labels()).toEqual(['From ', 'To 10.06.2025']);
  fireEvent.press(screen.getByText('OK'));
  const [choice]: [FilterChoiceV1] = onEnd.mock.lastCall;
  expect(choice).toEqual({ time: [undefined, '2025-06-10'] });
  screen.unmount();

  render(<FilterGroups groups={groups} choice={choice} onEnd={onEnd} />);
  await choose('From', '2025-06-01');
  expect(labels()).toEqual(['From 01.06.2025', 'To 10.06.2025']);
});

test('neither date can be chosen beyond the other', async () => {
  render(<FilterGroups groups={groups} choice={{ time: ['2025-05-20', '2025-06-10'] }} onEnd={onEnd} />);
  await choose('From', '2025-06-01');
  expect(chooseTime).toHaveBeenLastCalledWith('YYYY-MM-DD', expect.objectContaining({ latest: '2025-06-10' }));
  await choose('To', '2025-06-05');
  expect(chooseTime).toHaveBeenLastCalledWith('YYYY-MM-DD', expect.objectContaining({ earliest: '2025-06-01' }));
});
