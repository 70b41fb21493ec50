import { AppDeepLinks } from '@/constants/deepLinks';
import { HELP_CENTER_ISSUE_TYPES } from '@/constants/helpCenter';
import { lookUp } from '@/foundation/lookUp';

export interface Destination {
  route: string;
  params?: object;
}

/** What tells an address from another one of the same screen. */
const parametersOf = {
  '/dl/helpCenter/addCash': { txnType: HELP_CENTER_ISSUE_TYPES.addCash },
} as const;

/** The screen that a website address leads to, if it is one of ours. */
export function destinationOf(path: string, parameters: object): Destination | undefined {
  const route = lookUp(AppDeepLinks, path);
  return route && { route, params: { ...lookUp(parametersOf, path), ...parameters } };
}
