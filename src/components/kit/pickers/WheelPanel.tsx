import { useRef } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Gradient } from '@/platform/Gradient';
import { PressArea } from '../PressArea';
import { ColumnPicker } from './ColumnPicker';
import type { WheelHandle } from './Wheel';
import { type WheelLook, wheelLook } from './wheelLook';

export interface WheelColumn {
  texts: readonly string[];
  descriptions?: readonly (string | undefined)[];
  /** What the wheel chooses, for screen readers. */
  label?: string;
}

export interface WheelPanelProps {
  columns: readonly WheelColumn[];
  /** The row in the middle of each wheel. */
  rows: readonly number[];
  onTurn: (column: number, row: number) => void;
  /** Gets the rows that the wheels show, also when some were still turning. */
  onConfirm: (rows: number[]) => void;
  onCancel: () => void;
  itemHeight?: number;
  itemNumber?: number;
  cancelText?: string;
  confirmText?: string;
  viewContainer?: StyleProp<ViewStyle>;
  look?: WheelLook;
}

/** Wheels side by side, under a cancel and a confirm text, for any kind of sheet. */
export function WheelPanel({
  columns,
  rows,
  onTurn,
  onConfirm,
  onCancel,
  itemHeight = 52,
  itemNumber = 5,
  cancelText,
  confirmText,
  viewContainer,
  look = wheelLook,
}: WheelPanelProps) {
  const { t } = useI18nFormat();
  const wheels = useRef<(WheelHandle | null)[]>([]);
  const confirm = () => onConfirm(columns.map((_, i) => wheels.current[i]?.stop() ?? rows[i]));

  return (
    <>
      <View style={[styles.bar, { borderColor: look.lineColor }]}>
        <BarButton text={cancelText ?? t(look.cancelText)} color={look.cancelColor} onPress={onCancel} />
        <BarButton text={confirmText ?? t(look.confirmText)} color={look.confirmColor} onPress={confirm} />
      </View>
      <Gradient colors={look.wheelColors} style={[styles.wheels, { height: itemHeight * itemNumber }, viewContainer]}>
        {columns.map(({ texts, descriptions, label }, i) => (
          <ColumnPicker
            // biome-ignore lint/suspicious/noArrayIndexKey: the wheels keep their places
            key={i}
            ref={(wheel) => {
              wheels.current[i] = wheel;
            }}
            label={label}
            defaultColumn={texts}
            descriptions={descriptions}
            columnIndex={i}
            defaultIndex={rows[i]}
            itemHeight={itemHeight}
            itemNumber={itemNumber}
            onChange={({ index, value }) => onTurn(index, value.index)}
            look={look}
          />
        ))}
        <View
          style={[
            styles.band,
            { top: ((itemNumber - 1) / 2) * itemHeight, height: itemHeight, backgroundColor: look.bandColor },
          ]}
        />
      </Gradient>
    </>
  );
}

function BarButton({ text, color, onPress }: { text: string; color: string; onPress: () => void }) {
  return (
    <PressArea shade="area" onPress={onPress} activeOpacity={0.5} style={styles.button}>
      <Text style={[styles.buttonText, { color }]}>{text}</Text>
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', borderBottomWidth: 1 },
  button: { minHeight: 52, minWidth: 64, paddingHorizontal: 16, alignItems: 'center', justifyContent: 'center' },
  buttonText: { fontSize: 16, lineHeight: 22 },
  wheels: { flexDirection: 'row', paddingHorizontal: 16 },
  band: { position: 'absolute', left: 0, right: 0, pointerEvents: 'none' },
});
