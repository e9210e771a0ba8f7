/** The filters in force, by key; "search" is the text of the search box. Pages know what their own options keep. */
// biome-ignore lint/suspicious/noExplicitAny: each kind of option keeps a value of its own
export type FilterRecord = { search?: string; [key: string]: any };

export const isEmptyValue = (value: unknown): boolean =>
  value === undefined ||
  value === null ||
  value === '' ||
  (typeof value === 'object' && Object.keys(value).length === 0);

/** The record with another value under this key; an empty value leaves it. */
export function withFilter(record: FilterRecord, key: string, value: unknown): FilterRecord {
  const { [key]: _, ...others } = record;
  return isEmptyValue(value) ? others : { ...others, [key]: value };
}
