/*
 * Loads the cash lists and lays them out as pages that slide sideways, one for each kind of rummy,
 * under the shared tabs. The sheet's stored selection goes through useGameChoice, which yields the
 * current game, its page and the player count for any game. Tabs and slides both end in
 * setCurrentGameType, so the selection stays the one source for the tab and the page. Within a
 * page, the cash and practice lists are ordered by the player's summary.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Pager } from '@/foundation/ui/Pager';
import { useCashFirst } from '@/foundation/useCashFirst';
import { sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { SIZES } from '../../../foundation/constants/style';
import { type Game, useGameChoice } from '../../../lobby/useGameChoice';
import { reloadGames, useGameLists } from '../../../lobby/useGameLists';
import { areExpressGamesOffered } from '../../../lobby/useStakeFilter';
import { useSdkSelector } from '../../../store/hooks';
import { ListFailure } from '../../components/ListFailure';
import { Spinner } from '../../components/Spinner';
import { setCurrentGameType } from '../gameRoomLobbyActions';
import { SHEET_MARGIN, SHEET_WIDTH } from '../sheetSize';
import { Express } from './Express';
import { GameItems } from './GameItems';
import { GameTabs } from './GameTabs';
import { useSheetSelection } from './useSheetSelection';
import { useInitialSortOrder } from './useSortOrder';

/** The games on offer, a page for each kind of rummy: the size of the table, the stake, a way to a seat. */
export function Games() {
  const lists = useGameLists('cash');
  const { games, place, game, playersOf } = useGameChoice(useSheetSelection());
  // Stands with the other hooks above the early returns, because React needs the same hooks in the
  // same order on every render.
  useInitialSortOrder();

  if (lists === 'failed') return <ListFailure onReload={reloadGames} />;
  // Loaded lists may still leave no game to choose, so that case also waits behind the spinner.
  // Below this line game and playersOf are certain to exist.
  if (lists === 'loading' || !game || !playersOf) return <Spinner />;

  const players = playersOf(game);
  const slideTo = (next: number) => {
    // The pager reports an index, and one without a game is ignored, so the stored type is always
    // taken from a game on the list.
    const slid = games[next];
    if (!slid) return;
    setCurrentGameType(slid.type);
    // Records the index of the page as text, counted from zero: a slide to the second page gives
    // '1'. A press on a tab records its own event in GameTabs instead.
    recordEvent(sdkAnalyticsEvents.GameItemSlide, { action: `${next}` });
  };
  return (
    <>
      <GameTabs games={games} game={game} players={players} />
      {areExpressGamesOffered(game.type, players) && <Express />}
      <Pager page={place} onPageChange={slideTo} width={SHEET_WIDTH} style={styles.pages}>
        {games.map((each) => (
          <GameList key={each.type} game={each} players={playersOf(each)} />
        ))}
      </Pager>
    </>
  );
}

/** The tables of one kind of rummy, for money and for chips. */
function GameList({ game, players }: { game: Game; players: string }) {
  // Subscribes to the whole summary, since useCashFirst decides from it which list goes on top.
  const isCashFirst = useCashFirst(useSdkSelector((state) => state.userSummaryReducer.userSummary));
  const common = { gameType: game.type, players };
  // The fixed keys let React move the two lists when their order changes, instead of mounting them
  // afresh. A kind of rummy without practice tables gives null, which draws nothing.
  const practice = game.practice ? (
    <GameItems {...common} key="practice" currentGame={game.practice} isPractice />
  ) : null;
  const cash = game.cash ? (
    <GameItems {...common} key="cash" currentGame={game.cash} isPractice={false} />
  ) : null;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {isCashFirst ? [cash, practice] : [practice, cash]}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pages: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  list: { gap: SIZES.s_6, paddingHorizontal: SHEET_MARGIN, paddingBottom: SIZES.s_12 },
});
