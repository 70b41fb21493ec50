import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Pager } from '@/foundation/ui/Pager';
import { GamesController } from '../../../engine/GamesController';
import { CLEVERTAP_EVENTS_ACTIONS, sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { USER_CONFIG_PROPERTIES } from '../../../foundation/config/initParams';
import { SIZES } from '../../../foundation/constants/style';
import {
  type PrivateGame,
  reloadPrivateGames,
  usePrivateGames,
} from '../../../lobby/usePrivateGames';
import { useSdkSelector } from '../../../store/hooks';
import { ListFailure } from '../../components/ListFailure';
import { Spinner } from '../../components/Spinner';
import { setCurrentGameType } from '../gameRoomLobbyActions';
import { GameTabItems } from '../rows/GameTabItems';
import { SHEET_MARGIN, SHEET_WIDTH } from '../sheetSize';
import { PrivateTableItems } from './PrivateTableItems';

/** The private games of each kind of rummy, a page for each. */
export function CreatePrivateTable() {
  const gameType = useSdkSelector((state) => state.gameRoomLobbyReducer.currentGameType);
  const { state, games, place } = usePrivateGames(gameType);
  const isPracticeFirst = useIsBeginner();
  if (state === 'failed') return <ListFailure onReload={reloadPrivateGames} />;
  if (state === 'loading' || isPracticeFirst === undefined) return <Spinner />;

  const choose = (next: number) => {
    const game = games[next];
    if (!game) return;
    setCurrentGameType(game.type);
    const gap = `\n${' '.repeat(8)}`;
    recordEvent(sdkAnalyticsEvents.PrivateTables, {
      action: `${gap}${CLEVERTAP_EVENTS_ACTIONS.privateGameVariant}${gap}${game.name}${gap}`,
    });
  };
  return (
    <>
      <GameTabItems
        games={games}
        currentGameType={games[place]?.type ?? null}
        handleTabPress={choose}
      />
      <Pager page={place} onPageChange={choose} width={SHEET_WIDTH} style={styles.pages}>
        {games.map((game) => (
          <PrivateTablesList key={game.listId} game={game} isPracticeFirst={isPracticeFirst} />
        ))}
      </Pager>
    </>
  );
}

/** Whether the player has hardly played for money yet; nothing until that is known. */
function useIsBeginner(): boolean | undefined {
  const [played, setPlayed] = useState<number>();
  useEffect(() => void GamesController.getNumberOfCashGamesPlayed().then(setPlayed), []);
  const { PracticeCashSwitchThreshold } = USER_CONFIG_PROPERTIES;
  return played === undefined
    ? undefined
    : played < ConfigController.getUserConfig(PracticeCashSwitchThreshold);
}

interface PrivateTablesListProps {
  game: PrivateGame;
  isPracticeFirst: boolean;
}

function PrivateTablesList({ game, isPracticeFirst }: PrivateTablesListProps) {
  const { type, cash, practice } = game;
  if (!cash.variants.length && !practice?.variants.length) {
    return <ListFailure onReload={reloadPrivateGames} />;
  }
  const forCash = <PrivateTableItems key="cash" game={cash} gameType={type} isPractice={false} />;
  const forChips = practice ? (
    <PrivateTableItems key="practice" game={practice} gameType={type} isPractice />
  ) : null;
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {isPracticeFirst ? [forChips, forCash] : [forCash, forChips]}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  pages: { flexGrow: 1, flexShrink: 1, flexBasis: 0 },
  list: {
    gap: SIZES.s_6,
    paddingHorizontal: SHEET_MARGIN,
    paddingTop: SIZES.s_4,
    paddingBottom: SIZES.s_12,
  },
});
