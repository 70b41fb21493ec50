/*
 * Loads the account statement and keeps it together with the games, tournaments and balance of the
 * moment it arrived. That snapshot is compared with the live store on each render; a difference in
 * balance or progress fetches the user summary and then the statement again.
 */
import { useCallback, useEffect, useState } from 'react';
import { getUserSummary } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { quietly } from '@/foundation/http/followRequest';
import { useAppDispatch, useAppSelector } from '@/store';
import { getCurrentTimeStamp } from '@/utils/time';
import { useBalances } from '../home/useBalances';
import getAccountStatement from '../walletApi';
import type { AccountStatementEntry } from '../walletRecords';
import { getTxnProgress, type Running } from './results';

interface Statement {
  entries: readonly AccountStatementEntry[];
  /** What the player was in when the entries came: their amounts are of then. */
  running: Omit<Running, 'now'>;
  total: number | undefined;
}

const progressIn = ({ entries }: Statement, running: Running): string =>
  entries.map((entry) => getTxnProgress(entry, running)).join();

/** The statement as it came last. It comes anew when a game of it has ended, or the balance has changed. */
export function useStatement() {
  const dispatch = useAppDispatch();
  const { total } = useBalances();
  const joinedGames = useAppSelector((state) => state.joinedGamesReducer.joinedGames);
  const tournaments = useAppSelector((state) => state.tournamentReducer.tournamentsData);
  const { accountStatment: latest, accountStatmentErrors } = useAppSelector(
    (state) => state.WalletReducer.accountStatmentReducer,
  );
  // The list left in the store by an earlier visit is remembered, so that only a newer one is
  // shown.
  const [ofLastVisit] = useState(latest);
  const [statement, setStatement] = useState<Statement>();
  // Setting state while rendering is sound here because the last check turns false once the new
  // list is kept.
  if (latest && latest !== ofLastVisit && latest !== statement?.entries) {
    setStatement({ entries: latest, running: { joinedGames, tournaments }, total });
  }

  const load = useCallback(() => {
    dispatch(getAccountStatement()).catch((error) =>
      Logger.write('Network error account statement', error),
    );
  }, [dispatch]);
  useEffect(load, [load]);

  const now = getCurrentTimeStamp();
  // The snapshot is spread last and wins over the live values, so rows match the time of their
  // amounts.
  const running = { joinedGames, tournaments, ...statement?.running, now };
  const isOutdated =
    statement !== undefined &&
    (statement.total !== total ||
      progressIn(statement, running) !== progressIn(statement, { joinedGames, tournaments, now }));
  // The summary goes first, and the statement is loaded once that attempt has settled.
  useEffect(() => {
    if (isOutdated) void quietly(() => dispatch(getUserSummary())).then(() => quietly(load));
  }, [isOutdated, dispatch, load]);

  return {
    entries: statement?.entries,
    running,
    total,
    hasFailed: accountStatmentErrors !== null,
    load,
  };
}
