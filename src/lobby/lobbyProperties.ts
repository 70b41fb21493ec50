import { GAME_TYPE_NAME_MAP, GAME_TYPES_IDENTIFIER } from '@gameplay-sdk';
import { getLobbyDataFromState } from '@/store/selectors';
import { lookUp } from '@/utils/lookUp';

/** What reports tell of the game that the player has chosen in the lobby. */
export function lobbyProperties() {
  const { currentGameType, currentMaxDeals } = getLobbyDataFromState();
  const isDeals = currentGameType === GAME_TYPES_IDENTIFIER.Deals;
  return {
    totalDealCount: isDeals ? `${currentMaxDeals} deal` : 'NA',
    gameType: lookUp(GAME_TYPE_NAME_MAP, currentGameType) ?? '',
  };
}
