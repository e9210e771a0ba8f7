/*
 * Turns the description of a filter into a titled row with the fitting input. `use` selects the
 * input and also tells the type checker which further fields the option has. Value and change
 * handler pass through unchanged, so each input settles the form of its own entry in the record.
 */
import { Text, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { CheckPanel, type CheckPanelStyle, type Choice } from './CheckPanel';
import { DateRangeInput, SingleDateInput } from './DateInputs';
import { type ChoiceGroup, MultiCheckPanel } from './MultiCheckPanel';
import { NormalTextInput } from './NormalTextInput';
import { SearchTextInput } from './SearchTextInput';

/**
 * The uses that share one grid of choices and differ in columns and in how many can be chosen.
 */
type ChoiceUse = 'checkbox' | 'wide-checkbox' | 'back-wide-checkbox' | 'multi-wide-checkbox';

/** One row of the filter panel. Its value stands under its key in the filter record. */
export type SearchFilterOption = { key: string; title: string } & (
  | { use: 'search-input' | 'normal-input'; placeholder?: string }
  | { use: ChoiceUse; options: readonly Choice[]; style?: CheckPanelStyle }
  | { use: 'range-date' | 'single-date' }
  | { use: 'multi-check'; options: readonly ChoiceGroup[] }
);

interface FilterOptionProps {
  option: SearchFilterOption;
  // biome-ignore lint/suspicious/noExplicitAny: each widget keeps a value of its own
  value: any;
  /**
   * `unknown`, since what arrives depends on `use`: a text, a single choice, a list, a pair of
   * days or a record of groups.
   */
  onChange: (value: unknown) => void;
}

export const FilterOption = (props: FilterOptionProps) => (
  <View style={styles.option}>
    <Text style={styles.title}>{props.option.title}</Text>
    <Widget {...props} />
  </View>
);

function Widget({ option, value, onChange }: FilterOptionProps) {
  switch (option.use) {
    case 'search-input':
      return <SearchTextInput value={value} placeholder={option.placeholder} onChangeText={onChange} />;
    case 'normal-input':
      return <NormalTextInput value={value} placeholder={option.placeholder} onChangeText={onChange} />;
    // Four narrow columns; the other choice uses keep the grid's default of two.
    case 'checkbox':
      return <CheckPanel type="4-col" options={option.options} value={value} onChange={onChange} />;
    case 'wide-checkbox':
    case 'back-wide-checkbox':
      return <CheckPanel options={option.options} value={value} onChange={onChange} />;
    // The one use that reports a list: each press adds a value to it or takes one out.
    case 'multi-wide-checkbox':
      return <CheckPanel isMulti options={option.options} value={value} onChange={onChange} style={option.style} />;
    // No placeholders are passed, so both boxes show the translated default texts.
    case 'range-date':
      return <DateRangeInput value={value} onChange={onChange} />;
    case 'single-date':
      return <SingleDateInput value={value} onChange={onChange} />;
    // Here the value is a record that holds whole choices by group, not just their values.
    case 'multi-check':
      return <MultiCheckPanel options={option.options} value={value} onChange={onChange} />;
    // The cases above cover every declared `use`. An option that got past the type checker shows
    // its title with nothing below.
    default:
      return null;
  }
}

const styles = myStyleSheet.create({
  option: { gap: 12 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: ink.strong },
});
