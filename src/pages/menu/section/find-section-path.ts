/** The way down to a section at any depth: the top-level one first, the section itself last. */
export function findSectionPath<Node>(
  nodes: readonly Node[],
  isWanted: (node: Node) => boolean,
  getChildren: (node: Node) => readonly Node[],
): [Node, ...Node[]] | undefined {
  for (const node of nodes) {
    if (isWanted(node)) return [node];
    const below = findSectionPath(getChildren(node), isWanted, getChildren);
    if (below) return [node, ...below];
  }
  return undefined;
}
