import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import { AskedSwitch } from './AskedSwitch';

let mockTellLate: (failed: readonly string[]) => void;

// The sheet is closed before the device has answered.
jest.mock('./useCommandSheet', () => ({
  useCommandSheet: () => ({
    send: async (_: unknown, onLate: typeof mockTellLate) => {
      mockTellLate = onLate;
      return ['AFCIFunc'];
    },
  }),
}));
jest.mock('@/components/kit/dialogs/SlideIn', () => ({ SlideIn: 'View' }));

let held = true;

function Page() {
  const [isOn, setOn] = useState(held);
  return (
    <AskedSwitch
      to={cloudSource('A110240000130041')}
      field="AFCIFunc"
      title="Detection"
      isOn={isOn}
      questions={{ on: 'afci.openTip', off: 'afci.closeTip' }}
      reload={async () => setOn(held)}
    />
  );
}

test('a switch shows what the device says, also when it says so late', async () => {
  await switchLanguage('en');
  render(<Page />);
  fireEvent.press(screen.getByRole('switch'));
  await act(async () => {});
  await act(async () => fireEvent.press(screen.getByText('OK')));
  expect(screen.getByRole('switch')).toBeChecked();

  held = false;
  await act(async () => mockTellLate([]));
  expect(screen.getByRole('switch')).not.toBeChecked();
});
