import { msgDescFormatter } from '@/core/format/formatHelpers';
import { i18nFormat, textKey } from '@/core/i18n/i18nCore';
import type { SettingMessage } from './settingTypes';

/** A message in the user's language; ranges are written with its separators. */
export function settingMessageText(message: SettingMessage): string {
  return message
    .map((part) => {
      if (typeof part !== 'string') return i18nFormat(part.key).replace('xxx', part.xxx);
      const text = i18nFormat(textKey(part));
      return text === part ? msgDescFormatter(part) : text;
    })
    .join('');
}
