import { priceModeMap } from '@/components/history/timeHelpers';
import { i18nFormat } from '@/core/i18n/i18nCore';
import { ink } from '@/theme/ink';

const modes: Partial<Record<string, (typeof priceModeMap)[keyof typeof priceModeMap]>> = priceModeMap;

/** How a planned work mode is called and coloured. One that this client does not know is grey. */
export function priceModeOf(workMode: string) {
  const mode = modes[workMode];
  return {
    name: mode ? i18nFormat(mode.text) : '--',
    color: mode?.backgroundColor ?? ink.disabled,
    darkColor: mode?.darkColor ?? ink.weak,
  };
}
