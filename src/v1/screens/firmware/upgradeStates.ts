import type { TextKey } from '@/i18n/dictionary';
import { ink } from '@/theme/ink';
import { themeV1 } from '@/v1/brand/themeV1';

/** The states of an upgrade; several codes may stand for one. */
export const upgradeStates: readonly { codes: readonly number[]; text: TextKey; color: string }[] = [
  { codes: [0, 1, 2], text: 'firmwareUpdating', color: themeV1.fontTheme },
  { codes: [3], text: 'success', color: ink.good },
  { codes: [4], text: 'fail', color: ink.error },
];
