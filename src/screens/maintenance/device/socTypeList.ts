import type { TextKey } from '@/i18n/dictionary';

/** How often an inverter calibrates the state of charge. */
export const socTypeList = [
  { text: 'base.never', value: 'NEVER' },
  { text: 'base.once', value: 'ONCE' },
  { text: 'base.every1', value: 'DAYS_1' },
  { text: 'base.every7', value: 'DAYS_7' },
  { text: 'base.every15', value: 'DAYS_15' },
  { text: 'base.every30', value: 'DAYS_30' },
] as const satisfies readonly { text: TextKey; value: string }[];
