import { useEffect, useEffectEvent } from 'react';
import { Switch } from '../kit/Switch';
import { FieldRow } from './FieldRow';
import type { FieldProps } from './formFieldOption';

/** On or off. It reports its state when it is first drawn, so that the record holds it from the start. */
export function SwitchField({ value = false, disabled, readOnly, onChange, ...row }: FieldProps) {
  const reportStart = useEffectEvent(() => onChange?.(value));
  useEffect(() => reportStart(), []);

  return (
    <FieldRow
      {...row}
      end={
        <Switch
          value={!!value}
          disabled={disabled || readOnly}
          onSwitchChange={() => onChange?.(!value)}
          aria-label={row.title}
        />
      }
    />
  );
}
