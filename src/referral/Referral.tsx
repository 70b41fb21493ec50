/*
 * Draws the lobby's referral tab: rewards and progress on top, below them the tabs for inviting
 * friends, for the invitations and for the leaderboard. The chosen tab lives in the store, and a
 * tap and a link both go through the same select function, which stores the index and reports it.
 * Referral sets up that function and the requests of each visit, shows a spinner until the first
 * frame is over and then hands select to Content, which draws from the store.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { useScreenParameters } from '@/components/useScreenParameters';
import { LOBBY_TAB_INDEXES, REFERRAL_TAB_INDEXES } from '@/constants/lobby';
import type { ROUTES } from '@/constants/routes';
import { REFERRAL_LEADERBOARD_STATES } from '@/constants/serverCodes';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS, REFERRAL_TABS_SCREENS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { lookUp } from '@/foundation/lookUp';
import { setCurrentReferralTab } from '@/lobby/lobbyActions';
import { useResourceController } from '@/locale';
import { afterNextFrame } from '@/platform/screen';
import { useAppDispatch, useAppSelector } from '@/store';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { appImages } from '@/ui/images/appImages';
import { Spinner } from '@/ui/Spinner';
import { TabView } from '@/ui/TabView';
import { LOBBY_TAB_END, SIZES } from '@/ui/theme';
import { VQLinearGradient } from '@/ui/VQLinearGradient';
import { noop } from '@/utils/callbacks';
import { ReferFriends } from './friends/ReferFriends';
import { MyInvites } from './invites/MyInvites';
import { MyReferralProgress } from './journey/MyReferralProgress';
import { Leaderboard } from './leaderboard/Leaderboard';
import { MyReferralLeaderBoardStatus } from './leaderboard/MyReferralLeaderBoardStatus';
import { getMyReferralInvites, getReferralProgress } from './referralApi';
import { TotalRewards } from './TotalRewards';

const textKeys = {
  referFriends: 'Referral.ReferFriends',
  myInvites: 'Referral.MyInvites',
  leaderboard: 'Referral.LeaderBoard',
} as const;

const { referFriendsTab, myInvitesTab, leaderBoardTab } = REFERRAL_TABS_SCREENS;
/**
 * The place in this list is the tab's index, so the order has to match tabData in Content. Index
 * 1, for example, is the invitations in both.
 */
const tabNames = [referFriendsTab, myInvitesTab, leaderBoardTab] as const;

function reportTab(tab: number): void {
  const userId = UserInfo.getInstance().getUserId();
  const name = tabNames[tab];
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.referralTab, {
    toScreen: name,
    variant: 'new',
    userId,
  });
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.referralTab, {
    tab: name,
    userId,
  });
}

/**
 * Gives back the function that chooses a tab, and calls it itself when a link names one. Tabs
 * opened by a link are thus reported just like tapped ones.
 */
function useTabSelection(): (tab: number) => void {
  const dispatch = useAppDispatch();
  // Has to stay the same function between draws, because the effect below depends on it. A new one
  // each time would run the effect again and pull the player back to the linked tab.
  const select = useCallback(
    (tab: number) => {
      void dispatch(setCurrentReferralTab(tab));
      reportTab(tab);
    },
    [dispatch],
  );
  const parameters = useScreenParameters<typeof ROUTES.Lobby>();
  useEffect(() => {
    // The first tab has index 0, so the result is compared with undefined and not merely tested
    // for truth. A link with 'myInvites' gives 1; one without referralTab is looked up as the text
    // "undefined" and leaves the stored tab alone.
    const linked = lookUp(REFERRAL_TAB_INDEXES, `${parameters.referralTab}`);
    if (linked !== undefined) select(linked);
  }, [parameters, select]);
  return select;
}

