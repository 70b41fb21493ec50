import { native } from './nativeModules';

type Props = Readonly<Record<string, unknown>>;
export type Match = (piece: Props) => boolean;

interface Node {
  tag: number;
  props: Props;
  children: Node[];
  /** How the renderer knows the node again. */
  handle: unknown;
}

type EventHandler = (handle: unknown, event: string, details: object) => void;

/** What was drawn last lies on top. */
function find(nodes: readonly Node[], isIt: (node: Node) => boolean): Node | undefined {
  for (const node of nodes.toReversed()) {
    const found = isIt(node) ? node : find(node.children, isIt);
    if (found) return found;
  }
  return undefined;
}

/** Stands in for a phone's screen: it keeps what the app has drawn last, and can be touched. */
export function createSurface(onDraw: () => void) {
  let drawn: readonly Node[] = [];
  let tell: EventHandler = () => {};
  let presses = 0;
  const withProps = (node: Node, changes: Props) =>
    native({ ...node, props: { ...node.props, ...changes } });
  return {
    shows: (match: Match) => find(drawn, ({ props }) => match(props)) !== undefined,

    press(match: Match) {
      // The letters feel no touch, but what holds them does.
      const isLabelled = ({ props }: Node) => 'text' in props && match(props);
      const node = find(drawn, ({ props, children }) => match(props) || children.some(isLabelled));
      if (!node) throw new Error('There is nothing to press');
      // Each in a place of its own: the app takes quick ones in one place for a double tap.
      presses += 1;
      const place = { pageX: 100 * presses, pageY: 0 };
      const touch = { ...place, target: node.tag, identifier: 0, timestamp: Date.now() };
      const changed = { ...touch, changedTouches: [touch] };
      tell(node.handle, 'topTouchStart', { ...changed, touches: [touch] });
      tell(node.handle, 'topTouchEnd', { ...changed, touches: [] });
    },

    type(match: Match, text: string) {
      const node = find(drawn, ({ props }) => match(props));
      tell(node?.handle, 'topChange', { target: node?.tag, eventCount: 1, text });
    },

    renderer: {
      createNode: (tag: number, _kind: string, _root: number, props: Props, handle: unknown) =>
        native({ tag, props: { ...props }, children: [], handle }),
      cloneNodeWithNewProps: withProps,
      cloneNodeWithNewChildren: (node: Node) => native({ ...node, children: [] }),
      cloneNodeWithNewChildrenAndProps: (node: Node, changes: Props) =>
        withProps({ ...node, children: [] }, changes),
      appendChild: ({ children }: Node, child: Node) => void children.push(child),
      createChildSet: () => [],
      appendChildToSet: (set: Node[], child: Node) => void set.push(child),
      completeRoot(_root: number, nodes: readonly Node[]) {
        drawn = nodes;
        onDraw();
      },
      registerEventHandler: (handler: EventHandler) => {
        tell = handler;
      },
    },
  };
}
