import { Text } from 'react-native';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { useI18nFormat } from '@/core/i18n/useI18nFormat';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import { ink } from '@/theme/ink';
import { leavesOf, type TreeNode } from './treeNodes';

interface CheckAllProps {
  nodes: readonly TreeNode[];
  chosen: readonly string[];
  onChange: (chosen: string[]) => void;
  isRound?: boolean;
}

/** Chooses everything in a `CheckTree`, or nothing. */
export function CheckAll({ nodes, chosen, onChange, isRound }: CheckAllProps) {
  const { t } = useI18nFormat();
  const marked = new Set(chosen);
  const leaves = leavesOf(nodes);
  const isAll = leaves.length > 0 && leaves.every((leaf) => marked.has(leaf));
  return (
    <PressArea
      role="checkbox"
      aria-checked={isAll}
      shade="row"
      onPress={() => onChange(isAll ? [] : leaves)}
      style={styles.row}
    >
      <TickBox isChecked={isAll} isRound={isRound} />
      <Text style={styles.text}>{t('base.checkAll')}</Text>
    </PressArea>
  );
}

const styles = myStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: ink.strong },
});