/** Invitations change while friends play, so each visit asks for them. */
function useFreshReferrals(): void {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(
    (state) => state.lobbyReducer.currentLobbyTab === LOBBY_TAB_INDEXES.referral,
  );
  // Runs on mount and whenever isOpen changes, but asks only when it is true. The two requests do
  // not wait for each other, and a rejected one is dropped quietly, so the page goes on with what
  // the store already holds.
  useEffect(() => {
    if (!isOpen) return;
    dispatch(getMyReferralInvites()).catch(noop);
    dispatch(getReferralProgress()).catch(noop);
  }, [isOpen, dispatch]);
}

/** The lobby's tab for inviting friends and following what it brings. */
export function Referral() {
  const select = useTabSelection();
  useFreshReferrals();
  // The tab opens at once; what takes longer to draw follows.
  const [isDrawn, draw] = useState(false);
  // What afterNextFrame returns becomes the cleanup of this effect. The empty list makes it run
  // once per mount, so the spinner does not come back on later visits while the screen stays
  // mounted.
  useEffect(() => afterNextFrame(() => draw(true)), []);
  return (
    <FullScreenGradient>{isDrawn ? <Content onSelect={select} /> : <Spinner />}</FullScreenGradient>
  );
}

function Content({ onSelect }: { onSelect: (tab: number) => void }) {
  const texts = useResourceController(textKeys);
  const page = useRef<ScrollView>(null);
  // A ref rather than state: the height is needed only when a tab is chosen, so measuring it need
  // not draw the page again.
  const tabsTop = useRef(0);
  const selectedTab = useAppSelector((state) => state.lobbyReducer.currentReferralTab);
  const journey = useAppSelector(
    (state) => state.referralProgressReducer.referralProgressData?.referralJourney,
  );
  const hasNews = useAppSelector(
    (state) => state.appHighlightFlagsReducer.highlightFlags.highlightReferralLeaderboard,
  );
  // Without a record there are no ranks. With one, its status must lie beyond
  // ACTIVATED_NOT_STARTED, so this relies on the numeric order of the codes.
  const hasRanks = useAppSelector(
    ({ referralLeaderBoardReducer: { referralLeaderBoardProgressData: record } }) =>
      !!record && record.status > REFERRAL_LEADERBOARD_STATES.ACTIVATED_NOT_STARTED,
  );
  // The player's own leaderboard status stands beside the ScrollView and not in it, so it does not
  // scroll away with the page.
  return (
    <>
      <ScrollView ref={page} contentContainerStyle={styles.page}>
        <View
          onLayout={({ nativeEvent }) => {
            // This block comes first in the page, so its height is also the offset at which the
            // tabs begin: a block 420 high means a scroll to y = 420.
            tabsTop.current = nativeEvent.layout.height;
          }}
        >
          <TotalRewards />
          <MyReferralProgress content={journey} />
        </View>
        <VQLinearGradient>
          <TabView
            tabData={[
              { title: texts.referFriends, content: <ReferFriends /> },
              { title: texts.myInvites, content: <MyInvites /> },
              { title: texts.leaderboard, content: <Leaderboard /> },
            ]}
            selectedTab={selectedTab}
            onIndexChange={(tab) => {
              onSelect(tab);
              // Small phones have no room for what stands above the tabs and for their content.
              page.current?.scrollTo({ y: tabsTop.current });
            }}
          />
          {hasNews ? <Image source={appImages.redDot} style={styles.news} /> : null}
          <View style={styles.end} />
        </VQLinearGradient>
      </ScrollView>
      {hasRanks && selectedTab === REFERRAL_TAB_INDEXES.leaderBoard ? (
        <MyReferralLeaderBoardStatus />
      ) : null}
    </>
  );
}

/**
 * flexGrow lets a short page fill the height, while a longer one still scrolls.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  end: { height: LOBBY_TAB_END },
  news: {
    position: 'absolute',
    top: SIZES.s_16,
    right: SIZES.s_16,
    width: SIZES.s_10,
    height: SIZES.s_10,
  },
});
