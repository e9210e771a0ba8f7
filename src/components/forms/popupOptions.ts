/** One entry of an option list; further fields of an owner's own travel along. */
export interface PopupOption {
  /** Tells the options apart: 1 and "1" are different ones. */
  key: string | number;
  /** Already translated. */
  header: string;
  desc?: string;
  /** `desc` is a translation key. */
  isMoreLang?: boolean;
  /** Puts the sign of the alarm level `value` before the text. */
  icon?: boolean;
  value?: unknown;
  unit?: string;
}

export interface PopupGroup<Option> {
  group: string | number;
  name: string;
  options: readonly Option[];
}

export const isChosen = (selection: readonly PopupOption[], { key }: PopupOption): boolean =>
  selection.some((option) => option.key === key);

/** The chosen options as the list has them; what the list lacks stays as the owner gave it. */
export const chosenOptions = <Option extends PopupOption>(value: readonly Option[], options: readonly Option[]) =>
  value.map((chosen) => options.find(({ key }) => key === chosen.key) ?? chosen);

/** The selection after a tap on an option of a list of which several can be chosen; nothing when there would be too many units. */
export function toggleOption<Option extends PopupOption>(
  selection: readonly Option[],
  option: Option,
  maxUnits = Number.POSITIVE_INFINITY,
): Option[] | undefined {
  if (isChosen(selection, option)) return selection.filter(({ key }) => key !== option.key);
  const next = [...selection, option];
  return new Set(next.map(({ unit }) => unit)).size > maxUnits ? undefined : next;
}
