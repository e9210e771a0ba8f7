import { useState } from 'react';
import { ValueRow } from '@/components/forms/ValueRow';
import { WheelDateTimePicker } from '@/components/forms/WheelDateTimePicker';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { dismiss } from '@/platform/keyboard';
import { type CommandProps, useCommandFrame } from './useCommandFrame';

/** A time of day, "HH:mm", chosen on wheels. */
export function DatePickerCommand(props: CommandProps) {
  const { frame, isDisabled } = useCommandFrame(props);
  const [isOpen, setOpen] = useState(false);
  const time = String(props.row.value ?? '--:--');

  return (
    <>
      <ValueRow
        {...frame}
        text={time}
        isActive={isOpen}
        disabled={isDisabled}
        icon={isDisabled ? null : <CustomIcon name="icon_app_calendar_20" size={20} />}
        onPress={() => {
          dismiss();
          setOpen(true);
        }}
      />
      <WheelDateTimePicker
        visible={isOpen}
        format="HH:mm"
        defaultTime={time}
        itemHeight={48}
        confirm={({ value }) => props.row.change(value.join(':'))}
        onBackdropPress={() => setOpen(false)}
      />
    </>
  );
}
