import { UserInfo } from '../foundation/UserInfo';
import { getCurrentTimeStamp } from '../foundation/utils/time';
import { getSplit } from '../store/selectors/tables';
import { REJOIN_STATUS, SPLIT_STATUS } from './protocol/enums';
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

/** The offer stands until the next deal, though the player has answered or somebody has refused. */
export function maySplit({ tableId, askSplit }: Common): boolean {
  const split = getSplit(tableId);
  const mine = split?.splitData.find(({ userId }) => userId === UserInfo.getInstance().userId);
  const hasAnswered = !!mine && mine.splitStatus !== SPLIT_STATUS.waiting;
  return !!askSplit && !hasAnswered && !split?.splitRejected;
}

export const isAnythingAsked = (table: Partial<TableStateData>): boolean => {
  const { currentState, common, settlement } = table;
  if (currentState !== 'timerRunning' || !common || !settlement) return false;
  return maySplit(common) || mustRebuy(common) || mayRejoin(settlement);
};
