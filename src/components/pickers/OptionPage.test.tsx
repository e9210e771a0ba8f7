import { render, screen } from '@testing-library/react-native';
import { FlatList, Platform } from 'react-native';

// There sizes grow with the phone's width.
jest.replaceProperty(Platform, 'OS', 'android');
const { OptionPage } = require('./OptionPage') as typeof import('./OptionPage');

test('the list knows the height of its rows, unless a long name makes one of them higher', () => {
  const page = (...names: string[]) => (
    <OptionPage items={names.map((text) => ({ text, value: text }))} isChosen={() => false} onChoose={() => {}} />
  );
  render(page('France', 'Germany'));
  const layoutOf = (place: number) => screen.UNSAFE_getByType(FlatList).props.getItemLayout?.(null, place);
  const { length, offset } = layoutOf(1);
  expect(offset).toBe(length);
  for (const row of screen.getAllByRole('radio')) expect(row).toHaveStyle({ height: length });

  screen.rerender(page('France', 'A name of 200 letters. '.repeat(9)));
  expect(layoutOf(1)).toBeUndefined();
});
