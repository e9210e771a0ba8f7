import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { WorkMode } from '@/device/settings/workModeParams';
import { useWorkModeForm, type WorkModeFormState } from './useWorkModeForm';
import { WorkModeForm } from './WorkModeForm';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));
jest.mock('@/api/deviceMetaApi', () => ({ getDeviceMetaInfo: async () => [] }));

let form: WorkModeFormState;

function Form({ held, isFolded }: { held: WorkMode; isFolded?: boolean }) {
  form = useWorkModeForm(held, 10);
  return <WorkModeForm form={form} isFolded={isFolded} />;
}

const change = (code: Parameters<WorkModeFormState['rowOf']>[0], value: string | number) =>
  act(async () => form.rowOf(code).change(value));

const charging: WorkMode = {
  toUWorkMode: 1026,
  toUUpPower: '3.000',
  toUPowerChargeLimit: '20.0',
  toUChargingEndSoc: '90.0',
  toUPVForbidden: 1,
};

test('a mode that comes back has its own values again, not those of the mode between', async () => {
  render(<Form held={charging} />);
  await change('toUWorkMode', 1030);
  expect(form.isComplete).toBe(false);
  await change('toUOutputTargetPower', '5.5');
  await change('toUDischargeEndSoc', '20');
  expect(form).toMatchObject({
    isComplete: true,
    mode: { toUWorkMode: 1030, toUUpPower: '3.000', toUOutputTargetPower: '5.5', toUDischargeEndSoc: '20' },
  });
  await change('toUWorkMode', 1026);
  expect(form).toMatchObject({ isComplete: true, mode: charging });
});

test.each([
  ['toUUpPower', '-1', true],
  ['toUUpPower', '50.001', false],
  ['toUUpPower', '1.2345', false],
  ['toUPowerChargeLimit', '500.1', false],
  ['toUChargingEndSoc', '', false],
] as const)('%s of "%s" is complete: %s', async (code, value, isComplete) => {
  render(<Form held={charging} />);
  await change(code, value);
  expect(form.isComplete).toBe(isComplete);
});

test('folded, it shows a stored value that can no longer be written, until it is put right', async () => {
  render(<Form held={{ ...charging, toUUpPower: '50.001' }} isFolded />);
  expect(form.isComplete).toBe(false);
  expect(screen.getByRole('alert')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('More'));
  await change('toUUpPower', '5');
  expect(form.isComplete).toBe(true);
  expect(screen.queryAllByRole('switch')).toHaveLength(1);
});

test('folded, it shows what is missing', async () => {
  render(<Form held={charging} isFolded />);
  expect(screen.queryAllByRole('switch')).toHaveLength(0);
  fireEvent.press(screen.getByText('More'));
  expect(screen.queryAllByRole('switch')).toHaveLength(1);
  fireEvent.press(screen.getByText('More'));
  expect(screen.queryAllByRole('switch')).toHaveLength(0);
  await change('toUPowerChargeLimit', '');
  expect(screen.queryAllByRole('switch')).toHaveLength(1);
});
