import { i18nFormat } from '@/core/i18n/i18nCore';
import { stationStates } from './stationStates';

/** A station's name with its state, which others see as a picture, for screen readers. */
export function stationLabel({ stationName, status }: { stationName: string; status: string }): string {
  const text = stationStates[status]?.text;
  return text ? `${stationName}, ${i18nFormat(text)}` : stationName;
}
