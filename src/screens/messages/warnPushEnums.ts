import type { TextKey } from '@/i18n/dictionary';

export interface PushOption {
  key: string;
  title: TextKey;
  /** An alarm level, whose sign stands before the title. */
  value?: string;
}

export const WarnLevelColumns: readonly PushOption[] = [
  { key: '1', title: 'warn.alarmTypeError', value: 'ERROR' },
  { key: '2', title: 'warn.alarmTypeWarning', value: 'WARNING' },
  { key: '3', title: 'warn.alarmTypeInfo', value: 'INFO' },
];

/** The stations whose alarms are pushed. */
export const PushColumns: readonly PushOption[] = [
  { key: 'NOT_PUSH', title: 'NotPush' },
  { key: 'ALL_PLANTS', title: 'AllPlants' },
  { key: 'ONLY_FOLLOWED', title: 'OnlyFollowedPlants' },
];
