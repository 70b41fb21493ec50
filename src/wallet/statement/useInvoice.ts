import { useEffect, useState } from 'react';
import { isSuccess } from '@/core/api/firstError';
import { useAppDispatch } from '@/store';
import { getInvoiceStatement } from '../walletApi';
import type { InvoiceStatement } from '../walletRecords';

/**
 * The invoice of a game, asked for as its box opens. The store has one place for the invoices of all
 * games, so a box believes only the answer to its own question.
 */
export function useInvoice(gameId: number) {
  const dispatch = useAppDispatch();
  const [tries, setTries] = useState(0);
  const [answer, setAnswer] = useState<{ hasFailed: boolean; invoice?: InvoiceStatement }>();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each try asks again.
  useEffect(() => {
    let isWanted = true;
    setAnswer(undefined);
    void dispatch(getInvoiceStatement(gameId)).then((reply) => {
      if (!isWanted) return;
      setAnswer(isSuccess(reply) ? { hasFailed: false, invoice: reply.data } : { hasFailed: true });
    });
    return () => {
      isWanted = false;
    };
  }, [gameId, tries, dispatch]);
  return { ...answer, isLoading: !answer, tryAgain: () => setTries(tries + 1) };
}
