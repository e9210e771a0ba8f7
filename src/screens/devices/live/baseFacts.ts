import type { DeviceDetailEntry } from '@/api/deviceApi';
import type { Fact } from '@/components/cards/FactRows';
import { plainText, textKey } from '@/core/i18n/i18nCore';
import { serverTime } from '@/core/session/serverTime';
import type { DeviceDetail } from './deviceDetail';
import { valueText } from './groupCard';

/** Rated power, or what a meter is for. */
const POWER = 50;
const CONNECTED = 80;

/** What is known of a device once and for all. */
export function baseFacts({ base, meta }: DeviceDetail, isMeter: boolean): Fact[] {
  const textOf = (entry: DeviceDetailEntry) => {
    const order = Number(entry.order);
    if (order === CONNECTED) return serverTime(String(entry.value ?? ''), meta.connectedInDateUTC);
    if (order === POWER && isMeter && entry.value) return plainText(textKey(`device.${entry.value}`));
    return valueText(entry, order === POWER || entry.unit ? 'quantity' : 'text');
  };
  return base.map((entry, place) => ({ label: entry.label, value: textOf(entry), canCopy: place < 2 }));
}
