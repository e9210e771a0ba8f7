import { type ComponentProps, useState } from 'react';
import { numberKeyboard } from '@/components/forms/numberKeyboard';
import { TextRow } from '@/components/forms/TextRow';
import type { Command } from './useCommands';
import { isSameNumber, writtenNumber } from './valueRules';

type Frame = Omit<ComponentProps<typeof TextRow>, 'text' | 'readText' | 'copyText' | 'onChangeText'>;

/** A number to be typed. */
export function NumberRow({ row: { item, value, change }, ...frame }: Frame & { row: Command }) {
  // "5" on the way from "5.0" to "52" changes nothing yet, but must not be written anew under the finger.
  const [typed, setTyped] = useState<string>();
  const text = typed !== undefined && isSameNumber(typed, value, item) ? typed : value;
  return (
    <TextRow
      {...frame}
      text={text}
      readText={text}
      copyText={text}
      placeholder={item.settingValueDesc}
      suffix={item.settingValueUnit}
      keyboardType={numberKeyboard}
      config={{ alwaysShowText: true }}
      onChangeText={(next) => {
        setTyped(next);
        change(next);
      }}
      onFocusChange={(isFocused) => {
        setTyped(undefined);
        const written = writtenNumber(value, item);
        if (!isFocused && written !== undefined && written !== value) change(written);
      }}
      leavesWithKeyboard
    />
  );
}
