import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { navigate } from '@/core/navigation/rootNavigation';
import { settingTexts } from '@/device/settings/settingTexts';
import type { SettingRow } from './useSettingsPage';

export interface CommandProps {
  row: SettingRow;
  /** Leaves out the line below. */
  isLast?: boolean;
}

/** What all rows of settings have in common, and what the table tells of this one. */
export function useCommandFrame({ row, isLast }: CommandProps) {
  const { t } = useI18nFormat();
  const { setting, context, message } = row;
  const { title, showOnly, ...texts } = settingTexts(setting, context);
  const { extraDesc: help, isRequired = false } = setting;

  return {
    ...texts,
    isDisabled: row.isDisabled || showOnly,
    frame: {
      layout: 'setting',
      title: t(textKey(title)),
      isRequired,
      requiredWidth: isRequired ? undefined : 0,
      isLast,
      error: message,
      message: typeof help === 'string' ? t(help) : undefined,
      onHelp: typeof help === 'object' ? () => navigate(help.route) : undefined,
    },
  };
}
