import type { SymbolLayerSpecification } from 'maplibre-gl';

import { type MapStyle, withLabelsIn } from './mapStyle';

test.each([
  ['a text with the field in it', '{name:latin}\n{name:nonlatin}', ['get', 'name']],
  ['an expression', ['get', 'name_en'], ['get', 'name_en']],
])('place names given by %s come in the language asked for, else as before', (_, field, fallback) => {
  const style = withLabelsIn('de', styleWith(field));
  expect(labelOf(style)).toEqual(['coalesce', ['get', 'name:de'], ['get', 'name_de'], fallback]);
});

test('other labels stay as they are', () => {
  expect(labelOf(withLabelsIn('de', styleWith('{housenumber}')))).toBe('{housenumber}');
});

const styleWith = (field: unknown) =>
  ({
    version: 8,
    sources: {},
    layers: [
      { id: 'ground', type: 'background' },
      { id: 'places', type: 'symbol', source: 'map', layout: { 'text-field': field } },
    ],
  }) as MapStyle;

const labelOf = ({ layers }: MapStyle) => (layers[1] as SymbolLayerSpecification).layout?.['text-field'];
