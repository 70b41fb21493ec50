/*
 * Checks a request of unknown shape and gives it back typed. A table lists for each request name
 * the fields it needs, with a small reader for each that returns the value or undefined.
 * `readRequest` goes through that list, so a field outside it is never passed on, and a listed one
 * that is missing or does not fit refuses the whole request.
 */
import type {
  GameSettings,
  RequestFields,
  RequestName,
} from '../../../gameplay-sdk/engine/connection/messages';
import { isRecord } from '../../records';
import { NotAllowed } from '../table/step';

/**
 * Undefined alone means refused: false, 0 and an empty text are proper results.
 */
type Reader<Value> = (value: unknown) => Value | undefined;

/**
 * Digits in a string are refused, as are fractions and NaN; negative whole numbers pass.
 */
const number: Reader<number> = (value) => (Number.isSafeInteger(value) ? Number(value) : undefined);
const flag: Reader<boolean> = (value) => (typeof value === 'boolean' ? value : undefined);
const text: Reader<string> = (value) =>
  typeof value === 'string' && value.length <= 100 ? value : undefined;

/**
 * Compares strictly, so the number 1 does not pass where the text '1' is listed.
 */
const oneOf =
  <const Choice>(...choices: Choice[]): Reader<Choice> =>
  (value) =>
    choices.find((choice) => choice === value);

/** A hand never has more than fourteen cards, however many groups they are parted into. */
const groups: Reader<string[][]> = (value) => {
  // Looks at shape and size only. Whether such cards exist or lie in the player's hand is not
  // settled here.
  if (!Array.isArray(value) || value.length > 14) return undefined;
  const isHand = value.every(
    (group) =>
      Array.isArray(group) &&
      group.length <= 14 &&
      group.every((card) => typeof card === 'string' && card.length <= 3),
  );
  return isHand ? (value as string[][]) : undefined;
};

const table = { tableId: number };
const privateTable = { ...table, groupId: number, tableToken: text };
const missCount = oneOf('1', '3');

/**
 * The type asks for every request name and every field of it, so a request added to the messages
 * does not compile until its readers stand here.
 */
const readers: {
  [Name in RequestName]: {
    [Field in keyof RequestFields<Name>]: Reader<RequestFields<Name>[Field]>;
  };
} = {
  joinTable: { variantId: number },
  viewTable: privateTable,
  takeSeat: privateTable,
  getMyDetails: table,
  getMySettings: {},
  updateMySettings: {
    autoPlayPoints: flag,
    autoPlayPool: flag,
    autoPlayDeal: flag,
    pointsMissMoveCount: missCount,
    poolMissMoveCount: missCount,
    dealMissMoveCount: missCount,
    gameConfig: flag,
  } satisfies { [Field in keyof Omit<GameSettings, 'chatConfig'>]: Reader<GameSettings[Field]> },
  pickCard: { ...table, myCards: groups, source: oneOf(0, 1) },
  discardCard: { ...table, myCards: groups, discardedCard: text },
  show: { ...table, card: text, cards: groups },
  declare: { ...table, cards: groups },
  groupMyCards: { ...table, cards: groups },
  drop: table,
  dropAndMove: { ...table, isTableSwitch: flag },
  enableAutoDrop: { ...table, accept: flag, stayOnCurrentGame: flag },
  leaveTable: table,
  initiateGame: table,
  markAsLastGame: { ...table, flag },
  rematch: { ...table, accept: flag },
  rejoin: table,
  rebuy: table,
  split: { ...table, accept: flag, viewOnly: flag },
  getDiscardedCards: table,
  getGameDetails: table,
  getTableHistory: table,
  getScoreBoard: table,
  getResultWindow: table,
  getBestFormation: table,
  getBestDeclaration: table,
  getBestHistoricalDeclaration: table,
  getInvalidCardsToMelds: { ...table, cards: groups, joker: text },
  getRoundStartWaitTime: table,
  getFeatures: table,
  invokeChat: { ...table, chatIcon: text },
};

export interface ReadRequest<Name extends RequestName = RequestName> {
  id: string;
  name: Name;
  fields: RequestFields<Name>;
}

/** Understands a request, or refuses it: what comes in may be anything. */
export function readRequest(request: unknown): ReadRequest {
  const { id, name, fields } = isRecord(request) ? request : {};
  const requestId = text(id);
  // `Object.hasOwn` keeps inherited names such as "toString" from passing as requests. An empty id
  // is refused too, since answers are kept by id.
  if (!requestId || typeof name !== 'string' || !Object.hasOwn(readers, name)) {
    throw new NotAllowed('badRequest', 'This request is not known');
  }
  const read: Record<string, unknown> = {};
  // Goes by the listed fields, not by those sent: a request that needs none, like `getMySettings`,
  // passes even without `fields`.
  for (const [field, reader] of Object.entries<Reader<unknown>>(readers[name as RequestName])) {
    const value =
      isRecord(fields) && Object.hasOwn(fields, field) ? reader(fields[field]) : undefined;
    if (value === undefined) throw new NotAllowed('badRequest', `"${field}" is missing or wrong`);
    read[field] = value;
  }
  return { id: requestId, name: name as RequestName, fields: read as RequestFields<RequestName> };
}
