import { pathOf, requestAddress } from '@/api/requestAddress';
import { wholeList } from '@/api/wholeList';
import { settings } from '@/core/config/settings';
import type { LngLat } from '@/platform/MapView.types';

/** What the map service knows of a place; its country is among the context. */
export interface Place {
  id: string;
  /** The name alone, and with all that it belongs to. */
  text: string;
  place_name: string;
  center: LngLat;
  context?: { id: string; text: string; short_code?: string }[] | null;
}

const folder = '/geocoding/v5/mapbox.places';

/**
 * The places of a name, or the one at a point. Goes past the cloud's client, whose headers are not for others, and names
 * the address in no error, since it holds the access token.
 */
export async function geocoding(query: string | LngLat, params: { language: string }): Promise<Place[]> {
  const isPoint = typeof query !== 'string';
  const path = isPoint ? `${folder}/${query.join()}` : pathOf(folder, query);
  const address = requestAddress(settings.GEOCODING_HOST, `${path}.json`, {
    limit: isPoint ? 1 : undefined,
    access_token: settings.MAP_TOKEN,
    ...params,
  });
  const response = await fetch(address);
  if (!response.ok) throw new Error(`The map service answered ${response.status}`);
  return wholeList<Place>((await response.json()).features);
}
