import { connectionError, isConnectionError } from '../../gameplay-sdk/engine/connection/failures';
import { GamesController } from '../../gameplay-sdk/engine/GamesController';
import { type Variant, variants } from '../../sandbox/world/variants';
import { between, chance, oneOf } from '../random';
import type { Answers } from './answers';
import { nextMove } from './moves';
import { tableOnScreen } from './onScreen';
import { createRequests } from './requests';
import { enterTournament } from './tournaments';

const tablesAtOnce = 3;
const lookInterval = 150;
const patience = 60_000;
/** Who has just opened the app sees the tables that they have before they tap on another game. */
const lobbyShowsAfter = 1500;
const inTheLobby = variants.filter(({ isPrivate }) => !isPrivate);

interface Wish {
  variantId: number;
  since: number;
  /** The player's tables at that moment. */
  held: readonly number[];
}

/** Whether the seat that was asked for has shown up by itself. */
const hasCome = ({ variantId, held }: Wish): boolean =>
  GamesController.heldTables().some(
    (id) => !held.includes(id) && tableOnScreen(id)?.common.variantId === variantId,
  );

/** Takes seats. Whoever does not know whether they have one asks again, as people do, or soon gives up. */
function createJoiner(url: string, answers: Answers, offered: readonly Variant[]) {
  let wish: Wish | undefined;
  let isJoining = false;

  return {
    isJoining: () => isJoining,

    /** By the next wish, a seat that came late may have been played to its end. */
    notice() {
      if (wish && hasCome(wish)) wish = undefined;
    },

    join() {
      const isRepeated = wish !== undefined && Date.now() - wish.since < patience;
      if (!isRepeated) wish = undefined;
      wish ??= {
        variantId: oneOf(offered).variantId,
        since: Date.now(),
        held: GamesController.heldTables(),
      };
      const { variantId } = wish;
      const what = `joinTable ${variantId}`;
      const take = isRepeated ? answers.expectAgain(what) : answers.expect(what);
      isJoining = true;
      GamesController.getinitializedRoom(url).joinTable({
        variantId,
        joinTableCallback: (isSuccess, record) => {
          const failure = isSuccess ? null : (record ?? connectionError('NOT_CONNECTED'));
          take(failure);
          isJoining = false;
          if (!failure || !isConnectionError(failure)) wish = undefined;
        },
      });
    },
  };
}

/** Plays three tables at a time, going by nothing but what the app's store shows. */
export function startPlayer(
  url: string,
  userId: number,
  answers: Answers,
  offered: readonly Variant[] = inTheLobby,
) {
  const requests = createRequests(answers);
  const joiner = createJoiner(url, answers, offered);
  const openedAt = Date.now();
  /** When the player has made up their mind, by what there is to decide. */
  const decisions = new Map<number, { about: string; at: number }>();

  function lookAt(tableId: number) {
    const table = tableOnScreen(tableId);
    const next = table && !requests.isWaiting(tableId) && nextMove(table, userId);
    if (!next) return;
    const [about, move] = next;
    const decision = decisions.get(tableId);
    if (decision?.about !== about) {
      decisions.set(tableId, { about, at: Date.now() + between(200, 2500) });
    } else if (Date.now() >= decision.at) {
      decisions.set(tableId, { about, at: Date.now() + between(1500, 4000) });
      move(requests, tableId, table);
    }
  }

  function look() {
    joiner.notice();
    const tables = GamesController.heldTables();
    for (const tableId of decisions.keys()) {
      if (!tables.includes(tableId)) decisions.delete(tableId);
    }
    for (const tableId of tables) lookAt(tableId);
    if (Date.now() - openedAt < lobbyShowsAfter) return;
    if (tables.length >= tablesAtOnce || joiner.isJoining() || chance() > 0.2) return;
    if (chance() < 0.5) void enterTournament();
    else joiner.join();
  }

  setInterval(look, lookInterval);
  const { callback: line } = GamesController.getinitializedRoom(url).sdk;
  return { isOnline: line.getInitialized };
}
