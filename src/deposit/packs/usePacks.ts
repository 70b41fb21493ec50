/*
 * Loads packs into the store whenever the amount changes, and derives from it what may be shown. A
 * list counts only if its first pack has the amount asked for, so an older answer stays hidden.
 */
import { useCallback, useEffect, useState } from 'react';
import { MAX_ADD_CASH_AMOUNT } from '@/constants/limits';
import { ELK_LOG_TYPES } from '@/constants/reports';
import { Logger } from '@/core/logger';
import { gressoClient } from '@/core/services/gressoClient';
import { useAppDispatch, useAppSelector } from '@/store';
import { getPacks } from '../depositApi';
import type { AddCashPack } from '../depositRecords';

/**
 * One shared array: a fresh one per render would differ from the held list each time and render
 * without end.
 */
const none: readonly AddCashPack[] = [];

function reportFailure(): void {
  gressoClient.addCashPacksLoadingFailed();
  Logger.writeToELK(ELK_LOG_TYPES.addCash, 'addCashPacksLoadingFailed: Packs');
}

/** The packs for an amount; the usual ones without an amount. Those of the last visit bridge the wait. */
export function usePacks(amount: number | undefined) {
  const dispatch = useAppDispatch();
  const { errors, data, selectedAmount } = useAppSelector((state) => state.paymentReducer.packs);
  const [held, hold] = useState(none);
  const list = errors ? none : (data.packs ?? held);
  if (list !== held) hold(list);

  const load = useCallback(
    () => void dispatch(getPacks(amount)).catch(reportFailure),
    [dispatch, amount],
  );
  useEffect(load, [load]);

  const isTooMuch = (amount ?? 0) > MAX_ADD_CASH_AMOUNT;
  const [first] = list;
  const isThere = !isTooMuch && !!first && (amount === undefined || first.amount === amount);
  // With 500 asked for and a list starting at 200, this stays false until the store's
  // selectedAmount is 500 too.
  const isUnusable = !isTooMuch && !isThere && !!data.packs && selectedAmount === amount;
  return { packs: isThere ? list : none, hasFailed: !!errors || isUnusable, isTooMuch, load };
}
