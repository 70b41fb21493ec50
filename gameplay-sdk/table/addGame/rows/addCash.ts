import { addRupees } from '@money';
import { CLEVERTAP_EVENTS_ACTIONS, sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { NAVIGATION_ROUTES } from '../../../foundation/constants/host';
import { sdkNavigation } from '../../../foundation/navigation';
import { getVariantDetails } from '../../../store/selectors/variants';
import { hideAddTableModal } from '../addTable';

/** What there is to say about a variant outside the SDK, where no game server is named. */
export function describeVariant(variantId = 0) {
  const details = getVariantDetails(variantId);
  if (!details) return undefined;
  const { wsUrl, ...variantDetails } = details;
  return variantDetails;
}

export const shortfallOf = (needed: number, balance: number): number => addRupees(needed, -balance);

/** Leads from a game that costs more than the player has to a deposit. */
export function addCash(variantId: number | undefined, minAmount: number) {
  const variantDetails = describeVariant(variantId);
  recordEvent(sdkAnalyticsEvents.GameplayAddTable, {
    action: CLEVERTAP_EVENTS_ACTIONS.addCash,
    ...variantDetails,
  });
  hideAddTableModal();
  sdkNavigation.navigate(NAVIGATION_ROUTES.ADD_CASH, {
    minAmount,
    ...(variantDetails && { variantDetails }),
    isPrevScreenGamePlay: true,
  });
}
