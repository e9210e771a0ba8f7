import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/core/store/store';
import { getStationTypeList } from '../api/station';
import { choose } from '../kit/questions';
import { StationForm } from './StationForm';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('../api/station', () => ({ getStationTypeList: jest.fn() }));
jest.mock('../kit/questions', () => ({ choose: jest.fn() }));

test('one press is enough for the wheel of station types, however long they take', async () => {
  const types = [{ id: 1, name: 'Household' }];
  const answers: (() => void)[] = [];
  jest
    .mocked(getStationTypeList)
    .mockImplementation(() => new Promise((resolve) => answers.push(() => resolve(types))));
  jest.mocked(choose).mockResolvedValue(types[0]);
  const change = jest.fn();
  render(
    <Provider store={store}>
      <StationForm station={{}} change={change} isNew />
    </Provider>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Station type' }));
  await act(async () => {
    for (const answer of answers) answer();
  });
  expect(change).toHaveBeenCalledWith({ powerstationType: 1, powerstationTypeName: 'Household' });
});
