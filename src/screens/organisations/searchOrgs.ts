import type { OrgNode } from '@/api/orgApi';

/** The organisations of a tree by a part of their name, their whole e-mail address or their exact code. */
export function searchOrgs(nodes: readonly OrgNode[], text: string): OrgNode[] {
  const wanted = text.toLowerCase();
  return nodes.flatMap((node) => {
    const isFound =
      String(node.name ?? '')
        .toLowerCase()
        .includes(wanted) ||
      node.email?.toLowerCase() === wanted ||
      node.orgCode === text;
    return [...(isFound ? [node] : []), ...searchOrgs(node.children?.filter(Boolean) ?? [], text)];
  });
}
