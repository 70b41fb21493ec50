/*
 * Lists the requests that screens can make of a table, each with the server question behind it,
 * and derives the type of every request from that list. A new entry therefore brings its fields
 * and the type of its callback along.
 */
import type { Callback } from './connection/failures';
import type { RequestFields, RequestName, RequestReply } from './connection/messages';

/** What the screens ask of a table, with the question that it becomes for the game server. */
export const TABLE_REQUESTS = {
  requestPickCard: 'pickCard',
  requestDiscardCard: 'discardCard',
  requestShowCards: 'show',
  requestSendDeclare: 'declare',
  requestDropPlayer: 'drop',
  requestDropAndMovePlayer: 'dropAndMove',
  requestAutoDrop: 'enableAutoDrop',
  requestInitiateGame: 'initiateGame',
  requestLeaveTable: 'leaveTable',
  requestMarkAsLastGame: 'markAsLastGame',
  requestRematch: 'rematch',
  requestRejoin: 'rejoin',
  requestRebuy: 'rebuy',
  requestGetDiscardedCards: 'getDiscardedCards',
  requestGetGameDetails: 'getGameDetails',
  requestGetTableHistory: 'getTableHistory',
  requestGetLastDealData: 'getTableHistory',
  requestGetScoreCard: 'getScoreBoard',
  requestGetResultWindow: 'getResultWindow',
  requestBestGroup: 'getBestFormation',
  requestBestDeclaration: 'getBestDeclaration',
  requestGetBestHistoricalDeclaration: 'getBestHistoricalDeclaration',
  requestGetHistoricalCardsToMelds: 'getInvalidCardsToMelds',
  requestTournamentRoundInfo: 'getRoundStartWaitTime',
  requestGetFeatures: 'getFeatures',
  requestInvokeChat: 'invokeChat',
} as const satisfies Record<string, RequestName>;

/**
 * Not interchangeable with the question names: requestGetTableHistory and requestGetLastDealData
 * both become getTableHistory.
 */
export type TableRequestType = keyof typeof TABLE_REQUESTS;

/** A request as the screens put it on the bus. */
export type TableRequest = {
  /**
   * A union with one member per type, so checking requestType reveals the fields of that request.
   * isMissed reads myCards this way after matching requestDiscardCard.
   */
  [Type in TableRequestType]: {
    requestType: Type;
    tableId: number;
    callback?: Callback<RequestReply<(typeof TABLE_REQUESTS)[Type]>>;
  } & FieldsOf<(typeof TABLE_REQUESTS)[Type]>;
}[TableRequestType];

/**
 * tableId is left out because TableRequest declares it itself. Automatic drop has its fields
 * spelled out here instead of taking them from the question.
 */
type FieldsOf<Name extends RequestName> = Name extends 'enableAutoDrop'
  ? { accept: boolean; stayOnCurrentGame?: boolean }
  : Omit<RequestFields<Name>, 'tableId'>;
