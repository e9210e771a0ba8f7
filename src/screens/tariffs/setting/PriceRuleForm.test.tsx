import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { CloudError } from '@/api/CloudError';
import { saveDynamicElecPriceAdvancedSetting } from '@/api/deviceOpsApi';
import type { AdvancedDynamicSetting } from '@/api/types';
import { PriceRuleForm } from './PriceRuleForm';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
  useNavigation: () => ({ goBack() {} }),
  useRoute: () => ({ params: { sn: 'one', ratedPower: 10 } }),
}));
jest.mock('@/api/deviceOpsApi', () => ({ saveDynamicElecPriceAdvancedSetting: jest.fn() }));

const general = { 53076: '0401', 53077: '00000BB8' };
const stored: AdvancedDynamicSetting = {
  ctrlType: 'PERCENTAGE',
  abovePercentage: 70,
  belowPercentage: 10,
  highPriceWorkModel: general,
  normalPriceWorkModel: general,
  lowPriceWorkModel: general,
};

test('a rule can not be changed while it is saved, and be set back when nobody knows whether it was', async () => {
  jest.useFakeTimers();
  let answer = (_: Error) => {};
  const save = jest.mocked(saveDynamicElecPriceAdvancedSetting);
  save.mockImplementation(() => new Promise((_, reject) => (answer = reject)));
  render(<PriceRuleForm setting={{ online: true }} stored={stored} />);
  const limit = () => screen.getByRole('switch');
  const press = (name: string | RegExp) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

  await act(async () => fireEvent.press(limit()));
  await press('Save');
  const fields = [limit(), ...screen.getAllByLabelText(/Above|Below|Work mode/)];
  expect(fields.length).toBeGreaterThan(5);
  for (const field of fields) expect(field).toBeDisabled();

  await act(async () => answer(new CloudError('no answer')));
  // A button takes one press a second.
  await act(() => jest.advanceTimersByTimeAsync(1000));
  await act(async () => fireEvent.press(limit()));
  await press('Save');
  expect(save.mock.calls.map(([, rule]) => rule.autoExportLimit)).toEqual([true, false]);
  jest.useRealTimers();
});
