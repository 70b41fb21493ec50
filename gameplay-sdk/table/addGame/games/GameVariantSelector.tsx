/*
 * Shows the table sizes of one game and switches between them. The chosen size comes in as a prop,
 * and a press looks up another size, records it and passes it to the action that stores the
 * choice.
 */
import { PlayersSwitch } from '@/foundation/ui/games/PlayersSwitch';
import { GAMES_TAB_CHANGE_MODE, sdkAnalyticsEvents } from '../../../foundation/analytics/names';
import { recordEvent } from '../../../foundation/analytics/recordEvent';
import { Text } from '../../../foundation/components/Text';
import { sdkLocale } from '../../../foundation/locale/sdkLocale';
import { THEME } from '../../../foundation/theme';
import { AVAILABLE_GAME_VARIANTS } from '../../../lobby/rapidGames';
import { isDeals } from '../../../lobby/stakes';
import type { Game } from '../../../lobby/useGameChoice';
import { setCurrentGameVariant } from '../gameRoomLobbyActions';

interface GameVariantSelectorProps {
  game: Game;
  players: string;
}

/** How many players a table seats. */
export function GameVariantSelector({ game, players }: GameVariantSelectorProps) {
  // Picks the locale key: a deals game at the first available variant reads DeckSize1, all other
  // combinations read DeckSize2.
  const hasOneDeck = isDeals(game.type) && players === AVAILABLE_GAME_VARIANTS[0];
  const toggle = () => {
    // Takes the first count that isn't the chosen one: with counts '2' and '6' and '2' chosen, it
    // finds '6'. A game with a single size finds none, so the press does nothing.
    const other = game.playerCounts.find((count) => count !== players);
    if (!other) return;
    // The event carries the size switched to, not the one being left.
    recordEvent(sdkAnalyticsEvents.GamesTabChange, {
      mode: GAMES_TAB_CHANGE_MODE.GameTabs,
      gameType: game.type,
      maxPlayers: other,
    });
    setCurrentGameVariant(other);
  };
  return (
    <PlayersSwitch
      Text={Text}
      counts={game.playerCounts}
      chosen={players}
      chosenColor={THEME.lobby.buttons.variant_selector_toggle}
      words={{
        players: sdkLocale.get('Global.Text.Players'),
        decks: sdkLocale.get(`Global.Text.DeckSize${hasOneDeck ? 1 : 2}`),
      }}
      onToggle={toggle}
    />
  );
}
