import { memo, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { useIsTabOpen } from '@/lobby/useIsTabOpen';
import { Dlc } from '@/quests/Dlc';
import { Quests } from '@/quests/Quests';
import { ActiveTicketsInEarnMoney } from '@/rewards/ActiveTicketsInEarnMoney';
import { SurprisesWidget } from '@/rewards/SurprisesWidget';
import { useAppDispatch, useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { getWowState } from '@/wow/wowApi';
import { NonAddCashOffer } from './list/NonAddCashOffer';
import { OffersViewNew } from './list/OffersViewNew';

/**
 * Where the offers fail, the rest has most likely failed as well, but only they are asked for again.
 * Once they are there, another round reads everything anew.
 */
function useRound(): number {
  const { lobbyBannersLoading, lobbyBannersError } = useAppSelector(
    (state) => state.lobbyBannersReducer,
  );
  const [round, setRound] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  if (lobbyBannersError && !hasFailed) setHasFailed(true);
  if (hasFailed && !lobbyBannersError && !lobbyBannersLoading) {
    setHasFailed(false);
    setRound(round + 1);
  }
  return round;
}

/** All that a player can get today, and what for. */
export function OffersScreen() {
  const dispatch = useAppDispatch();
  const page = useRef<ScrollView>(null);
  const isOpen = useIsTabOpen(LOBBY_TAB_INDEXES.earnMoney);
  const round = useRound();
  useEffect(() => {
    if (!isOpen) return;
    analyticManager.MixPanelEvents.recordEventMixPanel(ANALYTIC_EVENTS.MixPanel.EarnMoneyPageLoad);
    // An event that has begun takes the place of this screen.
    dispatch(getWowState()).catch(noop);
  }, [isOpen, dispatch]);
  useEffect(
    () =>
      appEventEmitter.on('scrollEarnMoney', ({ verticalCoordinate }) =>
        page.current?.scrollTo({ y: verticalCoordinate, animated: true }),
      ),
    [],
  );
  return (
    <FullScreenGradient>
      <ScrollView ref={page} contentContainerStyle={styles.page}>
        <WaysToEarn key={round} />
      </ScrollView>
    </FullScreenGradient>
  );
}

/** Each reads its own part, and isn't drawn anew when the tab comes or goes. */
const WaysToEarn = memo(function WaysToEarn() {
  return (
    <>
      <NonAddCashOffer />
      <Dlc />
      <SurprisesWidget />
      <OffersViewNew />
      <ActiveTicketsInEarnMoney />
      <Quests />
    </>
  );
});

const styles = StyleSheet.create({
  // The golden button hangs over the lower edge.
  page: { gap: SIZES.s_16, padding: SIZES.s_16, paddingBottom: SIZES.s_70 },
});
