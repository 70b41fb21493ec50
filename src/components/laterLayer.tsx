import { type ComponentType, startTransition, useLayoutEffect, useState } from 'react';
import { type Loadable, loadable } from '@/utils/loadable';
import { useLater } from '@/utils/useLater';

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
  const later = useLater();
  // Before the screen asks for its pictures: behind them, the answer to a touch would take long to come.
  useLayoutEffect(() => {
    if (isThere) return;
    const show = () => startTransition(() => setIsThere(true));
    const fetchLayer = (): void =>
      void load().then(
        () => later(show, SETTLING_MS),
        () => later(fetchLayer, PAUSE_MS),
      );
    fetchLayer();
  }, [isThere, load, later]);
  const Content = load.now;
  return isThere && Content ? <Content {...props} /> : null;
}
