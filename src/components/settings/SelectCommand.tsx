import { useState } from 'react';
import { ValueRow } from '@/components/forms/ValueRow';
import { Picker } from '@/components/kit/pickers/Picker';
import { textKey } from '@/core/i18n/i18nCore';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { dismiss } from '@/platform/keyboard';
import { useAskedChange } from './useAskedChange';
import { type CommandProps, useCommandFrame } from './useCommandFrame';

/** One of a few options, chosen in a sheet. */
export function SelectCommand(props: CommandProps) {
  const { t } = useI18nFormat();
  const { frame, isDisabled, options, unit } = useCommandFrame(props);
  const { change, dialog } = useAskedChange(props.row);
  const [isOpen, setOpen] = useState(false);
  const index = options.findIndex(({ value }) => String(value) === String(props.row.value));
  const text = index < 0 ? '--' : t(textKey(options[index].text));

  return (
    <>
      <ValueRow
        {...frame}
        text={unit ? `${text} ${unit}` : text}
        isActive={isOpen}
        disabled={isDisabled || !options.length}
        icon={isDisabled ? null : undefined}
        onPress={() => {
          dismiss();
          setOpen(true);
        }}
      />
      <Picker
        visible={isOpen}
        title={frame.title}
        columns={options.map(({ value, text, desc }) => ({ id: value, name: text, desc }))}
        defaultIndex={index}
        itemHeight={options[0]?.desc ? 73 : 48}
        confirm={({ value: [value] }) => change(Number(value))}
        onBackdropPress={() => setOpen(false)}
      />
      {dialog}
    </>
  );
}
