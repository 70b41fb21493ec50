import {
  areExpressGamesOffered,
  type Game,
  reloadGames,
  useGameChoice,
  useGameLists,
} from '@gameplay-sdk';
import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { firebaseService } from '@/core/services/firebaseService';
import { useWindowSize } from '@/platform/screen';
import { useAppDispatch } from '@/store';
import { Pager } from '@/ui/Pager';
import { setCurrentGameType } from '../lobbyActions';
import { Express } from './Express';
import { GameOffers } from './GameOffers';
import { GamesFailure } from './GamesFailure';
import { GamesSkeleton } from './GamesSkeleton';
import { GameTabs } from './GameTabs';
import { useFreeGamesList } from './useFreeGamesList';
import { useInitialSortOrder } from './useInitialSortOrder';
import { useLobbySelection } from './useLobbySelection';
import { useNextFrame } from './useNextFrame';

/** The games on offer, a page for each kind of rummy: the size of the table, the stake, a way to a seat. */
export function Games() {
  const lists = useGameLists('cash', firebaseService.crashlyticsLog);
  const { games, place, game, playersOf } = useGameChoice(useLobbySelection());
  const dispatch = useAppDispatch();
  const { width } = useWindowSize();
  useFreeGamesList();
  useInitialSortOrder();

  if (lists === 'failed') return <GamesFailure onReload={reloadGames} />;
  if (lists === 'loading' || !game || !playersOf) return <GamesSkeleton />;

  const slideTo = (next: number) => {
    const { type = null } = games[next] ?? {};
    void dispatch(setCurrentGameType(type));
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.GameItemSlide, { action: `${next}` });
  };
  return (
    <>
      <GameTabs games={games} game={game} playersOf={playersOf} />
      {areExpressGamesOffered(game.type, playersOf(game)) ? <Express /> : null}
      <Pager page={place} onPageChange={slideTo} width={width} style={styles.pages}>
        {games.map((each) => (
          <Page key={each.type} game={each} players={playersOf(each)} isCurrent={each === game} />
        ))}
      </Pager>
    </>
  );
}

interface PageProps {
  game: Game;
  players: string;
  isCurrent: boolean;
}

/** News of the games reaches the page in sight only: to draw all of them each time would hold up a swipe. */
const Page = memo(function Page({ game, players, isCurrent }: PageProps) {
  const [shown, show] = useState(game);
  if (isCurrent && shown !== game) show(game);
  // The switch answers at once; the stakes that it brings follow.
  return <GameOffers game={shown} players={useNextFrame(players)} />;
});

const styles = StyleSheet.create({
  pages: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
});
