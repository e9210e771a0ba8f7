import type { BurnStatus } from '@/api/firmwareUpgradeApi';
import type { TextKey } from '@/i18n/dictionary';
import { ink } from '@/theme/ink';

/** How the state of an upgrade, or of one part of it, is told. */
export const burnStatuses: Record<BurnStatus, { text: TextKey; color: string }> = {
  BURN_INIT: { text: 'upgrade.wait', color: ink.warning },
  BURNING: { text: 'upgrade.ing', color: ink.violet },
  BURN_SUCCESS: { text: 'successText', color: ink.good },
  BURN_FAILED: { text: 'directConnection.basicParams.failed', color: ink.error },
};
