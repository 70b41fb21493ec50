import { useAppSelector } from '@/store';
import { unknownUser } from '@/store/slices/userDefaults';

/** What the player can play for. While it is unknown the game server decides, and nobody is kept out. */
export const useBalanceToPlay = (): number =>
  useAppSelector(({ userSummaryReducer: { userSummary } }) =>
    userSummary === unknownUser ? Number.POSITIVE_INFINITY : userSummary.effectiveBalance,
  );
