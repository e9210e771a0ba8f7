/*
 * Draws a wrapping grid of choices and keeps no state of its own. What is chosen comes in as one
 * value or a list, is brought into list form, and decides both the highlight and what the next
 * press reports. The highlight moves only once the page passes the new value back.
 */
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { CustomIcon, type CustomIconName } from '@/components/icons/CustomIcon';
import { useAccent } from '@/components/kit/accent';
import { PressArea } from '@/components/kit/PressArea';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';

export type ChoiceValue = string | number | boolean;

export interface Choice {
  value: ChoiceValue;
  text: string;
  icon?: CustomIconName | '';
  iconColor?: string;
}

export interface CheckPanelStyle {
  content?: StyleProp<ViewStyle>;
  item?: StyleProp<ViewStyle>;
}

interface CheckPanelProps {
  type?: '2-col' | '4-col';
  options?: readonly Choice[];
  /** One value, or with `isMulti` the list of them. */
  value?: ChoiceValue | readonly ChoiceValue[];
  isMulti?: boolean;
  onChange?: (value: ChoiceValue | ChoiceValue[]) => void;
  /** In place of `onChange`, where the page itself works out what is chosen then. */
  onPress?: (value: ChoiceValue) => void;
  style?: CheckPanelStyle;
}

/** Choices in columns, of which one or several can be chosen. */
export function CheckPanel({
  type = '2-col',
  options = [],
  value,
  isMulti = false,
  onChange,
  onPress,
  style,
}: CheckPanelProps) {
  const { buttonColor } = useAccent();
  // A single value and a list both end as a list: 'a' gives ['a'], ['a', 'b'] stays as it is, a
  // missing value gives []. Because of `??`, the values false and 0 still count as chosen.
  const chosen = [value ?? []].flat() as ChoiceValue[];

  // With several allowed, a press reports a new list: from ['a', 'b'], pressing 'a' gives ['b']
  // and pressing 'c' gives ['a', 'b', 'c']. With one allowed, pressing the chosen choice reports
  // it again and does not clear it.
  const press = (pressed: ChoiceValue) => {
    if (onPress) onPress(pressed);
    else if (!isMulti) onChange?.(pressed);
    else if (chosen.includes(pressed)) onChange?.(chosen.filter((other) => other !== pressed));
    else onChange?.([...chosen, pressed]);
  };

  return (
    <View role={isMulti ? 'group' : 'radiogroup'} style={[styles.panel, style?.content]}>
      {options.map((choice, i) => {
        // Compared without conversion, so 1 does not match '1'. The key below is the value as
        // text, so the values must differ as text too.
        const isChosen = chosen.includes(choice.value);
        return (
          <PressArea
            key={String(choice.value)}
            role={isMulti ? 'checkbox' : 'radio'}
            aria-checked={isChosen}
            onPress={() => press(choice.value)}
            style={[
              styles.choice,
              columnStyle(type, i),
              style?.item,
              isChosen && [styles.chosen, { borderColor: buttonColor }],
            ]}
          >
            {!!choice.icon && <CustomIcon name={choice.icon} size={16} color={choice.iconColor} style={styles.icon} />}
            <Text style={[styles.text, isChosen && { color: buttonColor }]}>{choice.text}</Text>
          </PressArea>
        );
      })}
    </View>
  );
}

/**
 * A row adds up to 100 percent: 48 + 4 + 48, or 4 × 22 + 3 × 4. The first choice of a row, such as
 * index 2 of two columns, takes no margin, or the row would overflow and wrap early.
 */
const columnStyle = (type: '2-col' | '4-col', index: number) =>
  type === '2-col'
    ? [styles.half, index % 2 > 0 && styles.afterHalf]
    : [styles.quarter, index % 4 > 0 && styles.afterQuarter];

const styles = myStyleSheet.create({
  panel: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  choice: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 4,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: ink.line,
    backgroundColor: ink.line,
  },
  half: { width: '48%' },
  afterHalf: { marginLeft: '4%' },
  quarter: { width: '22%' },
  afterQuarter: { marginLeft: '4%' },
  chosen: { backgroundColor: appTheme.whiteColor },
  icon: { marginRight: 6 },
  text: { flexShrink: 1, fontSize: 12, lineHeight: 16, color: ink.normal, textAlign: 'center' },
});
