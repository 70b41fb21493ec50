import { GAME_TABLE_STATES, USER_STATUS, VARIANT_TYPE } from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { PLAYER_STATUS_IN_ROUND_COMPLETION_RESPONSE as ROUND_STATUS } from '../../foundation/constants/gameTypes';
import { UserInfo } from '../../foundation/userInfo';
import { getPlayerStatus } from '../players/playerStatus';
import { hasReached, isGameOver, isTournamentComplete } from '../stages';
import type { EventDetails, GameEvent } from './gameplayAnalytics';

type UserGameState =
  'Waiting' | 'Joined' | `Drop${string}` | 'ValidDeclare' | 'InvalidDeclare' | 'Lost' | 'Won';

/** What the product analytics know of the player at each event of a table. */
export function getUserPropertiesInGameForMixpanelEvents(
  table: TableStateData,
  eventName: GameEvent,
  { isDeclareValid }: EventDetails,
) {
  const { userId } = UserInfo.getInstance();
  const hasResult = eventName === 'GameTableSettled' || isDecided(table);
  const score = table.settlement.orderedScoreList.find((row) => row.userId === userId);
  const userGameState = (): UserGameState => {
    if (eventName === 'DeclareButtonClickConfirmed') {
      return isDeclareValid ? 'ValidDeclare' : 'InvalidDeclare';
    }
    if (eventName === 'ResumeGameClicked') return 'Joined';
    return (hasResult && resultOf(table, score?.amount ?? 0)) || stateInPlay(table, eventName);
  };
  return {
    userGameState: userGameState(),
    playerStatus: getPlayerStatus(userId, table),
    playerScore: hasResult ? (score?.score ?? 0) : 0,
  };
}

function stateInPlay(table: TableStateData, eventName: GameEvent): UserGameState {
  const { common, currentState } = table;
  if (!hasReached(table, 'toss')) return 'Waiting';
  if (GAME_TABLE_STATES[currentState] !== GAME_TABLE_STATES.running) return 'Joined';
  const status = getPlayerStatus(UserInfo.getInstance().userId, table);
  const isDropping =
    status === USER_STATUS.Dropped ||
    common.autoDropEnabled ||
    eventName === 'DropButtonResponseDropnMoveClicked';
  if (isDropping) return `Drop${common.playerMetaData.expectedDropPoints}`;
  return status === USER_STATUS.Invalid ? 'InvalidDeclare' : 'Joined';
}

function isDecided({ common, currentState, settlement }: TableStateData): boolean {
  if (common.variantType === VARIANT_TYPE.Tournament) {
    return isTournamentComplete(settlement.roundCompletionInfo.tournamentCompleteStatus);
  }
  return isGameOver(currentState, common.variantType);
}

const wonIf = (hasWon: boolean): UserGameState => (hasWon ? 'Won' : 'Lost');

function resultOf(table: TableStateData, amount: number): UserGameState | undefined {
  const { common, settlement, complete } = table;
  switch (common.variantType) {
    case VARIANT_TYPE.Points:
      return wonIf(amount > 0);
    case VARIANT_TYPE.Deals:
      return wonIf(settlement.orderedScoreList.every((row) => row.amount <= amount));
    case VARIANT_TYPE.Pool101:
    case VARIANT_TYPE.Pool201:
    case VARIANT_TYPE.Pool61:
      return wonIf(complete.amount > 0);
    case VARIANT_TYPE.Tournament:
      return tournamentResult(settlement.roundCompletionInfo);
    default:
      return 'Joined';
  }
}

/** Only the final round has winners. */
function tournamentResult({
  isFinalRound,
  playerTournamentStatus,
}: TableStateData['settlement']['roundCompletionInfo']): UserGameState | undefined {
  switch (playerTournamentStatus) {
    case ROUND_STATUS.cash:
    case ROUND_STATUS.promo:
    case ROUND_STATUS.promoCash:
      return wonIf(isFinalRound);
    case ROUND_STATUS.eliminated:
      return 'Lost';
    default:
      return undefined;
  }
}
