import { numberKeyboard } from '@/components/forms/numberKeyboard';
import { TextRow } from '@/components/forms/TextRow';
import { countDecimalPlaces, msgDescFormatter } from '@/core/format/formatHelpers';
import { valueRange } from '@/device/settings/valueRange';
import { type CommandProps, useCommandFrame } from './useCommandFrame';
import { useNumberText } from './useNumberText';

/** A number to type in, with its unit. */
export function NumberCommand(props: CommandProps) {
  const { frame, isDisabled, unit, placeholder } = useCommandFrame(props);
  const decimals = countDecimalPlaces(placeholder);
  // "1.000" is a power factor in any language.
  const canBeThousands = !placeholder || decimals < 3 || valueRange(placeholder).holds(1000);
  const { text, onChangeText, onLeave } = useNumberText(props.row, decimals, canBeThousands);

  return (
    <TextRow
      {...frame}
      text={text}
      readText={text}
      copyText={text}
      placeholder={msgDescFormatter(placeholder)}
      suffix={unit}
      keyboardType={numberKeyboard}
      disabled={isDisabled}
      config={{ alwaysShowText: true }}
      onChangeText={onChangeText}
      onFocusChange={(isFocused) => !isFocused && onLeave()}
      leavesWithKeyboard
    />
  );
}
