import { memo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { AppFlavor } from '@/constants/appIdentity';
import { useResourceController } from '@/locale';
import { buildConfig } from '@/platform/build';
import { useAppSelector } from '@/store';
import { SIZES } from '@/ui/theme';
import { useJoinGame } from '../joining/useJoinGame';
import { StakeList } from './StakeList';
import type { Game } from './useGameChoice';

const textKeys = {
  practice: 'LobbyScreen.Text.PracticeAndLearn',
  practiceDetails: 'LobbyScreen.Text.LearnRummy',
  cash: 'LobbyScreen.Text.PlayAndWin',
} as const;

const isCashApp = buildConfig.FLAVOR === AppFlavor.cash;

interface GameOffersProps {
  game: Game;
  players: string;
}

/** The tables of one kind of rummy, for money and for chips. */
export const GameOffers = memo(function GameOffers({ game, players }: GameOffersProps) {
  const texts = useResourceController(textKeys);
  const hasDeposited = useAppSelector(
    (state) => state.userSummaryReducer.userSummary.realChips.addCashCount > 0,
  );
  const common = { gameType: game.type, players, onJoin: useJoinGame() };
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
    <ScrollView contentContainerStyle={styles.list}>
      {/* Who has never added cash begins with the free tables. */}
      {hasDeposited ? [cash, practice] : [practice, cash]}
    </ScrollView>
  );
});

const styles = StyleSheet.create({
  list: { paddingHorizontal: SIZES.s_16, paddingBottom: SIZES.s_48 },
});
