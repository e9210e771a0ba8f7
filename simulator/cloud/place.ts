/*
 * Answers map requests from data held in memory: a geocoding search over a fixed list of cities,
 * and a map style with the borders of the countries. sendMap either turns a URL down with false or
 * writes the whole response and returns true. A search goes through findPlaces, which tells
 * coordinates from text, and then featureOf, which shapes each hit. The style comes from mapStyle,
 * which straightens each border with unbroken before it goes out.
 */
import type { ServerResponse } from 'node:http';
import { feature } from 'topojson-client';
import atlas from 'world-atlas/countries-110m.json';

interface Place {
  name: string;
  country: string;
  center: [longitude: number, latitude: number];
}

const place = (name: string, country: string, longitude: number, latitude: number): Place => ({
  name,
  country,
  center: [longitude, latitude],
});

const places = [
  place('Amsterdam', 'NL', 4.9, 52.37),
  place('Barcelona', 'ES', 2.17, 41.39),
  place('Berlin', 'DE', 13.4, 52.52),
  place('Budapest', 'HU', 19.04, 47.5),
  place('Cape Town', 'ZA', 18.42, -33.93),
  place('Freiburg', 'DE', 7.85, 48),
  place('Hamburg', 'DE', 9.99, 53.55),
  place('Krakow', 'PL', 19.94, 50.06),
  place('Lisbon', 'PT', -9.14, 38.72),
  place('London', 'GB', -0.13, 51.51),
  place('Lyon', 'FR', 4.84, 45.76),
  place('Milan', 'IT', 9.19, 45.46),
  place('Munich', 'DE', 11.58, 48.14),
  place('New York', 'US', -74, 40.71),
  place('Oslo', 'NO', 10.75, 59.91),
  place('Paris', 'FR', 2.35, 48.86),
  place('Prague', 'CZ', 14.42, 50.09),
  place('Shanghai', 'CN', 121.47, 31.23),
  place('Stockholm', 'SE', 18.07, 59.33),
  place('Sydney', 'AU', 151.21, -33.87),
  place('Vienna', 'AT', 16.37, 48.21),
  place('Zurich', 'CH', 8.54, 47.38),
];

/** In degrees: what lies farther from every place is open sea. */
const reach = 3;

/**
 * Distance is counted in plain degrees, not kilometres. For 5,52 Amsterdam lies hypot(0.1, 0.37),
 * about 0.38, away and is the one hit. The filter makes a new array, so the sort leaves the order
 * of places alone.
 */
function nearest([longitude, latitude]: number[]): Place[] {
  const distance = ({ center }: Place) => Math.hypot(center[0] - longitude, center[1] - latitude);
  return places.filter((each) => distance(each) < reach).sort((a, b) => distance(a) - distance(b));
}

/** A text finds places by name, "longitude,latitude" those around. */
function findPlaces(query: string): Place[] {
  const numbers = query.split(',').map(Number);
  // Both halves must be numbers: "Paris, France" gives NaN twice and goes on to the search by
  // name.
  if (numbers.length === 2 && numbers.every(Number.isFinite)) return nearest(numbers);
  return places.filter(({ name }) => name.toLowerCase().includes(query.toLowerCase()));
}

function featureOf({ name, country, center }: Place, language: string) {
  // Turns the country code into a name in the asked language, such as "DE" into "Germany" for
  // "en".
  const countryName = new Intl.DisplayNames(language, { type: 'region' }).of(country);
  return {
    id: `place.${name}`,
    text: name,
    place_name: `${name}, ${countryName}`,
    center,
    context: [{ id: `country.${country}`, short_code: country.toLowerCase(), text: countryName }],
  };
}

type Ring = number[][];

/** The atlas jumps from 180 to -180 degrees where a coast crosses that line, which would be drawn right through the map. */
function unbroken(ring: Ring): Ring {
  // Counts the full circles to add. From 179 to -179 the step is -358, which rounds to -1 circle,
  // so turns becomes 1 and the point is drawn at 181. Steps are measured on the raw ring, so
  // crossing back lowers the count again.
  let turns = 0;
  return ring.map(([longitude, latitude], index) => {
    if (index > 0) turns -= Math.round((longitude - ring[index - 1][0]) / 360);
    return [longitude + 360 * turns, latitude];
  });
}

/** Countries with their borders, without anything from the network. Antarctica lies around the pole and has no place here. */
function mapStyle() {
  // feature builds new geometry at each call, so the coordinates replaced below do not change the
  // atlas.
  const countries = feature(atlas, atlas.objects.countries).features.filter(({ id }) => id !== '010');
  for (const { geometry } of countries) {
    if (geometry.type === 'Polygon') geometry.coordinates = geometry.coordinates.map(unbroken);
    else geometry.coordinates = geometry.coordinates.map((polygon) => polygon.map(unbroken));
  }
  return {
    version: 8,
    sources: { countries: { type: 'geojson', data: { type: 'FeatureCollection', features: countries } } },
    layers: [
      { id: 'sea', type: 'background', paint: { 'background-color': '#cfe3f1' } },
      {
        id: 'countries',
        type: 'fill',
        source: 'countries',
        paint: { 'fill-color': '#f4f1e8', 'fill-outline-color': '#b9a99a' },
      },
    ],
  };
}

/** The map service, which is not part of the cloud: its answers have no envelope, and its key stands in the address. */
export function sendMap({ pathname, searchParams }: URL, response: ServerResponse): boolean {
  // Without a match query stays undefined, which later also tells the style request from a search.
  const [, query] = /^\/geocoding\/v5\/mapbox\.places\/(.+)\.json$/.exec(pathname) ?? [];
  if (!query && pathname !== '/map/style.json') return false;

  const isKnown = searchParams.get('access_token') === mapToken;
  // A function, so that the search runs only for a known token and a geocoding path.
  const found = () =>
    findPlaces(decodeURIComponent(query))
      .slice(0, Number(searchParams.get('limit') ?? 5))
      .map((each) => featureOf(each, searchParams.get('language') ?? 'en'));
  response
    .writeHead(isKnown ? 200 : 401, { 'Content-Type': 'application/json', 'Access-Control-Allow-Origin': '*' })
    .end(isKnown ? JSON.stringify(query ? { features: found() } : mapStyle()) : '{}');
  return true;
}

/**
 * sendMap stands above this constant but reads it only when called, after the module has loaded.
 */
export const mapToken = 'desk';
