import { AppFlavor } from '@/constants/appIdentity';
import { AppDeepLinks } from '@/constants/deepLinks';
import { HELP_CENTER_ISSUE_TYPES } from '@/constants/helpCenter';
import { RewardType } from '@/constants/rewards';
import { ROUTES } from '@/constants/routes';
import { lookUp } from '@/foundation/lookUp';
import { buildConfig } from '@/platform/build';

export interface Destination {
  route: string;
  params?: object;
}

/** What tells an address from another one of the same screen. */
const parametersOf = {
  '/dl/helpCenter/addCash': { txnType: HELP_CENTER_ISSUE_TYPES.addCash },
} as const;

/** The practice app takes no money in, and neither pays nor promises any, whatever a link says. */
const cashScreens: readonly string[] = [
  ROUTES.Packs,
  ROUTES.WithdrawCash,
  ROUTES.YourRewards,
  ROUTES.ScratchCardsHistory,
  ROUTES.SpinTheWheelHistory,
  ROUTES.WOW,
  ROUTES.HOF,
  ROUTES.HelpCenter,
  ROUTES.HelpWithTxns,
  ROUTES.HelpWithRecentGames,
  ROUTES.OtherIssues,
];

/** Of all rewards it has the tickets. */
const practiceParametersOf = { '/dl/rewards': { rewardsType: RewardType.TICKETS } } as const;

/**
 * What a screen gets from outside. Screens expect a text under each name, but a link may repeat a
 * name, and a button of the engagement service may carry any JSON.
 */
export const toParameters = (given: Record<string, unknown>): Record<string, string> =>
  Object.fromEntries(
    Object.entries(given).flatMap(([name, value]) => {
      const first = Array.isArray(value) ? value[0] : value;
      const isAbsent = first === false || first === undefined || typeof first === 'object';
      return isAbsent ? [] : [[name, `${first}`]];
    }),
  );

/** The screen that a website address leads to, if it is one of ours. */
export function destinationOf(
  path: string,
  parameters: Record<string, unknown>,
): Destination | undefined {
  const route = lookUp(AppDeepLinks, path);
  const isPractice = buildConfig.FLAVOR === AppFlavor.practice;
  if (!route || (isPractice && cashScreens.includes(route))) return undefined;
  const params = { ...lookUp(parametersOf, path), ...toParameters(parameters) };
  return {
    route,
    params: isPractice ? { ...params, ...lookUp(practiceParametersOf, path) } : params,
  };
}
