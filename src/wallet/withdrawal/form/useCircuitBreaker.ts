import { useEffect, useState } from 'react';
import { DOWNTIME_DETAILS_TYPE } from '@/constants/payments';
import { useAppDispatch, useAppSelector } from '@/store';
import { noop } from '@/utils/callbacks';
import { getDowntimeDetails, getDowntimeSummary } from '../../walletApi';
import { getWithdrawalDowntimeSummary } from '../withdrawalApi';

const questions = [getDowntimeDetails, getDowntimeSummary, getWithdrawalDowntimeSummary];

/**
 * Asks what holds withdrawals up today, and says whether the server takes none at all. Once that is
 * so, it stays so until the screen closes.
 */
export function useCircuitBreaker(): boolean {
  const dispatch = useAppDispatch();
  const details = useAppSelector(
    (state) => state.WalletReducer.downtimeDetailsReducer.downtimeDetails,
  );
  const [isOn, setIsOn] = useState(false);
  const last = details[Object.keys(DOWNTIME_DETAILS_TYPE).length - 1];
  if (!isOn && last?.enabled && last.type === DOWNTIME_DETAILS_TYPE.circuitBreaker) setIsOn(true);

  useEffect(() => {
    for (const ask of questions) dispatch(ask()).catch(noop);
  }, [dispatch]);
  return isOn;
}
