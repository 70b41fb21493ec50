import { bestDeclaration } from '@rummy';
import {
  PICK_CARD_SOURCE,
  type RequestFields,
  SPLIT_STATUS,
} from '../../../gameplay-sdk/engine/connection/messages';
import type { MoveName } from '../table/play';
import { rulesOf } from '../table/rules';
import { dropsLeft } from '../table/split';
import { isInPlay, openCard, type Player, playing, type Table } from '../table/table';
import { chooseDiscard, isHopeless, wantsOpenCard } from './brain';

/** What a bot does next, and how long it seems to think about it, in milliseconds. */
export type BotMove = {
  [Name in MoveName]: {
    name: Name;
    fields: Omit<RequestFields<Name>, 'tableId'>;
    after: readonly [number, number];
  };
}[MoveName];

const quickly = [700, 1800] as const;
const thoughtfully = [1200, 3800] as const;
const slowly = [2500, 7000] as const;

/**
 * Looks at the table as a player would: at the own hand and at what lies open. Bots leave when they
 * are among themselves.
 */
export function botMove(table: Table, bot: Player, isAlone: boolean): BotMove | undefined {
  const luck = luckOf(table, bot);
  const isOnTurn = table.turn.player === bot.id;
  if (isAlone && mayLeave(table)) return { name: 'leaveTable', fields: {}, after: quickly };
  switch (table.phase) {
    case 'turn':
      return isOnTurn && bot.status === 'playing' ? takeTurn(table, bot, luck) : undefined;
    case 'finish':
      return table.finish?.player === bot.id ? layDown(table, bot) : undefined;
    case 'declare':
      return bot.status === 'playing' ? layDown(table, bot) : undefined;
    case 'countdown':
      return answerOffer(table, bot, luck);
    case 'over':
      return answerRematch(table, bot, luck);
    default:
      return undefined;
  }
}

/** From 0 to 1, and the same however often a bot thinks about one turn. */
const luckOf = ({ gameId, deals }: Table, { id, turns }: Player): number =>
  ((id * 7919 + gameId * 31 + deals * 101 + turns * 13) % 97) / 97;

const mayLeave = (table: Table): boolean =>
  !isInPlay(table) && table.phase !== 'settled' && table.phase !== 'closed';

function takeTurn(table: Table, { hand, turns }: Player, luck: number): BotMove {
  const cards = hand.flat();
  const { canDrop, times } = rulesOf(table.variant);
  const after = times.extra > 0 ? thoughtfully : quickly;
  if (!table.turn.picked) {
    if (turns === 0 && canDrop && !table.isTieBreaker && isHopeless(cards, table.joker)) {
      return { name: 'drop', fields: {}, after };
    }
    // Nobody notices every card that lies open.
    const takesOpen = luck < 0.7 && wantsOpenCard(cards, openCard(table), table.joker);
    const source = takesOpen ? PICK_CARD_SOURCE.open : PICK_CARD_SOURCE.close;
    return { name: 'pickCard', fields: { myCards: hand, source }, after: quickly };
  }
  const { card, groups, isComplete } = chooseDiscard(cards, table.joker);
  return isComplete
    ? { name: 'show', fields: { card, cards: groups }, after }
    : { name: 'discardCard', fields: { discardedCard: card, myCards: groups }, after };
}

function layDown(table: Table, { hand }: Player): BotMove {
  const { groups } = bestDeclaration(hand.flat(), table.joker);
  return { name: 'declare', fields: { cards: groups }, after: slowly };
}

function answerOffer(table: Table, bot: Player, luck: number): BotMove | undefined {
  if (bot.canRejoin && luck < 0.4) return { name: 'rejoin', fields: {}, after: quickly };
  if (table.split?.[bot.id] === SPLIT_STATUS.waiting) {
    return {
      name: 'split',
      fields: { accept: !isAhead(table, bot), viewOnly: false },
      after: slowly,
    };
  }
  return undefined;
}

/** Whoever can afford two drops more than another would rather play on. */
const isAhead = (table: Table, bot: Player): boolean =>
  playing(table).some((player) => dropsLeft(table, bot) - dropsLeft(table, player) >= 2);

function answerRematch({ rematch }: Table, bot: Player, luck: number): BotMove | undefined {
  if (rematch.length === 0 || rematch.includes(bot.id)) return undefined;
  return { name: 'rematch', fields: { accept: luck < 0.8 }, after: quickly };
}
