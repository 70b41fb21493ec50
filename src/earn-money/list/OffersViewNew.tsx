/*
 * Shows the plain offers either as a carousel with a link to the full page or as a list, depending
 * on whether quests or tickets fill the space below. useIsCompact derives that from two other
 * store slices; OffersViewNew reads the banner slice and deals with loading, failure and
 * emptiness, in that order, before it draws. Its only call to refreshBanners is the retry after a
 * failure, so the first load has to be started elsewhere on the screen.
 */
import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useOpenScreen } from '@/components/useOpenScreen';
import { PROMOTION_BANNER_SOURCES } from '@/constants/banners';
import { ROUTES } from '@/constants/routes';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { LobbyBanners } from '@/lobby/LobbyBanners';
import { refreshBanners } from '@/lobby/refreshBanners';
import { useResourceController } from '@/locale';
import { Apart } from '@/overlays/Apart';
import { getActiveTickets } from '@/rewards/rewardHistory';
import { useAppSelector } from '@/store';
import { FailureNotice } from '@/ui/FailureNotice';
import { appImages } from '@/ui/images/appImages';
import { Spinner } from '@/ui/Spinner';
import { Text } from '@/ui/Text';
import { TouchableView } from '@/ui/TouchableView';
import { COLORS, SIZES } from '@/ui/theme';
import { OfferContentNew } from './OfferContentNew';
import { isPlain } from './orderOffers';

const textKeys = {
  title: 'OffersScreen.Header.Offers',
  viewAll: 'OffersScreen.Text.ViewAll',
  failure: 'OffersScreen.LoadingOffersFailureMessage',
  reload: 'OffersScreen.ReloadOffers',
} as const;

/**
 * Whether the offers take one line, as they do when missions or tickets stand below them. While
 * that is not known yet, it stays as it was.
 */
function useIsCompact(): boolean {
  // Read once per mount: with the flag off, quests in the store don't count and tickets alone
  // decide.
  const [hasQuests] = useState(() => readRemoteBoolean('enable_quests'));
  const { userQuestsData, userQuestsLoading } = useAppSelector(
    (state) => state.earnMoneyUserQuestsReducer,
  );
  const { userTicketsData, userTicketsLoading } = useAppSelector(
    (state) => state.userTicketsReducer,
  );
  const [isCompact, setIsCompact] = useState(true);
  // The requests begin with the first frame.
  const [hasAsked, setHasAsked] = useState(false);
  // Effects run after the first render, when the loading flags may be false simply because nothing
  // was asked yet; hasAsked keeps that from passing for a finished answer.
  useEffect(() => setHasAsked(true), []);
  const isKnown = hasAsked && !userQuestsLoading && !userTicketsLoading;
  // An empty or absent quest list counts as none. One active ticket is enough for the single line;
  // no quests and no active tickets give the full list.
  const hasMore =
    (hasQuests && !!userQuestsData.quests?.length) ||
    getActiveTickets(userTicketsData.tickets).length > 0;
  // Setting state while rendering makes React render again at once, before the children; the
  // comparison ends it after one round, since the two are equal by then.
  if (isKnown && hasMore !== isCompact) setIsCompact(hasMore);
  return isCompact;
}

/** The operator's offers among the ways to earn. */
export function OffersViewNew() {
  const texts = useResourceController(textKeys);
  const openScreen = useOpenScreen();
  const isCompact = useIsCompact();
  const { lobbyBannersLoading, lobbyBannersData, lobbyBannersError } = useAppSelector(
    (state) => state.lobbyBannersReducer,
  );
  const promotions = lobbyBannersData?.data?.lobby;
  // Only an empty list gives way to the spinner, so a refresh leaves offers that are already there
  // in place.
  if (lobbyBannersLoading && promotions?.length === 0) return <Spinner />;
  // A failure takes precedence over offers still in the store.
  if (lobbyBannersError) {
    const retry = () => void refreshBanners();
    return <FailureNotice text={texts.failure} retry={texts.reload} onRetry={retry} />;
  }
  // Counts plain offers only: the heading shows this number, and the full list is cut to it.
  const count = promotions?.filter(isPlain).length ?? 0;
  if (count === 0) return null;

  const openAll = () => {
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.earnMoneyScreen, {
      action: ANALYTIC_EVENTS_ACTIONS.CleverTap.ClickViewAllOffersEarnMoney,
    });
    // The whole response travels along, not just the plain offers, since the page orders and picks
    // for itself.
    openScreen(ROUTES.AllOffers, { offersData: { promotionsData: lobbyBannersData } });
  };
  return (
    <View style={styles.offers}>
      <View style={styles.heading}>
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {`${texts.title} (${count})`}
        </Text>
        {isCompact ? (
          <TouchableView accessibilityRole="link" onPress={openAll} style={styles.viewAll}>
            <Text style={styles.viewAllText}>{texts.viewAll}</Text>
            <Image source={appImages.whiteForwardArrow} style={styles.arrow} />
          </TouchableView>
        ) : null}
      </View>
      {isCompact ? (
        <View style={styles.carousel}>
          <Apart>
            <LobbyBanners
              showAllPromotions={false}
              source={PROMOTION_BANNER_SOURCES.lobbyEarnMoneyTab}
            />
          </Apart>
        </View>
      ) : (
        <OfferContentNew content={lobbyBannersData} offersToShow={count} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  offers: { gap: SIZES.s_8 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { color: COLORS.white, fontSize: SIZES.s_14, textTransform: 'uppercase' },
  viewAll: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_4, padding: SIZES.s_4 },
  viewAllText: { color: COLORS.white, fontSize: SIZES.s_12 },
  arrow: { width: SIZES.s_12, height: SIZES.s_12, resizeMode: 'contain' },
  // The carousel brings a margin of its own.
  carousel: { marginTop: -SIZES.s_8 },
});
