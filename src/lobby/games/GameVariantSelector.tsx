import { type Game, isDeals } from '@gameplay-sdk';
import { AVAILABLE_GAME_VARIANTS } from '@/constants/lobby';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { PlayersSwitch } from '@/foundation/ui/games/PlayersSwitch';
import { useResourceController } from '@/locale';
import { useAppDispatch } from '@/store';
import { Text } from '@/ui/Text';
import { chosenVariant } from '@/utils/chosenGame';
import { setCurrentGameVariant } from '../lobbyActions';

const textKeys = {
  players: 'Global.Players',
  oneDeck: 'Global.Text.DeckSize1',
  twoDecks: 'Global.Text.DeckSize2',
} as const;

interface GameVariantSelectorProps {
  game: Game;
  players: string;
}

/** How many players a table seats. */
export function GameVariantSelector({
  game: { type, playerCounts },
  players,
}: GameVariantSelectorProps) {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  const hasOneDeck = isDeals(type) && players === AVAILABLE_GAME_VARIANTS[0];

  const toggle = () => {
    const other = playerCounts.find((count) => count !== players);
    if (other) void dispatch(setCurrentGameVariant(other));
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.MaxPlayerToggleDone, chosenVariant());
  };

  return (
    <PlayersSwitch
      Text={Text}
      counts={playerCounts}
      chosen={players}
      words={{ players: texts.players, decks: hasOneDeck ? texts.oneDeck : texts.twoDecks }}
      onToggle={toggle}
    />
  );
}
