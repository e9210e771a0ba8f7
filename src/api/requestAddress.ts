export type Query = Record<string, string | number | boolean | null | undefined>;

/** A path that goes on with values, each percent-encoded, since some are typed or scanned. */
export function pathOf(path: string, ...values: (string | number)[]): string {
  return [path, ...values.map(encodeURIComponent)].join('/');
}

export function queryText(params: Query): string {
  const given = Object.entries(params).filter(([, value]) => value !== null && value !== undefined);
  return new URLSearchParams(given.map(([name, value]) => [name, String(value)])).toString();
}

/** The whole address; parameters without a value are left out. */
export function requestAddress(base: string, path: string, params: Query = {}): string {
  const address = `${base.replace(/\/$/, '')}/${path.replace(/^\/+/, '')}`;
  const query = queryText(params);
  if (!query) return address;
  return `${address}${path.includes('?') ? '&' : '?'}${query}`;
}
