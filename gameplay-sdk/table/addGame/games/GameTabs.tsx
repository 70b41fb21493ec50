/*
 * Draws the controls above the stakes: the game tabs, and below them the table size, the rapid
 * filter and the sort button. The games, the current one and the player count come in as props,
 * and nothing is kept here. A press goes out through an action, and the result returns as new
 * props. The sort button alone reads the store directly, and it is left out when sorting is
 * switched off in the config.
 */
import { StyleSheet, View } from 'react-native';
import { CLEVERTAP_EVENTS_ACTIONS, sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { GameRoomLobbyIcons } from '../../../foundation/assets';
import { GAMES_SORT_ORDER } from '../../../foundation/constants/display';
import { SIZES } from '../../../foundation/constants/style';
import type { Game } from '../../../lobby/useGameChoice';
import { useSdkSelector } from '../../../store/hooks';
import { hitSlops } from '../../components/hitSlops';
import { IconButton } from '../../components/IconButton';
import { setCurrentGameType } from '../gameRoomLobbyActions';
import { GameTabItems } from '../rows/GameTabItems';
import { SHEET_MARGIN } from '../sheetSize';
import { GameVariantSelector } from './GameVariantSelector';
import { isSortingOn, turnSortOrder } from './useSortOrder';
import { VorozEzaraSelector } from './VorozEzaraSelector';

interface GameTabsProps {
  games: readonly Game[];
  game: Game;
  players: string;
}

/** Everything by which a player chooses what to play, above the stakes. */
export function GameTabs({ games, game, players }: GameTabsProps) {
  const choose = (place: number) => {
    // A place outside the list gives undefined, and the press then changes and records nothing.
    const chosen = games[place];
    if (!chosen) return;
    setCurrentGameType(chosen.type);
    recordEvent(sdkAnalyticsEvents.GameplayAddTable, {
      action: `${CLEVERTAP_EVENTS_ACTIONS.gameVariant} ${chosen.name}`,
    });
  };
  return (
    <>
      <GameTabItems games={games} currentGameType={game.type} handleTabPress={choose} />
      <View style={styles.controls}>
        <GameVariantSelector game={game} players={players} />
        <View style={styles.filters}>
          <VorozEzaraSelector gameType={game.type} players={players} />
          {isSortingOn() && <SortButton />}
        </View>
      </View>
    </>
  );
}

function SortButton() {
  // Read here and not in GameTabs, so the parent needs no subscription to an order it doesn't use.
  const order = useSdkSelector((state) => state.gameRoomLobbyReducer.currentGamesSortOrder);
  const { GamesSortValueAscending, GamesSortValueDescending } = GameRoomLobbyIcons;
  // Every order but descending, the neutral one included, shows the ascending icon. turnSortOrder
  // makes the same split, so a press on the ascending icon leads to descending.
  const isDescending = order === GAMES_SORT_ORDER.DESCENDING;
  return (
    <IconButton
      label="Sort by amount"
      icon={isDescending ? GamesSortValueDescending : GamesSortValueAscending}
      iconStyle={styles.sort}
      hitSlop={hitSlops.gameSortButton}
      onPress={() => turnSortOrder(order)}
    />
  );
}

const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SIZES.s_8,
    paddingHorizontal: SHEET_MARGIN,
    paddingVertical: SIZES.s_4,
  },
  filters: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
  sort: { width: SIZES.s_24, height: SIZES.s_24 },
});
