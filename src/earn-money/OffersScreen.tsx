import { memo, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { useIsTabOpen } from '@/lobby/useIsTabOpen';
import { Dlc } from '@/quests/Dlc';
import { getNonAddCashDLCDetails, getUserDLCQuest } from '@/quests/dailyLoginCashApi';
import { Quests } from '@/quests/Quests';
import { getUserQuests } from '@/quests/questsApi';
import { ActiveTicketsInEarnMoney } from '@/rewards/ActiveTicketsInEarnMoney';
import { getUserTickets } from '@/rewards/rewardsApi';
import { SurprisesWidget } from '@/rewards/SurprisesWidget';
import { refreshSurprises } from '@/rewards/variableRewardsApi';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { LOBBY_TAB_END, SIZES } from '@/ui/theme';
import { noop } from '@/utils/callbacks';
import { getWowState } from '@/wow/wowApi';
import { NonAddCashOffer } from './list/NonAddCashOffer';
import { OffersViewNew } from './list/OffersViewNew';

function refreshRewards(): void {
  const requests = [getUserDLCQuest, getNonAddCashDLCDetails, getUserTickets, getUserQuests];
  for (const request of requests) store.dispatch<Promise<unknown>>(request()).catch(noop);
  refreshSurprises();
}

/** Where the offers failed, the rest most likely did as well: it is read anew once they are there. */
function useRecovery(): void {
  const { lobbyBannersLoading: isLoading, lobbyBannersError: error } = useAppSelector(
    (state) => state.lobbyBannersReducer,
  );
  const hasFailed = useRef(false);
  useEffect(() => {
    if (error) hasFailed.current = true;
    if (error || isLoading || !hasFailed.current) return;
    hasFailed.current = false;
    refreshRewards();
  }, [error, isLoading]);
}

/** All that a player can get today, and what for. */
export function OffersScreen() {
  const dispatch = useAppDispatch();
  const page = useRef<ScrollView>(null);
  const isOpen = useIsTabOpen(LOBBY_TAB_INDEXES.earnMoney);
  useRecovery();
  useEffect(() => {
    if (!isOpen) return;
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.EarnMoneyPageLoad);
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
        <WaysToEarn />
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
  page: { gap: SIZES.s_16, padding: SIZES.s_16, paddingBottom: LOBBY_TAB_END },
});
