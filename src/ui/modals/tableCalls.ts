import { type ReactNode, useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { createNotifier } from '@/platform/createNotifier';

interface TableCalls {
  /** The tables that wait for the player. */
  tables: readonly number[];
  /** Leads to them. */
  bubble: ReactNode;
}

const silence: TableCalls = { tables: [], bubble: null };
const { subscribe, tell } = createNotifier();
let current = silence;

function set(calls: TableCalls): void {
  current = calls;
  tell();
}

/** Has every sheet hear which tables wait for the player: what floats over the screens lies beneath it. */
export function useCallInSheets(tables: readonly number[], bubble: ReactNode): void {
  const tellSheets = useEffectEvent(() => set(tables.length > 0 ? { tables, bubble } : silence));
  // biome-ignore lint/correctness/useExhaustiveDependencies: the tables alone are news.
  useEffect(() => tellSheets(), [tables]);
  useEffect(() => () => set(silence), []);
}

/** Gives a sheet what it has to show while a table waits, and answers each new call. */
export function useTableCalls(onCall: () => void): ReactNode {
  const { tables, bubble } = useSyncExternalStore(subscribe, () => current);
  const answer = useEffectEvent(onCall);
  // Whoever opens a sheet while a table waits knows of it.
  const known = useRef(tables);
  useEffect(() => {
    const isNew = tables.some((tableId) => !known.current.includes(tableId));
    known.current = tables;
    if (isNew) answer();
  }, [tables]);
  return bubble;
}
