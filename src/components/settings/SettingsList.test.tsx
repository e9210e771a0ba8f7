import { render, screen } from '@testing-library/react-native';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { groupConfig } from '@/device/cloudSettings/groupConfig';
import { SettingsList } from './SettingsList';
import { type Access, useSettingsPage } from './useSettingsPage';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

function Page({ access }: { access?: Access }) {
  const source = cloudSource('A110240000130041');
  const values = { deviceRole: 0, antiRefluxState: 1 };
  return <SettingsList page={useSettingsPage({ source, sections: groupConfig.powerControll, values, access })} />;
}

test('settings that are locked because the device is offline say so', async () => {
  await switchLanguage('en');
  const { rerender } = render(<Page />);
  expect(screen.getByRole('button', { name: 'Confirm' })).toBeDisabled();
  expect(screen.queryByText(/device is offline/)).toBeNull();
  rerender(<Page access="offline" />);
  expect(screen.getByText(/device is offline/)).toBeVisible();
});
