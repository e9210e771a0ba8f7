import { DataNode, parseProtocol, registerAt } from './registerModel';

/**
 * What writes these values, in ascending order of address. Unknown names are left out; those whose value their
 * registers cannot hold exactly are told apart.
 */
export function dataNodes(values: Record<string, unknown>): { nodes: DataNode[]; refused: string[] } {
  const nodes: DataNode[] = [];
  const refused: string[] = [];
  for (const [name, value] of Object.entries(values)) {
    const register = registerAt(Number(parseProtocol(name)));
    if (!register) continue;
    try {
      nodes.push(new DataNode(register.startAddress, register.size, value, register.type === 'S'));
    } catch {
      refused.push(name);
    }
  }
  return { nodes: nodes.sort((a, b) => a.startAddress - b.startAddress), refused };
}
