import { useEffect, useState } from 'react';
import { KYC_FUNCTIONS_DEBOUNCE_TIME } from '@/constants/timing';
import { useAppDispatch } from '@/store';
import { checkIsBankBanned } from '../kycApi';
import type { BankBanStatus } from '../kycRecords';

/** Whether accounts of a bank may be used; some only with a declaration by the player. */
type Ban = 'none' | 'declaration' | 'total';

function banOf({ banned, digitalBank, showDeclaration }: BankBanStatus): Ban {
  if (!banned) return 'none';
  if (!digitalBank) return 'total';
  return showDeclaration ? 'declaration' : 'none';
}

/** Asks about the player's bank once they have stopped typing; undefined until there is an answer. */
export function useBankBan(
  accountNumber: string,
  ifsc: string,
  isWorthAsking: boolean,
): Ban | undefined {
  const dispatch = useAppDispatch();
  const [ban, setBan] = useState<Ban | undefined>('none');
  useEffect(() => {
    if (!isWorthAsking) {
      setBan('none');
      return;
    }
    setBan(undefined);
    // An answer about another account may come late.
    let isWanted = true;
    const tell = (answer: Ban) => isWanted && setBan(answer);
    const ask = () =>
      dispatch(checkIsBankBanned(accountNumber, ifsc)).then(
        ({ data }) => tell(banOf(data)),
        // The server judges the account again when it is submitted.
        () => tell('none'),
      );
    const timer = setTimeout(ask, KYC_FUNCTIONS_DEBOUNCE_TIME);
    return () => {
      isWanted = false;
      clearTimeout(timer);
    };
  }, [dispatch, accountNumber, ifsc, isWorthAsking]);
  return ban;
}
