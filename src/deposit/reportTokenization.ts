import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import type { UserSummary } from '@/core/records/user';
import { getUserSummaryFromState } from '@/store/selectors';
import { customAmountRoundOff, roundFee } from '@/utils/money';
import { getUserType } from '@/utils/userType';

type Step =
  'TKNPopupShown' | 'TKNPopupDismiss' | 'TKNUpgrade' | 'TKNPennyPayClick' | 'TKNSuccessScreenLoad';

/** The balance as these reports write it. */
export const walletBalanceOf = ({ effectiveBalance }: UserSummary): string =>
  roundFee(customAmountRoundOff(effectiveBalance));

/** Tells of a step on the way to a card whose number is replaced by a token. */
export function reportTokenization(step: Step, details: Record<string, unknown> = {}): void {
  const walletBalance = walletBalanceOf(getUserSummaryFromState().userSummary);
  const properties = { walletBalance, ...details };
  tellCleverTap(ANALYTIC_EVENTS.CleverTap[step], {
    userId: UserInfo.getInstance().getUserId(),
    userType: getUserType(),
    ...properties,
  });
  tellMixPanel(ANALYTIC_EVENTS.MixPanel[step], properties);
}
