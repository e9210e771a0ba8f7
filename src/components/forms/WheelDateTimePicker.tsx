import type { ComponentProps } from 'react';
import { DateTimePicker } from '../kit/pickers/DateTimePicker';
import { wheelLook } from '../kit/pickers/wheelLook';

const look = { ...wheelLook, confirmText: 'base.okTxt', cancelText: 'base.cancelTxt' } as const;

/** The kit's picker with the texts of forms. */
export const WheelDateTimePicker = (props: ComponentProps<typeof DateTimePicker>) => (
  <DateTimePicker look={look} {...props} />
);
