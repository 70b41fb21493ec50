/*
 * Holds the cards whose button leads to another screen or shares the event, with no state of their
 * own. Each builds an action from a translated title and a handler and passes it to FeatureCard;
 * when its condition fails it passes none, and the card explains itself instead. Most depend on
 * the event being live, but the leaderboard goes by its own flags and the referral is offered at
 * all times.
 */
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { ROUTES } from '@/constants/routes';
import { openGamesTab } from '@/lobby/lobbyWays';
import { useResourceController } from '@/locale';
import { store, useAppSelector } from '@/store';
import { openScreen } from '@/utils/openScreen';
import { useOneAtATime } from '@/utils/useOneAtATime';
import { useIsEventLive } from '../eventState';
import { type CardProps, FeatureCard } from '../frame/FeatureCard';
import { shareEvent } from '../share/shareEvent';

const textKeys = {
  addCash: 'WOW.Text.AddCash',
  viewAll: 'WOW.Text.ViewAll',
  joinNow: 'WOW.Text.JoinNow',
  referNow: 'WOW.Text.ReferNow',
} as const;

export function AddCashCard(card: CardProps) {
  const texts = useResourceController(textKeys);
  const action = { title: texts.addCash, onPress: () => openScreen(ROUTES.Packs) };
  // The hook runs in each render and only its result chooses the action, so the order of hooks
  // stays the same.
  return <FeatureCard {...card} feature="addCash" action={useIsEventLive() ? action : undefined} />;
}

/**
 * The banners are read at the tap, so the screen gets those of that moment and the card need not
 * render when they change.
 */
function openOffers(): void {
  const promotionsData = store.getState().lobbyBannersReducer.lobbyBannersData;
  openScreen(ROUTES.AllOffers, { offersData: { promotionsData } });
}

export function OffersCard(card: CardProps) {
  const texts = useResourceController(textKeys);
  const action = { title: texts.viewAll, onPress: openOffers };
  return (
    <FeatureCard {...card} feature="allOffers" action={useIsEventLive() ? action : undefined} />
  );
}

export function TournamentCard(card: CardProps) {
  const texts = useResourceController(textKeys);
  const action = {
    title: texts.viewAll,
    onPress: () => openGamesTab(GAMES_TAB_INDEXES.tournament),
  };
  return (
    <FeatureCard {...card} feature="tournament" action={useIsEventLive() ? action : undefined} />
  );
}

/** Its boards can be joined before the event as well. */
export function LeaderboardCard(card: CardProps<{ leaderBoardEnabled?: boolean }>) {
  const texts = useResourceController(textKeys);
  const hasTab = useAppSelector(
    (state) => state.appConfigReducer.appConfig.isLeaderboardTabEnabled,
  );
  const action = {
    title: texts.joinNow,
    onPress: () => openGamesTab(GAMES_TAB_INDEXES.leaderboard),
  };
  // Both flags must be exactly true, so one that has not arrived yet keeps the button away.
  const isOpen = card.data?.leaderBoardEnabled === true && hasTab === true;
  return <FeatureCard {...card} feature="leaderboard" action={isOpen ? action : undefined} />;
}

export function ReferralCard(card: CardProps) {
  const texts = useResourceController(textKeys);
  // A second tap does nothing while the first share is still under way.
  const action = { title: texts.referNow, onPress: useOneAtATime(shareEvent) };
  return <FeatureCard {...card} feature="referral" action={action} />;
}
