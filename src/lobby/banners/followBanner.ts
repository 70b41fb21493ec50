import { LOBBY_PROMO_SUB_TYPE, WIDGET_PROMOTIONS } from '@/constants/banners';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { store } from '@/store';
import { setQuestIdToScrollTo } from '../lobbyActions';
import { openLobbyTab } from '../lobbyWays';
import { followOffer } from '../offerWays';
import type { LobbyBanner } from '../promotionsRecords';

/** Goes where a banner leads; one without a way of its own leads to all offers. */
export function followBanner({
  id,
  subType,
  ctaLink,
}: Pick<LobbyBanner, 'id' | 'subType' | 'ctaLink'>): void {
  if (ctaLink === WIDGET_PROMOTIONS.earnMoney && subType === LOBBY_PROMO_SUB_TYPE.quest) {
    void store.dispatch(setQuestIdToScrollTo(id));
  }
  if (!ctaLink || !followOffer(ctaLink)) openLobbyTab(LOBBY_TAB_INDEXES.earnMoney);
}
