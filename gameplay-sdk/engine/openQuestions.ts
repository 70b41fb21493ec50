import { getCurrentTimeStamp } from '../foundation/utils/time';
import { REJOIN_STATUS } from './protocol/enums';
import type { TableStateData } from './records/tableState';

type Common = TableStateData['common'];
type Settlement = TableStateData['settlement'];

// What a table asks during the countdown to its next deal. Without an answer the chance is gone.

export const mustRebuy = ({ showRebuy, rebuyResponse }: Common): boolean =>
  showRebuy && !rebuyResponse.isAutoRebuyEnabled && !rebuyResponse.insufficientBalance;

/** The last offer stays on record in later deals. */
export const mayRejoin = ({ rejoinResponse }: Settlement): boolean =>
  rejoinResponse.rejoinStatus === REJOIN_STATUS.allowed &&
  rejoinResponse.rejoinBaseTimeExpiry > getCurrentTimeStamp();

export const isAnythingAsked = (table: Partial<TableStateData>): boolean => {
  const { currentState, common, settlement } = table;
  if (currentState !== 'timerRunning' || !common || !settlement) return false;
  return !!common.askSplit || mustRebuy(common) || mayRejoin(settlement);
};
