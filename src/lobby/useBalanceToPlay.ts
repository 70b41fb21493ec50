import type { UserSummary } from '@/core/records/user';
import { useAppSelector } from '@/store';
import { unknownUser } from '@/store/slices/userDefaults';

/** What the player can play for. While it is unknown the game server decides, and nobody is kept out. */
export const useBalanceToPlay = (): number =>
  useAppSelector(({ userSummaryReducer: { userSummary } }) => {
    const known: Partial<UserSummary> = userSummary === unknownUser ? {} : userSummary;
    return known.effectiveBalance ?? Number.POSITIVE_INFINITY;
  });
