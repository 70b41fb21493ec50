import { Fragment, useEffect, useReducer, useRef } from 'react';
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
import { useAppDispatch } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { getWowState } from '@/wow/wowApi';
import { NonAddCashOffer } from './list/NonAddCashOffer';
import { OffersViewNew } from './list/OffersViewNew';

/** All that a player can get today, and what for. */
export function OffersScreen() {
  const dispatch = useAppDispatch();
  const page = useRef<ScrollView>(null);
  const isOpen = useIsTabOpen(LOBBY_TAB_INDEXES.earnMoney);
  // Another round reads everything anew.
  const [round, nextRound] = useReducer((count: number) => count + 1, 0);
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
        <Fragment key={round}>
          <NonAddCashOffer />
          <Dlc />
          <SurprisesWidget />
          <OffersViewNew onReload={nextRound} />
          <ActiveTicketsInEarnMoney />
          <Quests />
        </Fragment>
      </ScrollView>
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  // The golden button hangs over the lower edge.
  page: { gap: SIZES.s_16, padding: SIZES.s_16, paddingBottom: SIZES.s_70 },
});
