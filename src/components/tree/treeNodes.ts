export interface TreeNode {
  value: string;
  text: string;
  children?: readonly TreeNode[] | null;
}

export interface TreeRow {
  /** One of its own, also when a value stands below several nodes. */
  path: string;
  node: TreeNode;
  level: number;
  isOpen: boolean;
}

/** The values of the nodes without children, in the order of the tree. */
export const leavesOf = (nodes: readonly TreeNode[]): string[] =>
  nodes.flatMap(({ value, children }) => (children?.length ? leavesOf(children) : value));

/** Whether all that lies below a node is chosen, only some of it, or none. */
export function markOf(node: TreeNode, chosen: ReadonlySet<string>): boolean | 'mixed' {
  const leaves = leavesOf([node]);
  const count = leaves.filter((leaf) => chosen.has(leaf)).length;
  return count > 0 && (count === leaves.length || 'mixed');
}

/** The choice after a press on a node: all that lies below it, or none of it when all was chosen. */
export function toggled(chosen: readonly string[], node: TreeNode): string[] {
  const leaves = new Set(leavesOf([node]));
  const others = chosen.filter((value) => !leaves.has(value));
  return markOf(node, new Set(chosen)) === true ? others : [...others, ...leaves];
}

/** The nodes that are seen, line by line. */
export const rowsOf = (
  nodes: readonly TreeNode[],
  isOpen: (node: TreeNode, level: number) => boolean,
  level = 0,
  above = '',
): TreeRow[] =>
  nodes.flatMap((node) => {
    const path = `${above}/${node.value}`;
    const row = { path, node, level, isOpen: isOpen(node, level) };
    return row.isOpen && node.children ? [row, ...rowsOf(node.children, isOpen, level + 1, path)] : row;
  });
