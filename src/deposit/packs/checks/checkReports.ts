/*
 * Builds the set of analytics reports for the checks before a payment, bound to the place the
 * player came from. Most steps go to MixPanel with the player's deposit count, to CleverTap with
 * the source, or to both. Nothing is kept between calls: counts and ids are read when a report is
 * sent, so one set can serve a screen for as long as it is open.
 */
import { ROUTES } from '@/constants/routes';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import {
  ADD_CASH_LIMIT_BREACH_TYPE,
  ANALYTIC_EVENTS,
  ANALYTIC_EVENTS_ACTIONS,
  CLEVERTAP_BOTTOM_SHEET_TYPE,
  NAVIGATION_SCREENS,
} from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { getUserSummaryFromState } from '@/store/selectors';
import type { LimitBreach } from './limitBreach';

const { CleverTap, MixPanel } = ANALYTIC_EVENTS;
const actions = ANALYTIC_EVENTS_ACTIONS.CleverTap;

/**
 * Keyed by the `limit` of a breach; a new kind of limit needs its entry here.
 */
const breachNames = {
  single: {
    bottomSheet: CLEVERTAP_BOTTOM_SHEET_TYPE.addCashLimitExceeded,
    breachType: ADD_CASH_LIMIT_BREACH_TYPE.transactionLimitExceeded,
  },
  total: {
    bottomSheet: CLEVERTAP_BOTTOM_SHEET_TYPE.addCashLimitExceededWithRemainingAmount,
    breachType: ADD_CASH_LIMIT_BREACH_TYPE.lifetimeLimitExceeded,
  },
};

/**
 * A function rather than a value, so that each report reads the count the store holds at that
 * time.
 */
const addCashCount = () => getUserSummaryFromState().userSummary.realChips.addCashCount;

export type CheckReports = ReturnType<typeof checkReports>;

/** What the reports learn of a deposit before its payment; `source` is where the player came from. */
export function checkReports(source?: string) {
  // A missing or empty source adds no property at all, instead of an undefined one.
  const record = (event: string, properties: Record<string, unknown>) =>
    tellCleverTap(event, { ...properties, ...(source && { source }) });

  return {
    // MixPanel hears of every attempt, even without an amount; CleverTap is told only of a real
    // one. With a minimum of 20, 15 is reported as bad and 20 as good.
    begun(amount: number | undefined, minimum: number) {
      tellMixPanel(MixPanel.addCashScreenContinue, { addCahValue: amount });
      if (!amount) return;
      record(amount < minimum ? CleverTap.BAD_CUSTOM_AMOUNT : CleverTap.CUSTOM_AMOUNT, { amount });
    },
    locationAsked: (addCashValue: number) =>
      tellMixPanel(MixPanel.AddCashLocationPermissionAsked, {
        addCashCount: addCashCount(),
        addCashValue,
      }),
    locationGranted: (addCashValue: number) =>
      tellMixPanel(MixPanel.AddCashLocationPermissionResponse, {
        addCashCount: addCashCount(),
        addCashValue,
      }),
    // Goes past `record`, so it carries the user id and no source.
    barred: () =>
      tellCleverTap(CleverTap.LocationOnAddCashForBannedUser, {
        userId: UserInfo.getInstance().getUserId(),
      }),
    passed: () => record(CleverTap.ADDCASH, { toScreen: NAVIGATION_SCREENS[ROUTES.AddCash] }),
    // A `remaining` of 0 makes the flow 'mandatory' and leaves the amount out. Otherwise the
    // amount sent is `available`, which for a single limit can differ from `remaining`: 300
    // against 10,000, say.
    limitBreached({ limit, available, remaining }: LimitBreach) {
      tellMixPanel(MixPanel.AddCashKycPopupSeen, {
        addCashCount: addCashCount(),
        flow: remaining ? 'optional' : 'mandatory',
      });
      record(CleverTap.ADDCASH, {
        ...breachNames[limit],
        ...(remaining && { remainingAddCashAmount: available }),
      });
    },
    // The flow is fixed as 'optional', since a smaller amount can be taken only where
    // `limitBreached` found one.
    lessTaken(addCashValue: number) {
      record(CleverTap.ADDCASH, {
        action: actions.addCashWithRemainingAmount,
        remainingAddCashAmount: addCashValue,
      });
      tellMixPanel(MixPanel.AddCashKycPopupAltAmountClicked, {
        addCashCount: addCashCount(),
        addCashValue,
        flow: 'optional',
      });
    },
    // The amount may be undefined, as KYC can be started with no pack chosen.
    kycTaken(addCashValue?: number) {
      record(CleverTap.ADDCASH, { action: actions.addCashLimitBreachVerifyKyc });
      tellMixPanel(MixPanel.AddCashKycPopupVerifyClicked, {
        addCashCount: addCashCount(),
        addCashValue,
        flow: 'mandatory',
      });
    },
  };
}
