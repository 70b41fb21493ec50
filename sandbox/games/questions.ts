/*
 * Answers requests that only read a table, through a lookup by request name. The caller tests the
 * name with `isQuestion`, finds the player's seat, and then calls `answerQuestion`, which runs the
 * matching function and returns its reply. The names are derived from the `questions` object
 * itself, so an entry added there is no longer treated as a door request.
 */
import {
  cardsToMelds,
  type RequestFields,
  type RequestName,
  type RequestReply,
  VARIANT_NAME_FOR_TYPE,
} from '../../gameplay-sdk/engine/connection/messages';
import { bestGrouping, lastDeal, scoreBoard } from './table/history';
import { roundOf, settlementRecord } from './table/records';
import { standings } from './table/round';
import { rulesOf } from './table/rules';
import { NotAllowed } from './table/step';
import type { Player, Table } from './table/table';

type Answer<Name extends RequestName> = (
  table: Table,
  player: Player,
  fields: RequestFields<Name>,
) => RequestReply<Name>;

/** What a player can ask about a table without changing it. */
const questions = {
  // The card on top comes first.
  getDiscardedCards: ({ id, open }) => ({
    type: 'get_discards_response',
    tableId: id,
    discardedCards: [...open].reverse(),
  }),
  getGameDetails: ({ id, variant }) => {
    const { variantType } = rulesOf(variant);
    return {
      type: variant.tournament ? 'game_info_tournament_response' : 'game_info_response',
      tableId: id,
      totalDeals: variant.deals,
      variantType,
      variantName: VARIANT_NAME_FOR_TYPE[variantType],
      ...roundOf(variant),
    };
  },
  getTableHistory: lastDeal,
  // The standings of a tournament do not depend on who asks; the score board does.
  getScoreBoard: (table, player) =>
    table.variant.tournament ? standings(table) : scoreBoard(table, player),
  getResultWindow: (table, player) => settlementRecord(table, 'game_settlement_response', player),
  getBestFormation: (table, player) =>
    bestGrouping(table, player, 'better_formation_response', player.hand, table.joker),
  getBestDeclaration: (table, player) =>
    bestGrouping(table, player, 'best_declaration_response', player.hand, table.joker),
  // Passes neither hand nor joker, unlike the two above, so `bestGrouping` has to find the cards
  // itself.
  getBestHistoricalDeclaration: (table, player) =>
    bestGrouping(table, player, 'best_historical_declaration_response'),
  // Judges the cards and joker sent with the request, not the player's hand; the table supplies
  // the limit.
  getInvalidCardsToMelds: ({ id, variant }, _player, { cards, joker }) => ({
    type: 'invalid_declare_reason_response',
    tableId: id,
    ...cardsToMelds(cards, joker, rulesOf(variant).limit),
  }),
  getFeatures: ({ id }) => ({ type: 'get_user_features_response', tableId: id }),
  // The seat is checked before this runs, so someone without one hears about that instead.
  invokeChat: () => {
    throw new NotAllowed('badRequest', 'There is no chat at this table');
  },
} satisfies { [Name in RequestName]?: Answer<Name> };

export type QuestionName = keyof typeof questions;

/**
 * `satisfies` keeps the exact keys for `QuestionName`; this typed view ties each name to its own
 * answer type, which the generic lookup needs.
 */
const answerTo: { [Name in QuestionName]: Answer<Name> } = questions;

/**
 * `Object.hasOwn` keeps inherited names such as `toString` from passing as questions.
 */
export const isQuestion = (name: string): name is QuestionName => Object.hasOwn(questions, name);

export const answerQuestion = <Name extends QuestionName>(
  name: Name,
  table: Table,
  player: Player,
  fields: RequestFields<Name>,
): RequestReply<Name> => answerTo[name](table, player, fields);
