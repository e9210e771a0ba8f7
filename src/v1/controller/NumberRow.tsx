import { type ComponentProps, useState } from 'react';
import { numberKeyboard } from '@/components/forms/numberKeyboard';
import { TextRow } from '@/components/forms/TextRow';
import { decimalFormatter, msgDescFormatter } from '@/core/format/formatHelpers';
import { typedDecimal } from '@/core/format/typedDecimal';
import type { Command } from './useCommands';
import { isSameNumber, writtenNumber } from './valueRules';

type Frame = Omit<ComponentProps<typeof TextRow>, 'text' | 'readText' | 'copyText' | 'onChangeText'>;

/** A number to be typed. */
export function NumberRow({ row: { item, value, change }, ...frame }: Frame & { row: Command }) {
  // "5" on the way from "5.0" to "52" changes nothing yet, but must not be written anew under the finger.
  const [typed, setTyped] = useState<{ text: string; number: string }>();
  const text = typed && isSameNumber(typed.number, value, item) ? typed.text : decimalFormatter(value);
  return (
    <TextRow
      {...frame}
      text={text}
      readText={text}
      copyText={text}
      placeholder={msgDescFormatter(item.settingValueDesc)}
      suffix={item.settingValueUnit}
      keyboardType={numberKeyboard}
      config={{ alwaysShowText: true }}
      onChangeText={(next) => {
        const number = typedDecimal(next);
        setTyped({ text: next, number });
        change(number);
      }}
      onFocusChange={(isFocused) => {
        const written = writtenNumber(value, item);
        // What is no number stays as it was typed.
        if (isFocused || written === undefined) return;
        setTyped(undefined);
        if (written !== value) change(written);
      }}
      leavesWithKeyboard
    />
  );
}
