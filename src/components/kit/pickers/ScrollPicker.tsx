import { useState } from 'react';
import { WheelSheet } from './WheelSheet';
import { type WheelLook, wheelLook } from './wheelLook';

interface ScrollPickerProps {
  visible: boolean;
  options: readonly string[];
  /** The row to select; -1 keeps the present one. */
  index: number;
  /** Handed back with the choice. */
  type?: string;
  onChange?: (row: number, type: string) => void;
  onCancel?: () => void;
  cancelText?: string;
  confirmText?: string;
  look?: WheelLook;
}

const scrollLook: WheelLook = { ...wheelLook, confirmText: 'confirm' };

/** One wheel of texts in a sheet. The page hides it. */
export function ScrollPicker({
  options,
  index,
  type = '',
  onChange,
  onCancel = () => {},
  look = scrollLook,
  ...sheet
}: ScrollPickerProps) {
  const [given, setGiven] = useState(index);
  const [row, setRow] = useState(Math.max(0, index));

  if (given !== index) {
    setGiven(index);
    if (index !== -1) setRow(index);
  }

  return (
    <WheelSheet
      {...sheet}
      columns={[{ texts: options }]}
      rows={[row]}
      onTurn={(_, next) => setRow(next)}
      onConfirm={([picked]) => onChange?.(picked, type)}
      onCancel={onCancel}
      onBackdropPress={onCancel}
      look={look}
    />
  );
}
