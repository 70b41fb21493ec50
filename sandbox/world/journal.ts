import type { Clock } from './clock';

/** Everything a tester can watch arriving. The sandbox's page has each kind under its name. */
export const recordKinds = [
  'sms',
  'mail',
  'push',
  'support',
  'events',
  'counters',
  'crashes',
  'logs',
  'requests',
] as const;
type RecordKind = (typeof recordKinds)[number];

export interface JournalRecord {
  id: number;
  kind: RecordKind;
  at: number;
  content: object;
}

const keptOfEachKind = 2000;
/** In characters: anybody may send records, and large ones. */
const keptTextOfEachKind = 5_000_000;

const sizeOf = ({ content }: JournalRecord): number => JSON.stringify(content).length;

export function createJournal(clock: Clock) {
  const records = new Map<RecordKind, JournalRecord[]>();
  const sizes = new Map<RecordKind, number>();
  const readers = new Set<(record: JournalRecord) => void>();
  let lastId = 0;

  return {
    write(kind: RecordKind, content: object) {
      const record: JournalRecord = { id: ++lastId, kind, at: clock.now(), content };
      const sameKind = records.get(kind) ?? [];
      sameKind.push(record);
      let size = (sizes.get(kind) ?? 0) + sizeOf(record);
      while (sameKind.length > keptOfEachKind || size > keptTextOfEachKind) {
        const oldest = sameKind.shift();
        if (!oldest) break;
        size -= sizeOf(oldest);
      }
      sizes.set(kind, size);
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
