/*
 * Turns an alarm level into its translated name, icon and colour, all from one table, so a new
 * level needs a single entry there.
 */
import type { CustomIconName } from '@/components/icons/CustomIcon';
import { i18nFormat } from '@/core/i18n/i18nCore';
import type { TextKey } from '@/i18n/dictionary';
import { ink } from '@/theme/ink';

interface LevelLook {
  name: TextKey;
  icon: CustomIconName;
  color: string;
}

/**
 * Unknown keys let callers pass a value of any type without a cast. The match is exact: "error" in
 * small letters finds nothing.
 */
const looks = new Map<unknown, LevelLook>([
  ['ERROR', { name: 'warn.alarmTypeError', icon: 'icon_app_alarmtype_error_20', color: ink.error }],
  ['WARNING', { name: 'warn.alarmTypeWarning', icon: 'icon_app_alarmtype_warning_20', color: ink.warning }],
  ['INFO', { name: 'warn.alarmTypeInfo', icon: 'icon_app_alarmtype_info_20', color: ink.violet }],
]);

/** The name of an alarm level in the current language; what is no level comes back as it is. */
export function getAlarmTypeName<Level>(level: Level): Level | string {
  const look = looks.get(level);
  return look ? i18nFormat(look.name) : level;
}

/**
 * An empty name makes the icon components draw nothing.
 */
export const getStatusIcon = (level: unknown): CustomIconName | '' => looks.get(level)?.icon ?? '';

export const getStatusIconColor = (level: unknown): string => looks.get(level)?.color ?? '';
