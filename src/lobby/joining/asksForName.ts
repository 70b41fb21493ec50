import { isNameMatchingInvalidPattern } from '@/profile/displayNameRules';
import { setUpdateDisplayNameModalVisibility } from '@/profile/promptActions';
import { type RootState, store } from '@/store';
import { getUserSummaryFromState } from '@/store/selectors';

type Wish = NonNullable<RootState['displayNameModalReducer']['eventData']>;

/** Has a player who still bears the name of a new account choose one. Then their wish is sent out again. */
export function asksForName(wish: Wish): boolean {
  const isNameless = isNameMatchingInvalidPattern(
    getUserSummaryFromState().userSummary.displayName,
  );
  if (isNameless) void store.dispatch(setUpdateDisplayNameModalVisibility(true, wish));
  return isNameless;
}
