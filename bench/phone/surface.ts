interface Node {
  props: Record<string, unknown>;
  children: Node[];
}

const holds = ({ props, children }: Node, testID: string): boolean =>
  props.testID === testID || children.some((child) => holds(child, testID));

/** Stands in for a phone's screen: it keeps what the app has drawn last. */
export function createSurface(onDraw: () => void) {
  let drawn: Node[] = [];
  const withProps = ({ props, children }: Node, changes: object): Node => ({
    props: { ...props, ...changes },
    children,
  });
  return {
    shows: (testID: string) => drawn.some((node) => holds(node, testID)),
    renderer: {
      createNode: (_tag: number, _kind: string, _root: number, props: object | null): Node => ({
        props: { ...props },
        children: [],
      }),
      cloneNodeWithNewProps: withProps,
      cloneNodeWithNewChildren: ({ props }: Node): Node => ({ props, children: [] }),
      cloneNodeWithNewChildrenAndProps: ({ props }: Node, changes: object): Node =>
        withProps({ props, children: [] }, changes),
      appendChild: ({ children }: Node, child: Node) => void children.push(child),
      createChildSet: (): Node[] => [],
      appendChildToSet: (set: Node[], child: Node) => void set.push(child),
      completeRoot(_root: number, nodes: Node[]) {
        drawn = nodes;
        onDraw();
      },
    },
  };
}
