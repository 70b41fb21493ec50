/*
 * Offers the private games as pages, one for each type, with tabs above them. Tabs and pager both
 * call choose, which dispatches the game type; usePrivateGames takes that type from the store and
 * gives back the place of the page to show, so neither control keeps a choice of its own. A failed
 * load shows a way to reload, and a skeleton stands in until both the games and the count of cash
 * games are known.
 */
import {
  GamesController,
  type PrivateGame,
  reloadPrivateGames,
  usePrivateGames,
} from '@gameplay-sdk';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { GAMES_TAB_INDEXES } from '@/constants/lobby';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { readRemoteNumber } from '@/core/remoteConfig';
import { firebaseService } from '@/core/services/firebaseService';
import { useWindowSize } from '@/platform/screen';
import { useAppDispatch, useAppSelector } from '@/store';
import { Pager } from '@/ui/Pager';
import { useAnswer } from '@/utils/useAnswer';
import { GamesFailure } from '../../games/GamesFailure';
import { GamesSkeleton } from '../../games/GamesSkeleton';
import { GameTabItems } from '../../games/GameTabItems';
import { useIsInSight } from '../../games/useIsInSight';
import { setCurrentGameType } from '../../lobbyActions';
import { GameList } from '../../scrolling/GameList';
import { PrivateTableItems } from './PrivateTableItems';

/** The private games of each kind of rummy, a page for each. */
export function CreatePrivateTable() {
  const gameType = useAppSelector((state) => state.lobbyReducer.currentGameType);
  const { state, games, place } = usePrivateGames(gameType, firebaseService.crashlyticsLog);
  const dispatch = useAppDispatch();
  const { width } = useWindowSize();
  // Undefined until the count has arrived. The skeleton waits for it, since the order of the two
  // lists depends on it and would otherwise flip before the player's eyes.
  const cashGamesPlayed = useAnswer(GamesController.getNumberOfCashGamesPlayed);
  // Whoever comes back to the tab may have a better line by now.
  const isInSight = useIsInSight(GAMES_TAB_INDEXES.privateTables);
  // As an effect event this reads the latest state without making the effect depend on it. A load
  // that fails while the tab is in sight therefore does not start another by itself, which could
  // go on without end.
  const tryAgain = useEffectEvent(() => {
    if (state === 'failed') reloadPrivateGames();
  });
  useEffect(() => {
    if (isInSight) tryAgain();
  }, [isInSight]);
  if (state === 'failed') return <GamesFailure onReload={reloadPrivateGames} />;
  if (state === 'loading' || cashGamesPlayed === undefined) return <GamesSkeleton />;

  // The count must be strictly below the threshold: if that were 5, a player with 4 cash games
  // would see practice first, and one with 5 cash first.
  const isPracticeFirst =
    cashGamesPlayed < readRemoteNumber('practice_cash_games_switch_threshold');
  // The number is a place in games, the same for tabs and pages; one outside the list changes
  // nothing and reports nothing.
  const choose = (next: number) => {
    const game = games[next];
    if (!game) return;
    void dispatch(setCurrentGameType(game.type));
    const { privateGameVariant } = ANALYTIC_EVENTS_ACTIONS.CleverTap;
    // The line breaks and spaces become part of the reported action, so changing them changes its
    // name in the reports.
    const gap = `\n${' '.repeat(8)}`;
    tellCleverTap(ANALYTIC_EVENTS.CleverTap.PrivateTables, {
      action: `${gap}${privateGameVariant}${gap}${game.name}${gap}`,
    });
  };
  return (
    <>
      <GameTabItems
        games={games}
        currentGameType={games[place]?.type ?? 0}
        handleTabPress={choose}
      />
      <Pager page={place} onPageChange={choose} width={width} style={styles.pages}>
        {games.map((game) => (
          <PrivateTablesList key={game.listId} game={game} isPracticeFirst={isPracticeFirst} />
        ))}
      </Pager>
    </>
  );
}

interface PrivateTablesListProps {
  game: PrivateGame;
  isPracticeFirst: boolean;
}

/** Whoever is new to games for money begins with those for chips. */
function PrivateTablesList({ game, isPracticeFirst }: PrivateTablesListProps) {
  const { listId, cash, practice } = game;
  // Only this page shows the failure; the pages of other games keep their lists.
  if (!cash.variants.length && !practice?.variants.length)
    return <GamesFailure onReload={reloadPrivateGames} />;
  // Fixed keys let React move the two lists instead of building them anew when their order
  // changes.
  const forCash = <PrivateTableItems key="cash" game={cash} listId={listId} />;
  const forChips = practice ? (
    <PrivateTableItems key="practice" game={practice} listId={listId} isPractice />
  ) : null;
  return <GameList>{isPracticeFirst ? [forChips, forCash] : [forCash, forChips]}</GameList>;
}

const styles = StyleSheet.create({
  pages: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
});
