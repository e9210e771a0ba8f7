import type { BurnStatus } from '@/api/firmwareUpgradeApi';

const burnStatuses: Partial<Record<string, BurnStatus>> = {
  0: 'BURNING',
  1: 'BURNING',
  2: 'BURNING',
  3: 'BURN_SUCCESS',
  4: 'BURN_FAILED',
};

/** The state of an upgrade as the current interface names it; nothing for a code that the client doesn't know. */
export const burnStatusOf = (upgradeStatus: number): BurnStatus | undefined => burnStatuses[upgradeStatus];
