import type { FieldProps } from '@/components/forms/formFieldOption';
import { numberKeyboard } from '@/components/forms/numberKeyboard';
import { TextRow } from '@/components/forms/TextRow';
import { useNumberText } from '@/components/settings/useNumberText';

interface NumberInputProps
  extends Pick<FieldProps, 'title' | 'suffix' | 'isRequired' | 'isLast' | 'disabled' | 'error'> {
  value: string | number | null | undefined;
  /** Gets every change at once, with a point before the decimals. */
  onChange: (text: string) => void;
  onLeave?: () => void;
}

/** A number outside of a form. What was typed last counts, whatever is pressed next. */
export function NumberInput({ value, onChange, onLeave, ...row }: NumberInputProps) {
  const input = useNumberText({ value, change: onChange }, 0);
  return (
    <TextRow
      {...row}
      requiredWidth={row.isRequired ? undefined : 0}
      text={input.text}
      readText={input.text}
      copyText={input.text}
      keyboardType={numberKeyboard}
      onChangeText={input.onChangeText}
      onFocusChange={(isFocused) => {
        if (isFocused) return;
        input.onLeave();
        onLeave?.();
      }}
      leavesWithKeyboard
    />
  );
}
