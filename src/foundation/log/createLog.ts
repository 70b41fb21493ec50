interface LogSettings<Entry> {
  /** Once a player is known, no more entries than these wait. */
  batchSize: number;
  getUserId: () => number;
  toEntry: (parts: unknown[]) => Entry;
  /** Brings entries to the log collector. */
  ship: (userId: number, entries: Entry[]) => Promise<unknown>;
}

/** Before a player is known nothing can be shipped; older entries then make room for newer ones. */
const MAX_WAITING_ENTRIES = 1000;

/** A log whose entries wait in memory and travel to the log collector in batches. */
export function createLog<Entry>({ batchSize, getUserId, toEntry, ship }: LogSettings<Entry>) {
  let waiting: Entry[] = [];

  async function publish(): Promise<void> {
    const userId = getUserId();
    if (!userId) return;
    const entries = waiting;
    waiting = [];
    try {
      await ship(userId, entries);
    } catch (failure) {
      write('Logger', 'Failed to publish logs', failure);
    }
  }

  function append(entry: Entry): void {
    waiting.push(entry);
    if (waiting.length > MAX_WAITING_ENTRIES) waiting.shift();
    if (waiting.length > batchSize) void publish();
  }

  function write(...parts: unknown[]): void {
    append(toEntry(parts));
  }

  return { write, append, publish };
}
