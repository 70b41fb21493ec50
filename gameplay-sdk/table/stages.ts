import {
  GAME_TABLE_STATES,
  type GameTableStateName,
  TOURNAMENT_COMPLETION_STATUS,
  VARIANT_TYPE,
} from '../engine/protocol/enums';
import type { TableStateData } from '../engine/records/tableState';
import { ConfigController } from '../foundation/config/ConfigController';
import { REMATCH_APPLICABLE_VARIANT_TYPES, TABLE_TYPE } from '../foundation/constants/gameTypes';
import { UserInfo } from '../foundation/UserInfo';
import { getPlayerStatus, holdsCards, isOutOfDeal } from './players/playerStatus';

interface Table {
  currentState: GameTableStateName;
}

/** Whether the game has come as far as this state. */
export const hasReached = ({ currentState }: Table, state: GameTableStateName): boolean =>
  GAME_TABLE_STATES[currentState] >= GAME_TABLE_STATES[state];

/** Whether a player whose balance at the table has run low can fill it up there. */
export const mayRebuy = ({ isPracticeGame }: Pick<TableStateData['common'], 'isPracticeGame'>) =>
  (ConfigController.isCashApp() || isPracticeGame) &&
  !!ConfigController.getGamePlayConfig().gamePlayFeaturesEnablementConfig.rebuy?.isEnabled;

/** Whether the players may meet again once the game is over. */
export const mayHaveRematch = ({
  variantType,
  maxPlayers,
}: Pick<TableStateData['common'], 'variantType' | 'maxPlayers'>): boolean =>
  maxPlayers === 2 && REMATCH_APPLICABLE_VARIANT_TYPES.some((type) => type === variantType);

/** Whether enough friends sit at a private table: its host begins. */
export const waitsForHost = ({ common, currentState }: TableStateData): boolean =>
  common.tableType === TABLE_TYPE.PRIVATE &&
  currentState === 'ready' &&
  common.playerList.length > common.minPlayers;

/** From the first turn to the last declaration. */
export const isInPlay = (table: Table): boolean =>
  hasReached(table, 'running') && !hasReached(table, 'settlement');

export const isTournamentComplete = (status: string): boolean =>
  status === TOURNAMENT_COMPLETION_STATUS.completed;

/** A Points game is over after each deal, every other game after its last. */
export const isGameOver = (state: GameTableStateName, variantType: number): boolean =>
  state === 'complete' || (state === 'settlement' && variantType === VARIANT_TYPE.Points);

export const isMyTurn = ({ running }: Pick<TableStateData, 'running'>): boolean =>
  running.currentPlayer === UserInfo.getInstance().userId;

/** Whether the game waits for the player: nothing may cover the table then. */
export function isPlayerAwaited(table: TableStateData): boolean {
  const status = getPlayerStatus(UserInfo.getInstance().userId, table);
  const isPlaying = isInPlay(table) && holdsCards(status) && !isOutOfDeal(status);
  return isPlaying && (isMyTurn(table) || table.currentState === 'declare');
}
