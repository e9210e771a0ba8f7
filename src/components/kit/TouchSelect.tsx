import { type StyleProp, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { PressArea } from './PressArea';
import { NextArrow, RequiredMark, rowLines } from './rowParts';

interface TouchSelectProps {
  title?: string;
  value?: string | number;
  onPress?: () => void;
  showRequire?: boolean;
  showNext?: boolean;
  activeOpacity?: number;
  borderTop?: boolean;
  borderBottom?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
}

/** A line of a form that opens a selection. */
export function TouchSelect({
  title,
  value,
  onPress,
  showRequire = false,
  showNext = true,
  activeOpacity,
  borderTop = false,
  borderBottom = false,
  containerStyle,
  textStyle,
  valueStyle,
}: TouchSelectProps) {
  return (
    <PressArea
      shade="row"
      onPress={() => onPress?.()}
      activeOpacity={activeOpacity}
      style={[styles.row, containerStyle, rowLines(borderTop, borderBottom)]}
    >
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          {showRequire && <RequiredMark />}
          <Text style={[styles.title, textStyle]}>{title}</Text>
        </View>
        <Text numberOfLines={1} style={[styles.value, valueStyle]}>
          {value}
        </Text>
      </View>
      {showNext && <NextArrow />}
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 70 },
  texts: { flex: 1 },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: ink.normal },
  // Keeps its height without a value.
  value: { maxWidth: 250, minHeight: 24, fontSize: 16, lineHeight: 24, color: ink.strong },
});
