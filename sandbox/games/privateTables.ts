/*
 * Keeps private tables in a map by table id and finds them by either of two codes. `add` creates
 * both codes, and `remove` makes them unknown again, which frees the pin for a later table.
 */
import { randomBytes, randomInt } from 'node:crypto';
import type { Account } from '../world/accounts';
import type { PrivateTable } from '../world/gameServers';
import type { Table } from './table/table';

/** The keys to private tables: a pin that friends tell each other, and a token for the app. */
export function createPrivateTables() {
  const tables = new Map<number, PrivateTable>();
  const find = (code: string): PrivateTable | undefined =>
    [...tables.values()].find(({ pin, token }) => pin === code || token === code);

  return {
    find,
    of: (tableId: number): PrivateTable | undefined => tables.get(tableId),
    remove: (tableId: number) => tables.delete(tableId),

    add({ id: tableId, variant }: Table, host: Account): PrivateTable {
      let pin = newPin();
      // If two tables shared a pin, `find` would return just the first.
      while (find(pin)) pin = newPin();
      const token = randomBytes(18).toString('base64url');
      const table = { tableId, variant, host, pin, token };
      tables.set(tableId, table);
      return table;
    },
  };
}

/**
 * The upper bound is exclusive, so pins run from 100000 to 999999 and have six digits without a
 * leading zero.
 */
const newPin = (): string => String(randomInt(100_000, 1_000_000));
