/** A text, or a record with a field for the shown text, one for the value and perhaps a description. */
export type PickerItem = string | number | object;

export interface PickerResult<Index = number, Value = string | number> {
  value: Value[];
  label: string[];
  index: Index;
}

const fieldOf = (item: PickerItem, name: string): unknown =>
  typeof item === 'object' ? (item as Record<string, unknown>)[name] : item;

/** The shown text; a record without one is written as it is. */
export const labelOf = (item: PickerItem, keyName: string): string => String(fieldOf(item, keyName) ?? item);

export const fieldValueOf = <Value>(item: PickerItem, valueName: string): Value => fieldOf(item, valueName) as Value;

export const descriptionOf = (item: PickerItem): string | undefined =>
  typeof item === 'object' ? (fieldOf(item, 'desc') as string | undefined) : undefined;
