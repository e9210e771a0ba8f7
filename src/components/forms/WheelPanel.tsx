import { useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Gradient } from '@/platform/Gradient';
import { PressArea } from '../kit/PressArea';
import ColumnPicker from '../kit/pickers/ColumnPicker';
import type { WheelHandle } from '../kit/pickers/Wheel';
import { wheelLook } from '../kit/pickers/wheelLook';

interface WheelPanelProps {
  columns: readonly { texts: readonly string[]; label: string }[];
  /** The row in the middle of each wheel. */
  rows: readonly number[];
  onTurn: (column: number, row: number) => void;
  /** Gets the rows that the wheels show, also when some were still turning. */
  onConfirm: (rows: number[]) => void;
  onCancel: () => void;
  confirmText: string;
  cancelText: string;
  itemHeight: number;
}

const ROWS_SEEN = 5;

/** Wheels side by side under a cancel and a confirm text, for any kind of drawer. */
export function WheelPanel({ columns, rows, onTurn, onConfirm, onCancel, itemHeight, ...texts }: WheelPanelProps) {
  const wheels = useRef<(WheelHandle | null)[]>([]);
  const confirm = () => onConfirm(columns.map((_, i) => wheels.current[i]?.stop() ?? rows[i]));
  const band = { top: ((ROWS_SEEN - 1) / 2) * itemHeight, height: itemHeight, backgroundColor: wheelLook.bandColor };

  return (
    <View>
      <View style={styles.bar}>
        <BarButton text={texts.cancelText} color={wheelLook.cancelColor} onPress={onCancel} />
        <BarButton text={texts.confirmText} color={wheelLook.confirmColor} onPress={confirm} />
      </View>
      <Gradient colors={wheelLook.wheelColors} style={styles.wheels}>
        {columns.map(({ texts: column, label }, i) => (
          <ColumnPicker
            key={label}
            ref={(wheel) => {
              wheels.current[i] = wheel;
            }}
            label={label}
            defaultColumn={column}
            columnIndex={i}
            defaultIndex={rows[i]}
            itemHeight={itemHeight}
            itemNumber={ROWS_SEEN}
            onChange={({ index, value }) => onTurn(index, value.index)}
          />
        ))}
        <View style={[styles.band, band]} />
      </Gradient>
    </View>
  );
}

function BarButton({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <PressArea onPress={onPress} activeOpacity={0.5} style={styles.button}>
      <Text style={[styles.buttonText, { color }]}>{text}</Text>
    </PressArea>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderColor: wheelLook.lineColor,
  },
  button: { minHeight: 48, minWidth: 64, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 16, lineHeight: 22 },
  wheels: { flexDirection: 'row', paddingHorizontal: 16 },
  band: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
