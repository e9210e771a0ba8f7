import type { ChoiceLimitV1, FilterChoiceV1, FilterGroupV1, IdV1 } from '@/core/navigation/params/v1/records';

type Value = FilterChoiceV1[string];
type ItemId = IdV1 | readonly IdV1[];

const lists: readonly FilterGroupV1['type'][] = ['checkbox', 'select', 'timeSelect'];

const membersOf = (value: Value) => (value === undefined || value === '' ? [] : [value].flat());

/** A value for each group: the given one, where there is any. */
export const startingChoice = (groups: readonly FilterGroupV1[], given: FilterChoiceV1 = {}): FilterChoiceV1 =>
  Object.fromEntries(
    groups.map(({ typeId, type }) => {
      const value = given[typeId] ?? '';
      return [typeId, String(value) ? value : lists.includes(type) ? [] : ''];
    }),
  );

/** A choice that stands for several ids is chosen with the first of them. */
export const isChosen = (value: Value, id: ItemId): boolean =>
  Array.isArray(value) ? value.includes([id].flat()[0]) : membersOf(value).length > 0 && String(value) === String(id);

/** The group's value after a press on one of its choices. */
export function toggled({ type }: FilterGroupV1, value: Value, id: ItemId): { value: Value; isAdded: boolean } {
  if (type === 'radio') {
    const isAdded = !isChosen(value, id);
    return { value: isAdded ? (typeof id === 'object' ? id.join(',') : id) : '', isAdded };
  }
  const ids: readonly unknown[] = [id].flat();
  const before = membersOf(value);
  const others = before.filter((member) => !ids.includes(member));
  const isAdded = others.length === before.length;
  return { value: isAdded ? [...before, ...[id].flat()] : others, isAdded };
}

export interface ChoiceLimits {
  maxNum?: ChoiceLimitV1;
  /** Of the units among the chosen. */
  unitMax?: ChoiceLimitV1;
  /** Of the groups that hold a choice, without the one that would come. */
  typeMax?: ChoiceLimitV1;
}

/** Why one more cannot be chosen beside the present choice. */
export function refusal(
  groups: readonly FilterGroupV1[],
  choice: FilterChoiceV1,
  added: { unit?: string },
  { maxNum, unitMax, typeMax }: ChoiceLimits,
): string | undefined {
  const chosen = Object.values(choice).map(membersOf);
  if (maxNum && chosen.flat().length >= maxNum.num) return maxNum.desc;
  const items = groups.flatMap(({ typeId, dataList = [] }) =>
    dataList.filter(({ id }) => membersOf(choice[typeId]).includes(id as IdV1)),
  );
  if (unitMax && new Set([...items, added].map(({ unit }) => unit)).size > unitMax.num) return unitMax.desc;
  if (typeMax && chosen.filter(({ length }) => length).length > typeMax.num) return typeMax.desc;
  return undefined;
}
