import {
  type ComponentType,
  startTransition,
  useEffect,
  useLayoutEffect,
  useReducer,
  useState,
} from 'react';
import { noop } from '@/utils/callbacks';
import { type Loadable, loadable } from '@/utils/loadable';

/** By then the screen below stands and answers, and nothing that comes now delays it. */
const SETTLING_MS = 300;
const PAUSE_MS = 1000;

/**
 * What lies over a screen or works behind it, and can wait until the player has that screen in front of
 * them. Without a connection it comes when the line is back.
 */
export function laterLayer<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): ComponentType<Props> {
  const part = loadable(load);
  return (props) => <Layer load={part} props={props} />;
}

interface LayerProps<Props> {
  load: Loadable<ComponentType<Props>>;
  props: Props;
}

function Layer<Props extends object>({ load, props }: LayerProps<Props>) {
  const [isThere, setIsThere] = useState(!!load.now);
  const [tries, tryAgain] = useReducer((count: number) => count + 1, 0);
  // The screen has yet to ask for its pictures: behind them, the answer to a touch would take long to come.
  useLayoutEffect(() => void load().catch(noop), [load]);
  useEffect(() => {
    if (isThere) return;
    const show = () => startTransition(() => setIsThere(true));
    const wait = tries === 0 ? SETTLING_MS : PAUSE_MS;
    const timer = setTimeout(() => load().then(show, tryAgain), wait);
    return () => clearTimeout(timer);
  }, [isThere, tries, load]);
  const Content = load.now;
  return isThere && Content ? <Content {...props} /> : null;
}
