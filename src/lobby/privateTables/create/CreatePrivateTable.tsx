import {
  GamesController,
  getNormalisedGameType,
  type PrivateGameListEntry,
  useGameList,
  worstOf,
} from '@gameplay-sdk';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { REAL_TO_PRACTICE_ADD_FACTOR } from '@/constants/lobby';
import { CleverTapEvents } from '@/core/analytics/cleverTap';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { readRemoteNumber } from '@/core/remoteConfig';
import { firebaseService } from '@/core/services/firebaseService';
import { useWindowSize } from '@/platform/screen';
import { useAppDispatch, useAppSelector } from '@/store';
import { Pager } from '@/ui/Pager';
import { SIZES } from '@/ui/theme';
import { useAnswer } from '@/utils/useAnswer';
import { GamesFailure } from '../../games/GamesFailure';
import { GamesSkeleton } from '../../games/GamesSkeleton';
import { GameTabItems } from '../../games/GameTabItems';
import { setCurrentGameType } from '../../lobbyActions';
import { ListUnderBanners } from '../../scrolling/ListUnderBanners';
import { PrivateTableItems } from './PrivateTableItems';

const WAITS_MS = [0, 1000, 2000, 4000];
const isEmpty = (games: object): boolean => Object.keys(games).length === 0;

function reload(): void {
  void GamesController.getPrivateRealGames();
  void GamesController.getPrivatePracticeGames();
}

/** The private games of each kind of rummy, a page for each. */
export function CreatePrivateTable() {
  const { real, practice } = useAppSelector((state) => state.privateGamesReducer);
  const state = worstOf([
    useGameList(
      {
        name: 'Real Private games',
        isMissing: isEmpty(real.realGames),
        isLoading: real.realGamesLoading,
        hasFailed: !!real.realGamesError,
      },
      GamesController.getPrivateRealGames,
      WAITS_MS,
      firebaseService.crashlyticsLog,
    ),
    useGameList(
      {
        name: 'Practice Private games',
        isMissing: isEmpty(practice.practiceGames),
        isLoading: practice.practiceGamesLoading,
        hasFailed: !!practice.practiceGamesError,
      },
      GamesController.getPrivatePracticeGames,
      WAITS_MS,
      firebaseService.crashlyticsLog,
    ),
  ]);
  if (state === 'failed') return <GamesFailure onReload={reload} />;
  if (state === 'loading') return <GamesSkeleton />;
  return <PrivateGames />;
}

function PrivateGames() {
  const { real, practice } = useAppSelector((state) => state.privateGamesReducer);
  const dispatch = useAppDispatch();
  const { width } = useWindowSize();
  const cashGamesPlayed = useAnswer(GamesController.getNumberOfCashGamesPlayed);
  const games = real.realGamesOrder.flatMap((listId) => {
    const cash = real.realGames[listId];
    if (!cash) return [];
    const chips = practice.practiceGames[listId + REAL_TO_PRACTICE_ADD_FACTOR];
    return [{ type: getNormalisedGameType(listId), name: cash.displayName, listId, cash, chips }];
  });
  const place = usePlace(games.map(({ type }) => type));
  if (cashGamesPlayed === undefined) return <GamesSkeleton />;

  const isPracticeFirst =
    cashGamesPlayed < readRemoteNumber('practice_cash_games_switch_threshold');
  const choose = (next: number) => {
    const game = games[next];
    if (!game) return;
    void dispatch(setCurrentGameType(game.type));
    const { privateGameVariant } = ANALYTIC_EVENTS_ACTIONS.CleverTap;
    const gap = `\n${' '.repeat(8)}`;
    CleverTapEvents.recordEvent(ANALYTIC_EVENTS.CleverTap.PrivateTables, {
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
        {games.map(({ listId, cash, chips }) => (
          <PrivateTablesList
            key={listId}
            listId={listId}
            cash={cash}
            practice={chips}
            isPracticeFirst={isPracticeFirst}
          />
        ))}
      </Pager>
    </>
  );
}

/** Not every kind of rummy is played at private tables: then the page stays that was there. */
function usePlace(types: readonly number[]): number {
  const asked = useAppSelector((state) => types.indexOf(state.lobbyReducer.currentGameType ?? 0));
  const [place, setPlace] = useState(0);
  if (asked >= 0 && asked !== place) setPlace(asked);
  return asked >= 0 ? asked : place;
}

interface PrivateTablesListProps {
  listId: number;
  cash: PrivateGameListEntry;
  practice?: PrivateGameListEntry;
  isPracticeFirst: boolean;
}

/** Whoever is new to games for money begins with those for chips. */
function PrivateTablesList({ listId, cash, practice, isPracticeFirst }: PrivateTablesListProps) {
  if (!cash.variants.length && !practice?.variants.length)
    return <GamesFailure onReload={reload} />;
  const forCash = <PrivateTableItems key="cash" game={cash} listId={listId} />;
  const forChips = practice ? (
    <PrivateTableItems key="practice" game={practice} listId={listId} isPractice />
  ) : null;
  return (
    <ListUnderBanners contentContainerStyle={styles.list}>
      {isPracticeFirst ? [forChips, forCash] : [forCash, forChips]}
    </ListUnderBanners>
  );
}

const styles = StyleSheet.create({
  pages: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  // The last row can be scrolled clear of the round button and the bubbles.
  list: { gap: SIZES.s_6, paddingHorizontal: SIZES.s_16, paddingBottom: SIZES.s_72 },
});
