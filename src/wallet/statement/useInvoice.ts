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
  const [answer, setAnswer] = useState<{ invoice?: InvoiceStatement }>();
  useEffect(() => {
    let isWanted = true;
    setAnswer(undefined);
    void dispatch(getInvoiceStatement(gameId)).then((reply) => {
      if (isWanted) setAnswer({ invoice: isSuccess(reply) ? reply.data : undefined });
    });
    return () => {
      isWanted = false;
    };
  }, [gameId, dispatch]);
  return { invoice: answer?.invoice, isLoading: !answer };
}
