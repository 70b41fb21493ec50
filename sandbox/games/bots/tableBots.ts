import { randomInt } from 'node:crypto';
import { TIMER_TYPE } from '../../../gameplay-sdk/engine/connection/messages';
import type { Clock } from '../../world/clock';
import type { Habits } from '../runningTable';
import { hasSeatFor, type Newcomer } from '../table/seats';
import { type Player, present, seatOf, type Table } from '../table/table';
import { type BotMove, botMove } from './moves';
import { newBot } from './names';

interface Place extends Required<Habits> {
  clock: Clock;
  /** As it stands now. */
  table(): Table;
  isBot(player: Player): boolean;
  play(botId: number, move: BotMove): void;
  join(bot: Newcomer): void;
}

/** So many sit down at a Points table for six; the other games need every seat. */
const pointsCompany = 4;
const seatTakenAfter = [1500, 4000] as const;

/** The bots of one table: they think before they move, and take the seats that stay empty. */
export function createBots({ clock, table, isBot, play, join, ...habits }: Place) {
  const thinking = new Map<number, () => void>();
  let stopWaitingForBots: (() => void) | undefined;

  const areAlone = () => !habits.keepsBots && present(table()).every(isBot);

  function think(bot: Player) {
    const move = botMove(table(), bot, areAlone());
    if (!move) return;
    const stop = clock.after(between(move.after) * habits.pace, () => {
      thinking.delete(bot.id);
      act(bot.id);
    });
    thinking.set(bot.id, stop);
  }

  // The table may have changed while the bot thought, so it looks again.
  function act(id: number) {
    const seat = seatOf(table(), id);
    const move = seat && botMove(table(), seat, areAlone());
    if (move) play(id, move);
  }

  /** Seats that stay empty are taken one after another. */
  function callBots() {
    const isOpen = habits.callsBots && !table().variant.isPrivate;
    if (!isOpen || stopWaitingForBots || !wantsBot(table())) return;
    stopWaitingForBots = clock.after(between(seatTakenAfter), () => {
      stopWaitingForBots = undefined;
      if (wantsBot(table())) join(newBot());
    });
  }

  return {
    /** To be called after each change of the table. */
    look() {
      for (const player of present(table())) {
        if (isBot(player) && !thinking.has(player.id)) think(player);
      }
      if (!areAlone()) callBots();
    },

    dismiss() {
      stopWaitingForBots?.();
      for (const stop of thinking.values()) stop();
      thinking.clear();
    },
  };
}

function wantsBot(table: Table): boolean {
  const { game, players } = table.variant;
  const company = game === 'points' ? Math.min(players, pointsCompany) : players;
  const isBefore = table.phase === 'waiting' || table.timer?.type === TIMER_TYPE.startGame;
  return isBefore && table.players.length < company && hasSeatFor(table);
}

const between = ([least, most]: readonly [number, number]): number => randomInt(least, most + 1);
