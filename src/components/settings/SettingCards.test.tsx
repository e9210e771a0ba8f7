import { fireEvent, render, screen } from '@testing-library/react-native';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { groupConfig } from '@/device/cloudSettings/groupConfig';
import { SettingCards } from './SettingCards';
import { useSettingsPage } from './useSettingsPage';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('../kit/dialogs/SlideIn', () => ({ SlideIn: 'View' }));

const read = {
  deviceRole: 0,
  firmwareVersion: 0x06050000,
  internalFirmwareVersion: 0,
  MPPTConnection: 0,
  MPPTScanning: 0,
};

function Page() {
  const source = cloudSource('A110240000130041');
  return <SettingCards page={useSettingsPage({ source, sections: groupConfig.featureControll, values: read })} />;
}

test('a row acts on what has been changed since it was drawn', async () => {
  await switchLanguage('en');
  render(<Page />);
  const control = (name: string) => screen.getByRole('switch', { name });
  fireEvent.press(control('MPPT inputs in parallel'));
  fireEvent.press(control('Shade scan, MPPT 2'));
  expect(control('Shade scan, MPPT 1')).toBeChecked();
  fireEvent.press(control('Shade scan, MPPT 1'));
  expect(control('Shade scan, MPPT 2')).not.toBeChecked();
});
