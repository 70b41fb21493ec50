import { lookUp } from '@/foundation/lookUp';
import type { TableReply, TableReplyType } from '../records/tableReplies';
import type { TableStateData } from '../records/tableState';

/** What a fold may know besides the table and the news. */
export interface Moment {
  /** Milliseconds since 1970. */
  now: number;
  myUserId: number;
}

/** Makes a new table of the old one and a piece of news. The old one stays as it is. */
export type Fold<Type extends TableReplyType = TableReplyType> = (
  table: TableStateData,
  reply: TableReply<Type>,
  moment: Moment,
) => TableStateData;

/** A list of news, each with what the table makes of it. */
export type Folds = { readonly [Type in TableReplyType]?: Fold<Type> };

export function foldBy(folds: Folds, ...[table, reply, moment]: Parameters<Fold>): TableStateData {
  const fold = lookUp(folds, reply.type) as Fold | undefined;
  return fold ? fold(table, reply, moment) : table;
}

type Changes = {
  [Part in keyof TableStateData]?: TableStateData[Part] extends object
    ? Partial<TableStateData[Part]>
    : TableStateData[Part];
};

/** A copy of the table with these fields of its parts replaced. */
export function change(table: TableStateData, changes: Changes): TableStateData {
  const changed: Record<string, unknown> = { ...table };
  for (const [part, fields] of Object.entries(changes)) {
    changed[part] =
      typeof fields === 'object' ? { ...(changed[part] as object), ...fields } : fields;
  }
  return changed as unknown as TableStateData;
}

export const pick = <Source extends object, Key extends keyof Source>(
  source: Source,
  ...keys: Key[]
): Pick<Source, Key> =>
  Object.fromEntries(keys.map((key) => [key, source[key]])) as Pick<Source, Key>;

/** The moment at which a duration is over; 0 for none. */
export const getExpiryTimeStamp = (duration: number | undefined, now = Date.now()): number =>
  duration ? now + duration : 0;

/** Amounts may come as text: the leading number counts. */
export const readNumber = (value: unknown): number => Number.parseFloat(`${value}`);
