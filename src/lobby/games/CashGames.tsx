import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AppFlavor } from '@/constants/common';
import { getFreeVariants } from '@/core/actions/userActions';
import { useResourceController } from '@/locale';
import { buildConfig } from '@/platform/build';
import { useAppDispatch, useAppSelector } from '@/store';
import { ButtonPrimary } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { GamesSkeleton } from './GamesSkeleton';
import { GameTypeTabs } from './GameTypeTabs';
import { PlayerCounts } from './PlayerCounts';
import { RunningTables } from './RunningTables';
import { StakeList } from './StakeList';
import { reloadGames, useGameChoice } from './useGameChoice';
import { useJoinGame } from './useJoinGame';

const textKeys = {
  failed: 'LobbyScreen.Text.LoadingGamesFailureMessage',
  reload: 'LobbyScreen.Text.ReloadGames',
  practice: 'LobbyScreen.Text.PracticeAndLearn',
  practiceDetails: 'LobbyScreen.Text.LearnRummy',
  cash: 'LobbyScreen.Text.PlayAndWin',
} as const;

const isCashApp = buildConfig.FLAVOR === AppFlavor.cash;

/** The games on offer: the kind of rummy, the size of the table and the stake, and a way to a seat. */
export function CashGames() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const { games, game, players, playerCounts, hasFailed, chooseGame, choosePlayers } =
    useGameChoice();
  const hasDeposited = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips.addCashCount > 0,
  );
  const join = useJoinGame();
  useEffect(() => void dispatch(getFreeVariants()), [dispatch]);

  if (hasFailed) {
    return (
      <FullScreenGradient containerStyle={styles.failure}>
        <Text style={styles.failureText}>{texts.failed}</Text>
        <ButtonPrimary title={texts.reload} size="xxlg" onPress={reloadGames} />
      </FullScreenGradient>
    );
  }
  if (!game || !players) return <GamesSkeleton />;

  const common = { gameType: game.type, players, onJoin: join };
  const practice = game.practice ? (
    <StakeList
      {...common}
      key="practice"
      title={texts.practice}
      subtitle={texts.practiceDetails}
      entry={game.practice}
      isPractice
    />
  ) : null;
  const cash =
    isCashApp && game.cash ? (
      <StakeList
        {...common}
        key="cash"
        title={texts.cash}
        subtitle={game.cash.displayName}
        entry={game.cash}
        isPractice={false}
      />
    ) : null;
  return (
    <FullScreenGradient>
      <GameTypeTabs
        types={games.map(({ type }) => type)}
        current={game.type}
        onChoose={chooseGame}
      />
      <View style={styles.counts}>
        <PlayerCounts counts={playerCounts} current={players} onChoose={choosePlayers} />
      </View>
      <ScrollView contentContainerStyle={styles.list}>
        {/* Who has never added cash begins with the free tables. */}
        {hasDeposited ? [cash, practice] : [practice, cash]}
      </ScrollView>
      <RunningTables />
    </FullScreenGradient>
  );
}

const styles = StyleSheet.create({
  failure: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: SIZES.s_16,
    padding: SIZES.s_32,
  },
  failureText: { color: COLORS.white, fontSize: SIZES.s_16, textAlign: 'center' },
  counts: { paddingHorizontal: SIZES.s_16, paddingBottom: SIZES.s_12 },
  list: { paddingHorizontal: SIZES.s_16, paddingBottom: SIZES.s_110 },
});
