import { StyleSheet, View } from 'react-native';
import { useResourceController } from '@/locale';
import { ButtonPrimary } from '@/ui/Button';
import { FullScreenGradient } from '@/ui/FullScreenGradient';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { useNextFrame } from '@/utils/useNextFrame';
import { LobbyBanners } from '../banners/LobbyBanners';
import { UnderBanners } from '../scrolling/UnderBanners';
import { GameOffers } from './GameOffers';
import { GamesSkeleton } from './GamesSkeleton';
import { GameTypeTabs } from './GameTypeTabs';
import { PlayerCounts } from './PlayerCounts';
import { useFreeGamesList } from './useFreeGames';
import { reloadGames, useGameChoice } from './useGameChoice';

const textKeys = {
  failed: 'LobbyScreen.Text.LoadingGamesFailureMessage',
  reload: 'LobbyScreen.Text.ReloadGames',
} as const;

/** The games on offer: the kind of rummy, the size of the table and the stake, and a way to a seat. */
export function CashGames() {
  const texts = useResourceController(textKeys);
  const { games, game, players, playerCounts, hasFailed, chooseGame, choosePlayers } =
    useGameChoice();
  // The choice shows at once; the tables that it brings follow.
  const offered = useNextFrame(game) ?? game;
  const seats = useNextFrame(players) ?? players;
  useFreeGamesList();

  if (hasFailed) {
    return (
      <FullScreenGradient containerStyle={styles.failure}>
        <Text style={styles.failureText}>{texts.failed}</Text>
        <ButtonPrimary title={texts.reload} size="xxlg" onPress={reloadGames} />
      </FullScreenGradient>
    );
  }
  if (!game || !offered || !players || !seats) return <GamesSkeleton />;
  return (
    <FullScreenGradient>
      <UnderBanners banners={<LobbyBanners source={0} showAllPromotions />}>
        <GameTypeTabs
          types={games.map(({ type }) => type)}
          current={game.type}
          onChoose={chooseGame}
        />
        <View style={styles.counts}>
          <PlayerCounts counts={playerCounts} current={players} onChoose={choosePlayers} />
        </View>
        <GameOffers game={offered} players={seats} />
      </UnderBanners>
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
});
