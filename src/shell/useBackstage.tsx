import { createContext, type ReactNode, useContext, useEffect, useState } from 'react';
import type * as Backstage from './backstage';

let open = () => {};
const isOpen = new Promise<void>((resolve) => {
  open = resolve;
});

/** Call it once the first screen stands: nothing behind it may delay it. */
export const openBackstage = (): void => open();

/** Rejects without a connection, and the next call tries again. */
export async function loadBackstage(): Promise<typeof Backstage> {
  await isOpen;
  return import('./backstage');
}

const PAUSE_MS = 1000;
const BackstageContext = createContext<typeof Backstage | undefined>(undefined);

/** All that works behind the first screen, which has to do without it for a moment. */
export const useBackstage = () => useContext(BackstageContext);

export function WithBackstage({ children }: { children: ReactNode }) {
  const [backstage, setBackstage] = useState<typeof Backstage>();
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const load = () =>
      loadBackstage().then(setBackstage, () => {
        timer = setTimeout(load, PAUSE_MS);
      });
    void load();
    return () => clearTimeout(timer);
  }, []);
  return <BackstageContext value={backstage}>{children}</BackstageContext>;
}
