import { useState } from 'react';
import { View } from 'react-native';
import { CheckTree } from '@/components/tree/CheckTree';
import type { TreeNode } from '@/components/tree/treeNodes';

const nodes: TreeNode[] = ['North', 'South', 'West'].map((text, i) => ({
  value: text,
  text,
  children: Array.from({ length: 3 * i }, (_, n) => ({ value: `${text} ${n}`, text: `${text}, station ${n + 1}` })),
}));
const root: TreeNode[] = [{ value: 'root', text: 'Example Installers', children: nodes }];

/** Several in groups that open, several in groups that are always open, and one of any level. */
export function Trees() {
  const [many, setMany] = useState(['South 1']);
  const [one, setOne] = useState(['South']);
  return (
    <View style={{ flex: 1, gap: 12, padding: 16 }}>
      <CheckTree nodes={nodes} chosen={many} onChange={setMany} openLevels={0} />
      <CheckTree nodes={nodes} chosen={many} onChange={setMany} />
      <CheckTree nodes={root} chosen={one} onChange={setOne} openLevels={2} isSingle />
    </View>
  );
}
