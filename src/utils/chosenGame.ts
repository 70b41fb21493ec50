import { GAME_TYPE_NAME_MAP, GAME_TYPES_IDENTIFIER } from '@gameplay-sdk';
import { NA } from '@/constants/common';
import { lookUp } from '@/foundation/lookUp';
import { getLobbyDataFromState } from '@/store/selectors';

/** The game that the player looks at in the lobby, as reports name it. */
export function chosenGame() {
  const { currentGameType, currentGameVariant, currentMaxDeals } = getLobbyDataFromState();
  return {
    totalDealCount:
      currentGameType === GAME_TYPES_IDENTIFIER.Deals ? `${currentMaxDeals} deal` : NA,
    gameType: lookUp(GAME_TYPE_NAME_MAP, currentGameType) ?? '',
    maxPlayersSelected: currentGameVariant,
  };
}

/** The same for the reports that call its type a variant. */
export function chosenVariant() {
  const { gameType, ...game } = chosenGame();
  return { ...game, gameVariant: gameType };
}
