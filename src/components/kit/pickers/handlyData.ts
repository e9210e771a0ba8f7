import type { PickerItem } from './pickerItem';

const copyOf = (item: PickerItem): PickerItem => (typeof item === 'object' ? { ...item } : item);

/** A copy of the columns, rewritten by `format` when that is a function; items without a result are left out. */
export function handlyData(columns?: readonly (readonly PickerItem[])[], format?: unknown): PickerItem[][] {
  return (columns ?? []).map((column) => {
    const items = column.map(copyOf);
    return typeof format === 'function' ? items.map((item) => format(item)).filter(Boolean) : items;
  });
}
