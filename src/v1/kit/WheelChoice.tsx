import { useState } from 'react';
import { WheelSheet } from '@/components/kit/pickers/WheelSheet';
import { wheelLookV1 } from './wheelLookV1';

export interface WheelOption {
  name?: string;
  /** Shown small under the name. */
  desc?: string;
}

/** Rows with room for a description of two lines, or three. */
const tall = { itemHeight: 76, itemNumber: 3 };

interface WheelChoiceProps<Option> {
  isOpen: boolean;
  options: readonly Option[];
  /** The row to begin at. */
  start: number;
  /** Gets nothing when the sheet is left without a choice, or there was none to make. */
  answer: (option?: Option) => void;
}

/** One wheel in a sheet: legacy pages ask it by `choose`. */
export function WheelChoice<Option extends WheelOption>({ isOpen, options, start, answer }: WheelChoiceProps<Option>) {
  const [row, setRow] = useState(start);
  const leave = () => answer();
  return (
    <WheelSheet
      visible={isOpen}
      columns={[{ texts: options.map(({ name }) => name || '--'), descriptions: options.map(({ desc }) => desc) }]}
      rows={[row]}
      {...(options.some(({ desc }) => desc) && tall)}
      onTurn={(_, next) => setRow(next)}
      onConfirm={([picked]) => answer(options[picked])}
      onCancel={leave}
      onBackdropPress={leave}
      look={wheelLookV1}
    />
  );
}
