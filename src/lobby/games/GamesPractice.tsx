import { reloadGames, useGameLists, usePracticeChoice } from '@gameplay-sdk';
import { Image, StyleSheet, View } from 'react-native';
import { readRemoteBoolean } from '@/core/remoteConfig';
import { firebaseService } from '@/core/services/firebaseService';
import { useResourceController } from '@/locale';
import { appImages } from '@/ui/images/appImages';
import { Text } from '@/ui/Text';
import { COLORS, SIZES } from '@/ui/theme';
import { GameList } from '../scrolling/GameList';
import { GamesFailure } from './GamesFailure';
import { GamesHelpButton } from './GamesHelpButton';
import { GamesSkeleton } from './GamesSkeleton';
import { GameVariantSelector } from './GameVariantSelector';
import { StakeList } from './StakeList';
import { useFreeCashGames } from './useFreeCashGames';
import { useFreeGamesList } from './useFreeGamesList';
import { useLobbySelection } from './useLobbySelection';

/** All games that cost nothing, one kind of rummy below the other. */
export function GamesPractice() {
  const lists = useGameLists('practice', firebaseService.crashlyticsLog);
  const { games, game, players } = usePracticeChoice(useLobbySelection());
  const hasFreeGames = useFreeCashGames(games, players);
  useFreeGamesList();

  if (lists === 'failed') return <GamesFailure onReload={reloadGames} />;
  if (lists === 'loading' || !game || !players) return <GamesSkeleton />;

  const hasPractice =
    !hasFreeGames || readRemoteBoolean('is_practice_games_with_duveraredu_visible');
  return (
    <>
      <View style={styles.controls}>
        <GameVariantSelector game={game} players={players} />
        <GamesHelpButton gameType={game.type} />
      </View>
      <GameList>
        {hasFreeGames ? <Heading kind="free" /> : null}
        {hasFreeGames
          ? games.map(({ type, cash }) =>
              cash ? (
                <StakeList
                  key={`free-${type}`}
                  entry={cash}
                  gameType={type}
                  players={players}
                  isPractice={false}
                  isFreeOnly
                />
              ) : null,
            )
          : null}
        {hasPractice ? <Heading kind="practice" /> : null}
        {hasPractice
          ? games.map(({ type, practice }) =>
              practice ? (
                <StakeList
                  key={`practice-${type}`}
                  entry={practice}
                  gameType={type}
                  players={players}
                  isPractice
                />
              ) : null,
            )
          : null}
      </GameList>
    </>
  );
}

const headings = {
  free: {
    image: appImages.dezuvOved,
    texts: { title: 'LobbyScreen.Text.PlayAndWin', details: 'LobbyScreen.Text.WinDuveraredu' },
  },
  practice: {
    image: appImages.chips,
    texts: { title: 'LobbyScreen.Text.PracticeAndLearn', details: 'LobbyScreen.Text.LearnRummy' },
  },
} as const;

function Heading({ kind }: { kind: keyof typeof headings }) {
  const { image, texts: textKeys } = headings[kind];
  const texts = useResourceController(textKeys);
  return (
    <View style={styles.heading}>
      <Image source={image} resizeMode="contain" style={styles.picture} />
      <View style={styles.words}>
        <Text weight="bold" accessibilityRole="header" style={styles.title}>
          {texts.title}
        </Text>
        <Text style={styles.details}>{texts.details}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: SIZES.s_16,
    paddingVertical: SIZES.s_8,
  },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  picture: { width: SIZES.s_28, height: SIZES.s_28 },
  words: { flex: 1 },
  title: { color: COLORS.white, fontSize: SIZES.s_16 },
  details: { color: COLORS.whiteAccentWithOpacity60, fontSize: SIZES.s_12 },
});
