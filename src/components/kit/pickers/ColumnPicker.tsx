import type { Ref } from 'react';
import { Text, View } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { Wheel, type WheelHandle } from './Wheel';
import { type WheelLook, wheelLook } from './wheelLook';

export interface ColumnChange {
  /** The wheel's position among its neighbours. */
  index: number;
  value: { index: number; val: string };
}

interface ColumnPickerProps {
  ref?: Ref<WheelHandle>;
  defaultColumn?: readonly string[];
  /** Shown small under the texts. */
  descriptions?: readonly (string | undefined)[];
  columnIndex?: number;
  defaultIndex?: number;
  itemHeight?: number;
  itemNumber?: number;
  onChange?: (change: ColumnChange) => void;
  /** What the wheel chooses, for screen readers. */
  label?: string;
  look?: Pick<WheelLook, 'textColor' | 'selectedTextColor'>;
}

/** A wheel of texts. */
export function ColumnPicker({
  ref,
  defaultColumn = [],
  descriptions = [],
  columnIndex = 0,
  defaultIndex = 0,
  itemHeight = 52,
  itemNumber = 5,
  onChange,
  label,
  look = wheelLook,
}: ColumnPickerProps) {
  const descriptionLines = Math.max(
    1,
    Math.floor((itemHeight - styles.text.lineHeight) / styles.description.lineHeight),
  );
  return (
    <Wheel
      ref={ref}
      label={label}
      texts={defaultColumn}
      index={defaultIndex}
      onChange={(index) => onChange?.({ index: columnIndex, value: { index, val: defaultColumn[index] } })}
      itemHeight={itemHeight}
      itemNumber={itemNumber}
      style={styles.column}
      renderRow={(index, isSelected) => (
        <View style={styles.row}>
          <Text
            numberOfLines={1}
            maxFontSizeMultiplier={largestScale}
            style={[
              styles.text,
              { color: look.textColor },
              isSelected && [styles.selected, { color: look.selectedTextColor }],
            ]}
          >
            {defaultColumn[index]}
          </Text>
          {descriptions[index] && (
            <Text
              numberOfLines={descriptionLines}
              maxFontSizeMultiplier={largestScale}
              style={[styles.description, { color: look.textColor }]}
            >
              {descriptions[index]}
            </Text>
          )}
        </View>
      )}
    />
  );
}

/** Rows keep their height, and six wheels side by side have to show a whole year. */
const largestScale = 1.2;

const styles = myStyleSheet.create({
  column: { flex: 1 },
  row: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 2 },
  text: { fontSize: 16, lineHeight: 22, fontVariant: ['tabular-nums'] },
  selected: { fontWeight: 'bold' },
  description: { fontSize: 12, lineHeight: 16, textAlign: 'center' },
});
