import { leavesOf, markOf, rowsOf, type TreeNode, toggled } from './treeNodes';

const leaf = (value: string): TreeNode => ({ value, text: value });
const north: TreeNode = { ...leaf('north'), children: [leaf('hill'), leaf('lake')] };
const empty: TreeNode = { ...leaf('empty'), children: [] };
const root: TreeNode = { ...leaf('root'), children: [north, leaf('port'), empty] };

it.each([
  { press: north, chosen: [], after: ['hill', 'lake'], mark: false },
  { press: north, chosen: ['lake', 'port'], after: ['port', 'hill', 'lake'], mark: 'mixed' },
  { press: north, chosen: ['hill', 'lake', 'elsewhere'], after: ['elsewhere'], mark: true },
  { press: leaf('hill'), chosen: ['hill', 'lake'], after: ['lake'], mark: true },
  { press: empty, chosen: [], after: ['empty'], mark: false },
  { press: root, chosen: ['port'], after: ['hill', 'lake', 'port', 'empty'], mark: 'mixed' },
])('$press.value with $chosen chosen is marked $mark; a press leaves $after', ({ press, chosen, after, mark }) => {
  expect(markOf(press, new Set(chosen))).toBe(mark);
  expect(toggled(chosen, press)).toEqual(after);
});

it('shows the children of open nodes only', () => {
  const seen = (isOpen: (node: TreeNode, level: number) => boolean) =>
    rowsOf([root], isOpen).map(({ node, level }) => `${level} ${node.value}`);
  expect(seen((_, level) => level < 1)).toEqual(['0 root', '1 north', '1 port', '1 empty']);
  expect(seen((node) => node !== root)).toEqual(['0 root']);
  expect(leavesOf([root])).toEqual(['hill', 'lake', 'port', 'empty']);
});
