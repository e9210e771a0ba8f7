import type { StyleSpecification } from 'maplibre-gl';

import { settings } from '@/core/config/settings';

/** Without the fonts, which the phone's and the browser's map type differently. */
export type MapStyle = Omit<StyleSpecification, 'font-faces'>;

/** Without the names of places a map is of no use here: what is wanted of it is an address. */
export const hasMap = settings.MAP_STYLE !== '' && settings.GEOCODING_HOST !== '';

/** The operator's map style; "{token}" in its address stands for the access token. */
export async function loadMapStyle(language: string): Promise<MapStyle> {
  const response = await fetch(settings.MAP_STYLE.replace('{token}', encodeURIComponent(settings.MAP_TOKEN)));
  if (!response.ok) throw new Error(`The map style answered ${response.status}`);
  return withLabelsIn(language, await response.json());
}

/** Place names in this language where the map has them. Providers spell the field "name:de" or "name_de". */
export function withLabelsIn(language: string, style: MapStyle): MapStyle {
  const layers = style.layers.map((layer) => {
    const field = layer.type === 'symbol' && layer.layout?.['text-field'];
    if (!field || !/\bname/.test(JSON.stringify(field))) return layer;

    // A text such as "{name}" means the field only where it stands alone, not inside an expression.
    const original = Array.isArray(field) ? field : ['get', 'name'];
    const text = ['coalesce', ['get', `name:${language}`], ['get', `name_${language}`], original];
    return { ...layer, layout: { ...layer.layout, 'text-field': text } };
  });
  return { ...style, layers: layers as MapStyle['layers'] };
}
