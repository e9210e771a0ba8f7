import { useState } from 'react';
import type { AdvancedDynamicSetting } from '@/api/types';
import { type PlannedInverter, useWorkModeForm } from '@/components/settings/useWorkModeForm';
import { workModeOf, workModeRegisters } from '@/device/settings/workModeParams';
import { isWholeCondition } from './condition';

const priceLevels = ['highPriceWorkModel', 'normalPriceWorkModel', 'lowPriceWorkModel'] as const;

/** A rule with what an inverter does at each price level. */
export function usePriceRule(stored: AdvancedDynamicSetting, inverter: PlannedInverter) {
  const [changes, setChanges] = useState<AdvancedDynamicSetting>({});
  const rule = { ...stored, ...changes };
  const [high, normal, low] = priceLevels.map((level) => workModeOf(stored[level] ?? {}));
  const forms = {
    highPriceWorkModel: useWorkModeForm(high, inverter),
    normalPriceWorkModel: useWorkModeForm(normal, inverter),
    lowPriceWorkModel: useWorkModeForm(low, inverter),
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
    canSave: isComplete && changedLevels.length + changedLimits.length > 0,
    /** The changes in what the cloud keeps now. The registers of a level's parameters are written with its mode. */
    changed: (latest: AdvancedDynamicSetting): AdvancedDynamicSetting => ({
      ...latest,
      ...changes,
      ...Object.fromEntries(
        changedLevels.map((level) => [level, { ...latest[level], ...workModeRegisters(forms[level].mode) }]),
      ),
    }),
  };
}
