import { fireEvent, render, screen } from '@testing-library/react-native';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { label } from '@/device/settings/settingBuilders';
import type { TextKey } from '@/i18n/dictionary';
import { OptionCards } from './OptionCards';

const long = 'The battery charges while power is cheap.'.repeat(12) as TextKey;
const options = [
  { value: 257, text: label('General') },
  { value: 258, text: label('Economic'), desc: long },
];

it('unfolds a long description without choosing its card', async () => {
  await switchLanguage('en');
  const onChoose = jest.fn();
  render(<OptionCards options={options} value={257} onChoose={onChoose} />);
  expect(screen.getByRole('radio', { name: 'General' })).toBeChecked();
  expect(screen.queryByText(long)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'More: Economic' }));
  expect(screen.getByText(long)).toBeOnTheScreen();
  expect(onChoose).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('radio', { name: 'Economic' }));
  expect(onChoose).toHaveBeenCalledWith(258);
});
