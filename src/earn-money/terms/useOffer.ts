import { useCallback, useEffect } from 'react';
import { BONUS_HOUR_WIDGET_ID, PromotionsType } from '@/constants/banners';
import { modifyBonusHourWidget } from '@/deposit/bonusHourWidget';
import { runAt } from '@/foundation/runAt';
import { getPromotion, getPromotionsFromTovrin } from '@/lobby/promotionsApi';
import type { PromotionWidget } from '@/lobby/promotionsRecords';
import { getNextChange, refreshAtChange } from '@/quests/questTimes';
import type { useBonusHour } from '@/quests/useBonusHour';
import { useAppDispatch, useAppSelector } from '@/store';

/** Refreshes the lobby's banners from the service that this player has them from. */
function useLobbyPromotions(): () => void {
  const dispatch = useAppDispatch();
  const isTovrin = useAppSelector(
    (state) => !!state.appConfigReducer.appConfig.enableTovrinBanners,
  );
  return useCallback(
    () => void dispatch(isTovrin ? getPromotionsFromTovrin() : getPromotion()),
    [dispatch, isTovrin],
  );
}

/** The offer with this id; that of the bonus hour has a button that fits the hour's state. */
export function useOffer(
  tncId: number | undefined,
  { quest, fetchBonusHourQuests }: ReturnType<typeof useBonusHour>,
) {
  const dispatch = useAppDispatch();
  const { promotionsData, promotionsLoading } = useAppSelector(
    (state) => state.widgetPromotionsReducer,
  );
  const fetchLobbyPromotions = useLobbyPromotions();
  useEffect(() => {
    void dispatch(getPromotion(PromotionsType.WIDGET));
    fetchLobbyPromotions();
  }, [dispatch, fetchLobbyPromotions]);

  const isBonusHour = tncId === BONUS_HOUR_WIDGET_ID;
  const nextChange = quest && getNextChange(quest);
  useEffect(() => {
    if (isBonusHour) void fetchBonusHourQuests();
  }, [isBonusHour, fetchBonusHourQuests]);
  useEffect(() => {
    if (!isBonusHour || !nextChange) return;
    return runAt(nextChange, () => void refreshAtChange.BonusHour(nextChange));
  }, [isBonusHour, nextChange]);

  const widgets = promotionsData.data?.widgets ?? [];
  const widget: Partial<PromotionWidget> = widgets.find(({ id }) => id === tncId) ?? {};
  return {
    offer: widget.id === BONUS_HOUR_WIDGET_ID ? modifyBonusHourWidget(widget, quest) : widget,
    // The app has brought one offer itself.
    isLoading: promotionsLoading && widgets.length === 1,
  };
}
