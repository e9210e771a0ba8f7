import type { CurrentValue } from '@/device/settings/settingTypes';
import type { TextKey } from '@/i18n/dictionary';

export type StrategyKey = 'intelligent' | 'selfConsumption' | 'timeOfUse' | 'selfDefined';

export interface Strategy {
  key: StrategyKey;
  title: TextKey;
  description: TextKey;
  /** What the inverter's register of the work mode takes for it. The others leave that as it is. */
  workMode?: number;
}

const all: readonly Strategy[] = [
  { key: 'intelligent', title: 'intelligent.mode', description: 'intelligent.mode.desc' },
  {
    key: 'selfConsumption',
    title: 'self.consumption.mode',
    description: 'self.consumption.mode.desc',
    workMode: 257,
  },
  { key: 'timeOfUse', title: 'time.use.mode', description: 'ToU.mode.desc', workMode: 1024 },
  { key: 'selfDefined', title: 'self.defined.mode', description: 'self.defined.mode.desc' },
];

/** Every other work mode was chosen in the inverter's own parameters. */
const keyOf = (workMode: CurrentValue): StrategyKey =>
  all.find((strategy) => strategy.workMode === Number(workMode))?.key ?? 'selfDefined';

/** The strategies for an inverter in this work mode, and the one in force. */
export function strategiesFor(workMode: CurrentValue, isIntelligent: boolean) {
  const own = keyOf(workMode);
  return {
    strategies: all.filter(({ key }) => key !== 'selfDefined' || own === key),
    current: isIntelligent ? 'intelligent' : own,
  };
}
