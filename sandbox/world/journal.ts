import type { Clock } from './clock';

/** Everything a tester can watch arriving. */
export type RecordKind = 'sms' | 'push' | 'event' | 'counter' | 'crash' | 'log' | 'request';

export interface JournalRecord {
  id: number;
  kind: RecordKind;
  at: number;
  content: object;
}

const keptOfEachKind = 2000;

export function createJournal(clock: Clock) {
  const records = new Map<RecordKind, JournalRecord[]>();
  const readers = new Set<(record: JournalRecord) => void>();
  let lastId = 0;

  return {
    write(kind: RecordKind, content: object) {
      const record: JournalRecord = { id: ++lastId, kind, at: clock.now(), content };
      const sameKind = records.get(kind) ?? [];
      sameKind.push(record);
      if (sameKind.length > keptOfEachKind) sameKind.shift();
      records.set(kind, sameKind);
      for (const read of readers) read(record);
    },

    /** Oldest first. */
    read: (kind: RecordKind): readonly JournalRecord[] => records.get(kind) ?? [],

    follow(read: (record: JournalRecord) => void): () => void {
      readers.add(read);
      return () => readers.delete(read);
    },
  };
}
