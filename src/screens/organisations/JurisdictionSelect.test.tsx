import { fireEvent, render, screen } from '@testing-library/react-native';
import { switchLanguage } from '@/core/i18n/i18nCore';
import JurisdictionSelect from './JurisdictionSelect';

const mockGive = jest.fn();
const mockJurisdiction = { orgRanges: [], orgStationRanges: ['lane', 'hidden'] };
const station = (value: string) => ({ value, text: value });
const north = { ...station('north'), children: [station('lane'), station('farm')] };
const south = { ...station('south'), children: [] };
let mockOffered: object[] = [];
jest.mock('@/core/navigation/answers', () => ({ useResult: () => mockGive }));
jest.mock('@/core/navigation/usePageParams', () => ({
  usePageParams: () => ({ orgId: 'north', jurisdiction: mockJurisdiction }),
}));
jest.mock('@/core/fetch/useFetched', () => ({ useFetched: () => ({ state: 'value', value: mockOffered }) }));

test.each([
  { press: [], given: ['lane', 'hidden'] },
  { press: ['north'], given: ['hidden', 'lane', 'farm'] },
  { press: ['Select all'], given: ['lane', 'hidden', 'farm'] },
  { press: ['Select all', 'Select all'], given: [] },
  { press: ['south'], given: ['lane', 'hidden'] },
])('after a press on $press the account sees $given', async ({ press, given }) => {
  await switchLanguage('en');
  mockGive.mockClear();
  mockOffered = [north, south];
  const { rerender } = render(<JurisdictionSelect />);
  for (const name of press) fireEvent.press(screen.getByRole('checkbox', { name }));
  // An organisation that is gone since is no station either.
  mockOffered = [north];
  rerender(<JurisdictionSelect />);
  expect(screen.getByText(String(given.length))).toBeOnTheScreen();
  fireEvent.press(screen.getByText('OK'));
  expect(mockGive.mock.calls).toEqual(given.length ? [[{ orgRanges: [], orgStationRanges: given }]] : []);
});
