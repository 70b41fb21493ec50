import { useEffect, useState } from 'react';
import { underLoader } from '@/utils/underLoader';
import { describePayout, usePayoutAccounts, usePayoutDowntime } from '../usePayouts';
import { findUsualAccount } from './usualAccount';

/** The account that the money will go to: the usual one, until the player takes another. */
export function useChosenPayout() {
  const [accountNumber, choose] = useState('');
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const preselect = () => findUsualAccount().then(choose, () => choose(''));
    void underLoader(preselect).then(() => setIsReady(true));
  }, []);
  const { banks } = usePayoutAccounts();
  const payout = describePayout(accountNumber, banks, usePayoutDowntime());
  return { payout, choose, isReady };
}
