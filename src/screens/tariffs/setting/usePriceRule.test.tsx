import { act, renderHook } from '@testing-library/react-native';
import type { AdvancedDynamicSetting } from '@/api/types';
import { usePriceRule } from './usePriceRule';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const general = { 53076: '0401', 53077: '00000BB8' };
const stored: AdvancedDynamicSetting = {
  ctrlType: 'PERCENTAGE',
  abovePercentage: 70,
  belowPercentage: 10,
  highPriceCounts: 4,
  unit: '€',
  highPriceWorkModel: general,
  // The last register is left from another mode.
  normalPriceWorkModel: { ...general, 53081: '0001' },
  lowPriceWorkModel: general,
};

test('the whole record is saved, changed or not', () => {
  const { result } = renderHook(() => usePriceRule(stored, 10));
  const normal = () => result.current.forms.normalPriceWorkModel;
  expect(result.current.canSave).toBe(false);

  act(() => result.current.change({ ctrlType: 'FIXED', abovePrice: 0.3, belowPrice: null }));
  expect(result.current.canSave).toBe(false);
  act(() => result.current.change({ belowPrice: -0.05 }));
  act(() => normal().rowOf('toUUpPower').change('-0.5'));
  expect(result.current.canSave).toBe(true);
  expect(result.current.toSave()).toEqual({
    ...stored,
    ctrlType: 'FIXED',
    abovePrice: 0.3,
    belowPrice: -0.05,
    normalPriceWorkModel: { 53076: '0401', 53077: 'FFFFFE0C', 53081: '0001' },
  });
});
