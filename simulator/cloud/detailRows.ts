/** The form in which the cloud tells what a device measures: groups of rows, found by their order. */

export type Value = string | number | null;

export interface Row {
  label: string;
  value: Value;
  unit: string;
  order: number;
}

export interface Group {
  groupName: string;
  order: number;
  contents: (Row | Group)[];
}

export const row = (order: number, label: string, value: Value, unit = ''): Row => ({ label, value, unit, order });

export const group = (order: number, groupName: string, contents: Group['contents']): Group => ({
  groupName,
  order,
  contents,
});

/** A row with a cell for each phase or, under another name, each PV input. */
export const cells = (order: number, groupName: string, unit: string, values: Value[], name = 'L'): Group =>
  group(
    order,
    groupName,
    values.map((value, index) => row(index + 1, `${name}${index + 1}`, value, unit)),
  );

/** Facts for the client itself, under fixed labels. */
export const metaGroup = (facts: Record<string, string>): Group =>
  group(
    2 ** 31 - 1,
    'META',
    Object.entries(facts).map(([label, value], index) => row(index + 1, label, value)),
  );

/** kW or kWh with two decimals. */
export const kiloOf = (value: number | null | undefined): number | null =>
  value == null ? null : Math.round(value / 10) / 100;
