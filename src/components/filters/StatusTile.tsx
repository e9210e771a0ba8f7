import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { PressArea } from '@/components/kit/PressArea';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface StatusTileProps {
  label: string;
  count: number | string;
  look: { color: string; bgColor: string };
  isChosen: boolean;
  onPress: () => void;
  /** Before the count. */
  icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** One state in the tab list above a list, with how many rows are in it. */
export const StatusTile = ({
  label,
  count,
  look: { color, bgColor },
  isChosen,
  onPress,
  icon,
  style,
}: StatusTileProps) => (
  <PressArea
    role="tab"
    aria-selected={isChosen}
    onPress={onPress}
    style={[styles.tile, style, isChosen && { borderColor: color, backgroundColor: bgColor }]}
  >
    <View style={styles.figure}>
      {icon}
      <Text style={[styles.count, { color }]}>{count}</Text>
    </View>
    <Text numberOfLines={1} style={[styles.label, isChosen && { color }]}>
      {label}
    </Text>
  </PressArea>
);

const styles = myStyleSheet.create({
  tile: {
    minWidth: 78,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: ink.chip,
    backgroundColor: ink.chip,
  },
  figure: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  count: { fontSize: 12, lineHeight: 16, fontWeight: '600', fontVariant: ['tabular-nums'] },
  label: { fontSize: 10, lineHeight: 14, color: ink.normal },
});
