import { GamesController } from '../engine/GamesController';
import { type Outcome, type Refusal, readRefusal } from '../foundation/refusal';
import type { Answer } from '../host/answers';
import type { TournamentRecord } from '../store/records/tournaments';
import { GamePlayReduxStore } from '../store/storeHolder';
import type { JoinedGameEntry } from './gameLists';
import { beginErrand } from './tournamentErrands';
import { stepOf } from './tournamentRules';

const state = () => GamePlayReduxStore.getInstance().getState();

const find = (id: number): TournamentRecord | undefined =>
  state().tournamentReducer.tournamentsData[id];

interface EntryChange {
  ask: (answer: Answer) => unknown;
  /** Tells the player why not, with a way on where there is one. */
  explain: (refusal: Refusal, tournament: TournamentRecord) => unknown;
}

/**
 * Takes the player into a tournament or out of it, once, however often and wherever they tap. Gives the
 * tournament as it was then, if that is done.
 */
export async function changeEntry(
  id: number,
  errand: 'join' | 'withdraw',
  { ask, explain }: EntryChange,
): Promise<TournamentRecord | undefined> {
  const tournament = find(id);
  const end = tournament && beginErrand(id, errand);
  if (!end) return undefined;
  const [isDone, reply] = await new Promise<Outcome<unknown>>((resolve) =>
    ask((...outcome) => resolve(outcome)),
  );
  if (isDone) {
    // A list asked for before may come after this answer, and offer the place once more.
    const list = GamesController.getTournaments();
    // A place counts as given up once the list says so, too.
    if (errand === 'withdraw') await list;
  } else await explain(readRefusal(reply), tournament);
  end();
  return isDone ? tournament : undefined;
}

interface OwnTable {
  tableId: number;
  game: JoinedGameEntry;
}

function tableIn(tournamentId: number): OwnTable | undefined {
  const joined = Object.entries(state().joinedGamesReducer.joinedGames ?? {});
  const [tableId, game] =
    joined.findLast(([, each]) => `${each.tournamentId}` === `${tournamentId}`) ?? [];
  return game && { tableId: Number(tableId), game };
}

/**
 * The player's table in a tournament that is played. Without one they are out, unless it is still being
 * prepared. Rejects when nobody can tell.
 */
export async function findOwnTable(id: number): Promise<OwnTable | 'prepared' | 'out'> {
  const known = tableIn(id);
  if (known) return known;
  // The list of joined tables may be a moment old.
  await Promise.all([GamesController.getJoinedGames(), GamesController.getTournaments()]);
  const tournament = find(id);
  const isIn = tournament && stepOf(tournament, false) === 'enter';
  return tableIn(id) ?? (isIn ? 'prepared' : 'out');
}
