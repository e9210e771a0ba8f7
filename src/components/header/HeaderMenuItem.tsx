import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { PressArea } from '@/components/kit/PressArea';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';

interface HeaderMenuItemProps {
  text: string;
  /** Whether it is the chosen one of its menu; undefined where nothing is chosen. */
  isChosen?: boolean;
  /** Stands at the right end. */
  sign?: ReactNode;
  hasLine?: boolean;
  onPress: () => void;
}

export const HeaderMenuItem = ({ text, isChosen, sign, hasLine = false, onPress }: HeaderMenuItemProps) => (
  <PressArea
    role={isChosen === undefined ? 'menuitem' : 'radio'}
    aria-checked={isChosen}
    shade="area"
    onPress={onPress}
    style={[styles.item, hasLine && styles.line]}
  >
    <Text numberOfLines={2} style={[styles.text, isChosen && styles.chosen]}>
      {text}
    </Text>
    {sign}
  </PressArea>
);

const styles = myStyleSheet.create({
  item: { minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
  line: { borderTopWidth: 1, borderTopColor: ink.line },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: ink.strong },
  chosen: { fontWeight: 'bold', color: ink.chosen },
});
