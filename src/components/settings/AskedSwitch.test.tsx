import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { switchLanguage } from '@/core/i18n/i18nCore';
import { cloudSource } from '@/device/cloudSettings/cloudSource';
import type { Command } from '@/device/settings/commandTypes';
import { AskedSwitch } from './AskedSwitch';

let mockTellLate: (failed: readonly string[]) => void;
/** What the sheet tells when it is closed. */
let mockFailed: readonly string[];
let mockSent: readonly Command[];

jest.mock('./useCommandSheet', () => ({
  useCommandSheet: () => ({
    send: async (commands: typeof mockSent, onLate: typeof mockTellLate) => {
      mockSent = commands;
      mockTellLate = onLate;
      return mockFailed;
    },
  }),
}));
jest.mock('@/components/kit/dialogs/SlideIn', () => ({ SlideIn: 'View' }));

/** What the device holds, unless it does not answer. */
let held: number | undefined;

let isSlow = false;
let answer: () => void;

function Page() {
  const [value, setValue] = useState({ AFCIFunc: held });
  const reload = async () => {
    if (isSlow) {
      await new Promise<void>((resolve) => {
        answer = resolve;
      });
    }
    if (held !== undefined) setValue({ AFCIFunc: held });
  };
  return (
    <AskedSwitch
      to={cloudSource('A110240000130041')}
      field="AFCIFunc"
      title="Detection"
      device={{ value, reload }}
      questions={{ on: 'afci.openTip', off: 'afci.closeTip' }}
    />
  );
}

async function switchOff() {
  held = 1;
  await switchLanguage('en');
  render(<Page />);
  fireEvent.press(screen.getByRole('switch'));
  await act(async () => {});
}

const agree = () => act(async () => fireEvent.press(screen.getByText('OK')));

test('a switch shows what the device says, also when it says so late', async () => {
  mockFailed = ['AFCIFunc'];
  await switchOff();
  await agree();
  expect(screen.getByRole('switch')).toBeChecked();

  held = 0;
  await act(async () => mockTellLate([]));
  expect(screen.getByRole('switch')).not.toBeChecked();
});

test('nothing looks switched while the device is still being asked', async () => {
  mockFailed = ['AFCIFunc'];
  await switchOff();
  isSlow = true;
  await agree();
  isSlow = false;
  expect(screen.getByRole('switch')).toBeChecked();

  // Pressed again before the device has told.
  fireEvent.press(screen.getByRole('switch'));
  await act(async () => answer());
  await agree();
  expect(mockSent).toEqual([expect.objectContaining({ value: 0 })]);
});

test('what a device has taken counts as long as it cannot be read', async () => {
  mockFailed = [];
  await switchOff();
  held = undefined;
  await agree();
  expect(screen.getByRole('switch')).not.toBeChecked();

  // A colleague has switched it on again.
  held = 1;
  await act(async () => mockTellLate([]));
  expect(screen.getByRole('switch')).toBeChecked();
});
