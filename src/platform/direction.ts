import { I18nManager } from 'react-native';

/** Keeps the layout left to right, also on a phone whose language is written from the right. */
export function keepLeftToRight(): void {
  if (!I18nManager.isRTL) return;
  I18nManager.allowRTL(false);
  I18nManager.forceRTL(false);
}
