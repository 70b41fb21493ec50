/*
 * Works out how the player stands at a table when an analytics event is recorded: a state word, a
 * status and a score. The event is asked first, then the result if there is one, and last the
 * stage of play. The score stays 0 until there is a result, so a running score does not go out.
 */
import { USER_STATUS, VARIANT_TYPE } from '../../engine/protocol/enums';
import type { TableStateData } from '../../engine/records/tableState';
import { UserInfo } from '../../foundation/UserInfo';
import { getPlayerStatus } from '../players/playerStatus';
import { hasWon, myScoreIn } from '../results/outcome';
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
  // 'GameTableSettled' counts as decided whatever state the table holds at that moment.
  const hasResult = eventName === 'GameTableSettled' || isDecided(table);
  const score = myScoreIn(table, userId);
  const userGameState = (): UserGameState => {
    if (eventName === 'DeclareButtonClickConfirmed') {
      return isDeclareValid ? 'ValidDeclare' : 'InvalidDeclare';
    }
    if (eventName === 'ResumeGameClicked') return 'Joined';
    // A missing score is taken as an amount of 0. If the outcome is still unknown, resultOf gives
    // undefined and the state in play is used instead.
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
  if (currentState !== 'running') return 'Joined';
  const status = getPlayerStatus(UserInfo.getInstance().userId, table);
  // A drop counts once it is done, set to happen by itself, or just asked for by this event.
  const isDropping =
    status === USER_STATUS.Dropped ||
    common.autoDropEnabled ||
    eventName === 'DropButtonResponseDropnMoveClicked';
  // With 20 expected points the word is 'Drop20'.
  if (isDropping) return `Drop${common.playerMetaData.expectedDropPoints}`;
  return status === USER_STATUS.Invalid ? 'InvalidDeclare' : 'Joined';
}

/**
 * Tournaments have a completion status of their own; for them the table's state is not looked at.
 */
function isDecided({ common, currentState, settlement }: TableStateData): boolean {
  if (common.variantType === VARIANT_TYPE.Tournament) {
    return isTournamentComplete(settlement.roundCompletionInfo.tournamentCompleteStatus);
  }
  return isGameOver(currentState, common.variantType);
}

function resultOf(table: TableStateData, amount: number): UserGameState | undefined {
  const isWin = hasWon(table, amount);
  if (isWin === undefined) return undefined;
  return isWin ? 'Won' : 'Lost';
}
