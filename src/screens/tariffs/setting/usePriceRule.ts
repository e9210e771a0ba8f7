import { useState } from 'react';
import type { AdvancedDynamicSetting } from '@/api/types';
import { useWorkModeForm } from '@/components/settings/useWorkModeForm';
import { workModeOf, workModeRegisters } from '@/device/settings/workModeParams';
import { isWholeCondition } from './condition';

const priceLevels = ['highPriceWorkModel', 'normalPriceWorkModel', 'lowPriceWorkModel'] as const;

/** A rule with what an inverter does at each price level. The rated power, in kW, bounds what goes to the grid. */
export function usePriceRule(stored: AdvancedDynamicSetting, ratedPower: number | undefined, isUnsure = false) {
  const [changes, setChanges] = useState<AdvancedDynamicSetting>({});
  const rule = { ...stored, ...changes };
  const [high, normal, low] = priceLevels.map((level) => workModeOf(stored[level] ?? {}));
  const forms = {
    highPriceWorkModel: useWorkModeForm(high, ratedPower),
    normalPriceWorkModel: useWorkModeForm(normal, ratedPower),
    lowPriceWorkModel: useWorkModeForm(low, ratedPower),
  };

  const changedLevels = priceLevels.filter((level) => forms[level].isChanged);
  const held: AdvancedDynamicSetting = { autoExportLimit: false, ...stored };
  const changedLimits = (Object.keys(changes) as (keyof typeof changes)[]).filter(
    (key) => (changes[key] ?? null) !== (held[key] ?? null),
  );
  const isComplete = isWholeCondition(rule) && priceLevels.every((level) => forms[level].isComplete);

  return {
    rule,
    forms,
    change: (change: AdvancedDynamicSetting) => setChanges((before) => ({ ...before, ...change })),
    canSave: isComplete && (isUnsure || changedLevels.length + changedLimits.length > 0),
    /**
     * The whole record, as it is on the page: mixed with what somebody else has set meanwhile, it would be a rule that nobody
     * has seen. The registers of a level's parameters are written with its mode.
     */
    toSave: (): AdvancedDynamicSetting => ({
      ...rule,
      ...Object.fromEntries(
        changedLevels.map((level) => [level, { ...stored[level], ...workModeRegisters(forms[level].mode) }]),
      ),
    }),
  };
}
