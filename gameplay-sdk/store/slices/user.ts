import { unknownUser } from '@/foundation/unknownUser';
import { GET_FREE_VARIANTS, GET_USER_SUMMARY } from '../../foundation/constants/actionTypes';
import type { ApiFailure } from '../../foundation/http/types';
import type { FreeVariants, UserSummary } from '../records/user';
import { onRequest, onTrackedRequest, slice } from '../slice';

// The host asks for these two under the same action names, so its replies land here as well.

interface UserSummaryState {
  userSummaryLoading: boolean;
  userSummary: UserSummary;
  /** Stays until the next failure. */
  userSummaryErrors: ApiFailure | null;
}

const initialSummary: UserSummaryState = {
  userSummaryLoading: false,
  userSummary: unknownUser,
  userSummaryErrors: null,
};

const hasBalances = ({ realChips, effectiveBalance }: Partial<UserSummary>): boolean =>
  [realChips?.withdrawable, realChips?.added, effectiveBalance].every(
    (amount) => amount !== undefined,
  );

export const userSummaryReducer = slice(
  initialSummary,
  onRequest(GET_USER_SUMMARY, {
    inProgress: () => ({ userSummaryLoading: true }),
    // Screens would show what is missing as a balance of nothing. A bonus that is used up is no longer sent.
    succeeded: (news, { userSummary }) => ({
      userSummaryLoading: false,
      ...(hasBalances(news)
        ? { userSummary: { ...userSummary, ...news, bonus: news.bonus ?? null } }
        : { userSummaryErrors: [] }),
    }),
    failed: (userSummaryErrors) => ({ userSummaryLoading: false, userSummaryErrors }),
  }),
);

interface FreeVariantsState {
  freeVariantsErrors: ApiFailure | null;
  freeVariantsLoading: boolean;
  freeVariantsData: FreeVariants;
}

const noFreeVariants: FreeVariants = { raraZaraGame: [], extraRaraZaraGame: [] };

const initialFreeVariants: FreeVariantsState = {
  freeVariantsErrors: null,
  freeVariantsLoading: false,
  freeVariantsData: noFreeVariants,
};

export const freeVariantReducer = slice(
  initialFreeVariants,
  onTrackedRequest(
    GET_FREE_VARIANTS,
    { loading: 'freeVariantsLoading', errors: 'freeVariantsErrors' },
    (offered) => ({ freeVariantsData: { ...noFreeVariants, ...offered } }),
  ),
);
