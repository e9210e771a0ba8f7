import { settings } from '@/core/config/settings';
import { type Query, queryText } from './requestAddress';

/** What is known of a series; under "bit15_" and a power code stands the record of the devices with that code. */
export type DeviceMetaEntry = { series: string } & Record<string, unknown>;

/** A record as the query of a path, with its "?"; nothing for a record without values. */
export function getQueryUrl(params: Query): string {
  const text = queryText(params);
  return text && `?${text}`;
}

/** A plain file of the production portal, whatever site is chosen: no login, no envelope, no notice. */
export async function getDeviceMetaInfo(): Promise<DeviceMetaEntry[]> {
  const response = await fetch(`${settings.DEVICE_META_HOST}/_device_meta_.json`);
  if (!response.ok) throw new Error(`HTTP error! Status: ${response.status}`);
  return response.json();
}
