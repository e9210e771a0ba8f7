import { act, renderHook } from '@testing-library/react-native';
import type { AdvancedDynamicSetting } from '@/api/types';
import { usePriceRule } from './usePriceRule';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

const hours: AdvancedDynamicSetting = { ctrlType: 'TIME_RANGE', highPriceCounts: 4, lowPriceCounts: 6 };
const shares: AdvancedDynamicSetting = { ctrlType: 'PERCENTAGE', abovePercentage: 70, belowPercentage: 10 };
const theirs: AdvancedDynamicSetting = { ...hours, abovePercentage: 90, belowPercentage: 50, autoExportLimit: true };

test.each<[string, AdvancedDynamicSetting, AdvancedDynamicSetting[], AdvancedDynamicSetting]>([
  ['a limit goes with its rule', shares, [{ abovePercentage: 75 }], { ...shares, abovePercentage: 75 }],
  ['a rule goes with its limits', { ...shares, ctrlType: 'FIXED' }, [{ ctrlType: 'PERCENTAGE' }], shares],
  ['what was taken back is not written', shares, [{ ctrlType: 'FIXED' }, { ctrlType: 'PERCENTAGE' }], {}],
  ['a switch goes alone', { autoExportLimit: true }, [{ autoExportLimit: false }], { autoExportLimit: false }],
])('beside what somebody else has set meanwhile, %s', (_name, stored, changes, written) => {
  const { result } = renderHook(() => usePriceRule(stored, 10));
  for (const change of changes) act(() => result.current.change(change));
  expect(result.current.changed(theirs)).toEqual({ ...theirs, ...written });
});
