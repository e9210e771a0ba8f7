import { useState } from 'react';
import { parseNumber } from '@/core/format/parseNumber';
import { typedDecimal } from '@/core/format/typedDecimal';
import { isSameInput } from '@/device/settings/isSameInput';
import { numberText } from './numberText';
import type { SettingRow } from './useSettingsPage';

/**
 * The text of a number's input. It stays as it is typed until the input is left; the page gets every change at once, so
 * that what was typed last counts, whatever is pressed next.
 */
export function useNumberText(
  { value, change }: Pick<SettingRow, 'value' | 'change'>,
  decimals: number,
  canBeThousands = true,
) {
  const [typed, setTyped] = useState<{ text: string; value: string }>();
  const isHeld = typed && isSameInput(typed.value, value);

  return {
    text: isHeld ? typed.text : numberText(value, decimals),
    onChangeText: (input: string) => {
      // Keyboards for Chinese write a minus of their own.
      const text = input.replace(/^－/, '-');
      const reported = typedDecimal(text, canBeThousands);
      setTyped({ text, value: reported });
      change(reported);
    },
    // What is no number stays to be seen as it was typed.
    onLeave: () => setTyped((last) => (last && parseNumber(last.value) === undefined ? last : undefined)),
  };
}
