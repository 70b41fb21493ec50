/*
 * Builds the callback that takes the player away from the packs. Each run takes one of three ways:
 * it opens the reminder, returns to gameplay, or goes back a screen. A run that opens the reminder
 * moves the player nowhere.
 */
import { useGoBackWithEvents } from '@/components/header/useGoBackWithEvents';
import { setIsInGameplay } from '@/core/actions/sessionActions';
import { useAppDispatch } from '@/store';
import {
  getAppConfigFromStore,
  getCurrentTableCommonDetails,
  getJoinedGamesList,
  getUserSummaryFromState,
} from '@/store/selectors';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { setAddCashDropModalVisibility } from '../../depositApi';
import type { AddCashPack } from '../../depositRecords';
import { hasDropOffer } from '../../paymentOffers';
import { recordDropEvent } from './AddCashDropModal';
import {
  canShowAddCashDropOfferAS,
  incrementAddCashDropOfferShownCountAS,
} from './dropOfferStorage';

function isWorthAReminder(pack?: AddCashPack): boolean {
  const { addCashCount } = getUserSummaryFromState().userSummary.realChips;
  return !!pack?.bonus && hasDropOffer(getAppConfigFromStore(), addCashCount);
}

/** Leads back to the table or the screen before; now and then a pack's bonus is called to mind first. */
export function useLeavePacks(pack: AddCashPack | undefined, isFromTable: boolean) {
  const dispatch = useAppDispatch();
  const goBack = useGoBackWithEvents();
  return useOneAtATime(async () => {
    // The check in memory comes first, so storage is read only for a pack with a bonus and a
    // player who has a drop offer.
    if (isWorthAReminder(pack) && (await canShowAddCashDropOfferAS())) {
      recordDropEvent('AddCashDropPopupseen');
      void incrementAddCashDropOfferShownCountAS();
      await dispatch(setAddCashDropModalVisibility(true));
    } else if (
      isFromTable &&
      getJoinedGamesList().includes(`${getCurrentTableCommonDetails().tableId}`)
    ) {
      // Reached only if the current table is still among the joined games, whose ids are compared
      // as text: 12 matches '12'.
      await dispatch(setIsInGameplay(true));
    } else goBack();
  });
}
