import { useMemo, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ink } from '@/theme/ink';
import { handlyData } from './handlyData';
import { descriptionOf, fieldValueOf, labelOf, type PickerItem, type PickerResult } from './pickerItem';
import { WheelSheet } from './WheelSheet';
import { type WheelLook, wheelLook } from './wheelLook';

interface MultiPickerProps<Value> {
  columns?: readonly (readonly PickerItem[])[];
  /** Rewrites every item; what gives nothing is left out. */
  format?: (item: never) => PickerItem | null | undefined | false;
  visible: boolean;
  /** The rows at which every opening starts. */
  defaultIndex?: readonly number[];
  /** A change of it turns the wheels back to the default rows. */
  defaultTime?: unknown;
  itemHeight?: number;
  itemNumber?: number;
  keyName?: string;
  valueName?: string;
  cancelText?: string;
  confirmText?: string;
  confirm?: (result: PickerResult<number[], Value>) => void;
  cancel?: () => void;
  /** Called after every way out: the page hides the sheet. */
  onBackdropPress?: () => void;
  viewContainer?: StyleProp<ViewStyle>;
  look?: WheelLook;
}

const multiLook: WheelLook = {
  ...wheelLook,
  wheelColors: [wheelLook.sheetColor, wheelLook.sheetColor, wheelLook.sheetColor],
  bandColor: 'transparent',
  selectedTextColor: '#323232',
  cancelColor: ink.normal,
  confirmColor: ink.plum,
  cancelText: 'base.cancelTxt',
  confirmText: 'base.okTxt',
};

/** One wheel a column of items, in a sheet. */
export function MultiPicker<Value = string | number>({
  columns,
  format,
  visible,
  defaultIndex = [],
  defaultTime,
  itemHeight = 48,
  keyName = 'name',
  valueName = 'id',
  confirm,
  cancel,
  onBackdropPress,
  look = multiLook,
  ...sheet
}: MultiPickerProps<Value>) {
  const items = useMemo(() => handlyData(columns, format), [columns, format]);
  const [rows, setRows] = useState<number[]>([]);
  const [opening, setOpening] = useState('');

  // Pages write these properties anew at every drawing: only a change of their content counts.
  const start = visible ? JSON.stringify([items, defaultIndex, defaultTime]) : '';
  if (start !== opening) {
    setOpening(start);
    if (visible) setRows(items.map((_, i) => defaultIndex[i] ?? 0));
  }

  const leave = () => {
    cancel?.();
    onBackdropPress?.();
  };

  return (
    <WheelSheet
      {...sheet}
      visible={visible}
      columns={items.map((column) => ({
        texts: column.map((item) => labelOf(item, keyName)),
        descriptions: column.map(descriptionOf),
      }))}
      rows={rows}
      onTurn={(column, row) => setRows((present) => present.map((other, i) => (i === column ? row : other)))}
      onConfirm={(index) => {
        const picked = index.map((row, i) => items[i][row]);
        confirm?.({
          value: picked.map((item) => fieldValueOf<Value>(item, valueName)),
          label: picked.map((item) => labelOf(item, keyName)),
          index,
        });
        onBackdropPress?.();
      }}
      onCancel={leave}
      onBackdropPress={leave}
      itemHeight={itemHeight}
      look={look}
    />
  );
}
