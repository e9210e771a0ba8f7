import { type ReactNode, useState } from 'react';
import { Text, View } from 'react-native';
import { CustomIcon } from '@/components/icons/CustomIcon';
import { Empty } from '@/components/kit/Empty';
import { getColorWithOpacity } from '@/components/kit/getColorWithOpacity';
import { ListView } from '@/components/kit/ListView';
import { PressArea } from '@/components/kit/PressArea';
import { TickBox } from '@/components/kit/TickBox';
import { myStyleSheet } from '@/core/style/myStyleSheet';
import appTheme from '@/theme/appTheme';
import { ink } from '@/theme/ink';
import { markOf, rowsOf, type TreeNode, type TreeRow, toggled } from './treeNodes';

interface CheckTreeProps {
  nodes: readonly TreeNode[];
  /** Values of nodes without children. What is not in the tree stays chosen. */
  chosen: readonly string[];
  onChange: (chosen: string[]) => void;
  /** One node of any level is chosen, or none. */
  isSingle?: boolean;
  /** So many levels are open at first. Without it all are, and stay so. */
  openLevels?: number;
  onRefresh?: () => unknown;
  /** Stands above the first row and scrolls with the rows. */
  children?: ReactNode;
}

/** A list of nodes below one another, in which one or many are marked. It scrolls by itself. */
export function CheckTree({ nodes, chosen, onChange, isSingle = false, openLevels, ...list }: CheckTreeProps) {
  const [flags, setFlags] = useState<Readonly<Record<string, boolean>>>({});
  const rows = rowsOf(nodes, ({ value }, level) => flags[value] ?? level < (openLevels ?? Number.POSITIVE_INFINITY));
  const marked = new Set(chosen);

  const press = (node: TreeNode) => {
    if (isSingle) onChange(marked.has(node.value) ? [] : [node.value]);
    else onChange(toggled(chosen, node));
  };

  return (
    <ListView
      {...list}
      data={rows}
      keyExtractor={({ path }) => path}
      ListEmptyComponent={<Empty />}
      renderItem={({ item }) => (
        <Row
          {...item}
          mark={isSingle ? marked.has(item.node.value) : markOf(item.node, marked)}
          isSingle={isSingle}
          onPress={() => press(item.node)}
          onFold={openLevels === undefined ? undefined : () => setFlags({ ...flags, [item.node.value]: !item.isOpen })}
        />
      )}
    />
  );
}

interface RowProps extends TreeRow {
  mark: boolean | 'mixed';
  isSingle: boolean;
  onPress: () => void;
  onFold?: () => void;
}

function Row({ node: { text, children }, level, isOpen, mark, isSingle, onPress, onFold }: RowProps) {
  const isGroup = !!children?.length;
  const canFold = isGroup && !!onFold;
  return (
    <View style={[styles.row, { paddingLeft: 16 + level * 20 }, !!onFold && mark === true && styles.marked]}>
      <PressArea
        role={isSingle ? 'radio' : 'checkbox'}
        aria-checked={mark}
        shade="row"
        onPress={onPress}
        style={[styles.node, !canFold && styles.whole, !onFold && styles.markLast]}
      >
        <TickBox isChecked={mark} isRound={!!onFold} />
        <Text style={[styles.text, !onFold && styles.whole, !onFold && isGroup && styles.group]}>{text}</Text>
      </PressArea>
      {canFold && (
        <PressArea aria-label={text} aria-expanded={isOpen} shade="row" onPress={onFold} style={styles.fold}>
          <CustomIcon name={isOpen ? 'icon_app_arrow-up_16' : 'icon_app_arrow-down_16'} size={12} color={ink.normal} />
        </PressArea>
      )}
    </View>
  );
}

const styles = myStyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    gap: 8,
    paddingRight: 16,
    borderBottomWidth: 1,
    borderColor: ink.line,
  },
  marked: { backgroundColor: getColorWithOpacity(appTheme.buttonColor, 0.1) },
  node: { flexShrink: 1, minWidth: 0, paddingVertical: 4, flexDirection: 'row', alignItems: 'center', gap: 12 },
  whole: { flex: 1 },
  markLast: { flexDirection: 'row-reverse' },
  text: { flexShrink: 1, minWidth: 0, fontSize: 14, lineHeight: 20, color: ink.strong },
  group: { fontWeight: 'bold' },
  fold: { flexGrow: 1, minWidth: 44, alignItems: 'flex-end', justifyContent: 'center' },
});
