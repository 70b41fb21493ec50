import { type ComponentType, useEffect, useReducer, useState } from 'react';
import { Spinner } from '@/ui/Spinner';
import { noop } from '@/utils/callbacks';
import { type Loadable, loadable } from '@/utils/loadable';
import { useInterval } from '@/utils/useInterval';
import { useLater } from '@/utils/useLater';
import { ConnectionFailure } from './ConnectionFailure';

const NOTICEABLE_MS = 300;
const PATIENCE_MS = 15_000;
const PAUSE_MS = 3000;

export type LaterScreen<Props extends object = object> = ComponentType<Props> & {
  /** For a screen that the player is likely to open soon. */
  fetchAhead: () => void;
};

/** A screen whose code is fetched when it is opened. */
export function laterScreen<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): LaterScreen<Props> {
  const part = loadable(load);
  return Object.assign((props: Props) => <Part load={part} props={props} />, {
    fetchAhead: () => void part().catch(noop),
  });
}

interface PartProps<Props> {
  load: Loadable<ComponentType<Props>>;
  props: Props;
}

function Part<Props extends object>({ load, props }: PartProps<Props>) {
  const [round, nextRound] = useReducer((count: number) => count + 1, 0);
  const Content = load.now;
  return Content ? <Content {...props} /> : <Loading key={round} load={load} onEnd={nextRound} />;
}

interface LoadingProps {
  load: () => Promise<unknown>;
  /** The code is there, or the player wants another try. */
  onEnd: () => void;
}

/** Fetches a screen. After a failure was told it goes on trying, so that the screen comes with the line. */
function Loading({ load, onEnd }: LoadingProps) {
  const later = useLater();
  const [isNoticeable, setIsNoticeable] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    const fail = () => setHasFailed(true);
    later(() => setIsNoticeable(true), NOTICEABLE_MS);
    load().then(onEnd, fail);
    later(fail, PATIENCE_MS);
  }, [load, onEnd, later]);
  useInterval(() => void load().then(onEnd, noop), hasFailed ? PAUSE_MS : null);

  if (!hasFailed) return isNoticeable ? <Spinner /> : null;
  return <ConnectionFailure onRetry={onEnd} />;
}
