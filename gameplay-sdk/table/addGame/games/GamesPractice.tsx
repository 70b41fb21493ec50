/*
 * Shows the games that cost nothing in one scrolling list: first the cash stakes the player may
 * enter free, then the practice tables. Both sections run over the same games at the same player
 * count, chosen with the switch on top. The free stakes are found by matching the player's free
 * variants against the stakes of each cash game. Whether they exist also decides if the practice
 * section needs the config's consent.
 */
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { GamePlayImages } from '../../../foundation/assets';
import { Text } from '../../../foundation/components/Text';
import { ConfigController } from '../../../foundation/config/ConfigController';
import { SIZES } from '../../../foundation/constants/style';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { type Stake, stakesOf } from '../../../lobby/stakes';
import { usePracticeChoice } from '../../../lobby/useGameChoice';
import { reloadGames, useGameLists } from '../../../lobby/useGameLists';
import { useSdkSelector } from '../../../store/hooks';
import { ListFailure } from '../../components/ListFailure';
import { Spinner } from '../../components/Spinner';
import { SHEET_MARGIN } from '../sheetSize';
import { GameItems } from './GameItems';
import { GameVariantSelector } from './GameVariantSelector';
import { useSheetSelection } from './useSheetSelection';

/** All games that cost nothing, one kind of rummy below the other. */
export function GamesPractice() {
  const lists = useGameLists('practice');
  // Unlike the cash page, one player count holds for all games listed here, so the switch changes
  // every list at once.
  const { games, game, players } = usePracticeChoice(useSheetSelection());
  const gifts = useSdkSelector((state) => state.freeVariantReducer.freeVariantsData.raraZaraGame);
  if (lists === 'failed') return <ListFailure onReload={reloadGames} />;
  // The hooks have all run by now, so returning early is allowed. An empty choice waits like a
  // load in progress.
  if (lists === 'loading' || !game || !players) return <Spinner />;

  // A stake counts as a gift when one of the free variants has its variantId; value and fee play
  // no part.
  const isGift = ({ variantId }: Stake) => gifts.some((gift) => gift.variantId === variantId);
  // Only stakes at the chosen player count are searched. A gift for a table of 6 therefore brings
  // up no free section while 2 is chosen, and switching the size can make the section come or go.
  const hasFreeGames = games.some(({ cash }) => cash && stakesOf(cash, players).some(isGift));
  // Without free games practice is shown whatever the config says; with them it needs the flag.
  // One of the two sections is thus always drawn, and the screen never consists of the switch
  // alone.
  const hasPractice = !hasFreeGames || ConfigController.getIsPracticeGamesWithDuverareduEnabled();
  // The free section passes the whole cash game to GameItems with isFreeOnly, and with isPractice
  // off because these are still cash tables. Games lacking the needed list are skipped in either
  // section.
  return (
    <>
      <View style={styles.controls}>
        <GameVariantSelector game={game} players={players} />
      </View>
      <ScrollView contentContainerStyle={styles.list}>
        {hasFreeGames && (
          <>
            <Heading picture="DezuvOved" title="PlayAndWin" details="WinDuveraredu" />
            {games.map(({ type, cash }) =>
              cash ? (
                <GameItems
                  key={type}
                  currentGame={cash}
                  gameType={type}
                  players={players}
                  isPractice={false}
                  isFreeOnly
                />
              ) : null,
            )}
          </>
        )}
        {hasPractice && (
          <>
            <Heading picture="Chips" title="PracticeAndLearn" details="LearnRummy" />
            {games.map(({ type, practice }) =>
              practice ? (
                <GameItems
                  key={type}
                  currentGame={practice}
                  gameType={type}
                  players={players}
                  isPractice
                />
              ) : null,
            )}
          </>
        )}
      </ScrollView>
    </>
  );
}

interface HeadingProps {
  /**
   * Serves as the key into GamePlayImages, so a new picture needs an entry there as well as a name
   * here.
   */
  picture: 'DezuvOved' | 'Chips';
  /**
   * The end of a locale key, not words to show: 'PlayAndWin' is looked up as
   * 'GameRoomLobbyScreen.Text.PlayAndWin'. The same goes for details.
   */
  title: string;
  details: string;
}

/**
 * The title has the header role, so that screen readers can tell the two sections apart.
 */
const Heading = ({ picture, title, details }: HeadingProps) => (
  <View style={styles.heading}>
    <Image source={GamePlayImages[picture]} resizeMode="contain" style={styles.picture} />
    <View>
      <Text weight="bold" accessibilityRole="header" style={styles.title}>
        {sdkLocale.get(`GameRoomLobbyScreen.Text.${title}`)}
      </Text>
      <Text style={styles.details}>{sdkLocale.get(`GameRoomLobbyScreen.Text.${details}`)}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  controls: { paddingHorizontal: SHEET_MARGIN, paddingBottom: SIZES.s_6 },
  list: { gap: SIZES.s_6, paddingHorizontal: SHEET_MARGIN, paddingBottom: SIZES.s_12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_8 },
  picture: { width: SIZES.s_28, height: SIZES.s_28 },
  title: { color: '#ffffff', fontSize: SIZES.s_14 },
  details: { color: '#ffffffCC', fontSize: SIZES.s_11 },
});
