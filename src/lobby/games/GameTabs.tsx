import { GAME_TYPES_IDENTIFIER, type Game } from '@gameplay-sdk';
import { StyleSheet, View } from 'react-native';
import { tellCleverTap, tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS, ANALYTIC_EVENTS_ACTIONS } from '@/core/analytics/events';
import { incrementASPool61GameTabClickCount } from '@/sdk-host/pool61TabClicks';
import { useAppDispatch } from '@/store';
import { SIZES } from '@/ui/theme';
import { chosenGame } from '@/utils/chosenGame';
import { setCurrentGameType } from '../lobbyActions';
import { GamesHelpButton } from './GamesHelpButton';
import { GameTabItems } from './GameTabItems';
import { GameVariantSelector } from './GameVariantSelector';
import { Pool61PromotionModal } from './promotions/Pool61PromotionModal';
import { SortToggle } from './SortToggle';
import { VorozEzaraSelector } from './VorozEzaraSelector';

interface GameTabsProps {
  games: readonly Game[];
  game: Game;
  playersOf: (game: Game) => string;
}

/** Everything by which a player chooses what to play, above the stakes. */
export function GameTabs({ games, game, playersOf }: GameTabsProps) {
  const dispatch = useAppDispatch();
  const players = playersOf(game);
  const choose = (place: number) => {
    const chosen = games[place];
    if (!chosen) return;
    void dispatch(setCurrentGameType(chosen.type));
    reportChoice(chosen, playersOf(chosen));
    if (chosen.type === GAME_TYPES_IDENTIFIER.Pool61) void incrementASPool61GameTabClickCount();
  };
  return (
    <>
      <GameTabItems games={games} currentGameType={game.type} handleTabPress={choose} />
      <View style={styles.controls}>
        <GameVariantSelector game={game} players={players} />
        <View style={styles.filters}>
          <VorozEzaraSelector gameType={game.type} players={players} />
          <SortToggle />
          <GamesHelpButton gameType={game.type} onOpen={reportHelp} />
        </View>
      </View>
      <Pool61PromotionModal isAtPool61={game.type === GAME_TYPES_IDENTIFIER.Pool61} />
    </>
  );
}

const reportHelp = () => tellMixPanel(ANALYTIC_EVENTS.MixPanel.HelpIconClicked, chosenGame());

function reportChoice({ name }: Game, maxPlayersSelected: string): void {
  tellCleverTap(ANALYTIC_EVENTS.CleverTap.lobby, {
    action: `${ANALYTIC_EVENTS_ACTIONS.CleverTap.gameVariant} ${name}`,
  });
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.GameTypeSelected, {
    ...chosenGame(),
    gameType: name,
    maxPlayersSelected,
  });
}

const styles = StyleSheet.create({
  controls: {
    // The bubble of a switch reaches over the stakes.
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: SIZES.s_8,
    paddingHorizontal: SIZES.s_16,
    paddingBottom: SIZES.s_8,
  },
  filters: { flexDirection: 'row', alignItems: 'center', gap: SIZES.s_12 },
});
