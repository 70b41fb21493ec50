import { useMemo, useState } from 'react';
import {
  AVAILABLE_LOBBY_BANNERS_TEMPLATE_REVERSE_MAP,
  LOBBY_BANNERS_TEMPLATE,
} from '@/constants/banners';
import { lookUp } from '@/foundation/lookUp';
import { useAppSelector } from '@/store';
import type { LobbyBanner } from '../promotionsRecords';
import { useUrgencyOffer } from './useUrgencyOffer';

const { TYPE_ONE, TYPE_EIGHT } = LOBBY_BANNERS_TEMPLATE;

/** The banners that this place may show, in the server's order. */
export function useShownBanners(showAllPromotions: boolean): readonly LobbyBanner[] {
  const { lobbyBannersLoading, lobbyBannersData } = useAppSelector(
    (state) => state.lobbyBannersReducer,
  );
  const isUrgencyOffered = useUrgencyOffer();
  // An answer without banners, and one that is still awaited, leave those that are there.
  const [offered, setOffered] = useState<readonly LobbyBanner[]>([]);
  const latest = lobbyBannersData?.data?.lobby;
  if (!lobbyBannersLoading && latest?.length && latest !== offered) setOffered(latest);

  return useMemo(
    () =>
      offered.filter(
        ({ templateId }) =>
          lookUp(AVAILABLE_LOBBY_BANNERS_TEMPLATE_REVERSE_MAP, templateId) &&
          (showAllPromotions || templateId === TYPE_ONE) &&
          (isUrgencyOffered || templateId !== TYPE_EIGHT),
      ),
    [offered, showAllPromotions, isUrgencyOffered],
  );
}
