import type { RequestName } from '../../gameplay-sdk/engine/connection/messages';
import { seatOf, type Table } from '../../sandbox/games/table/table';
import type { Servers } from './servers';
import { differences } from './truth';

type Step = 'pick' | 'discard' | 'declare';

const steps: { readonly [Name in RequestName]?: Step } = {
  pickCard: 'pick',
  drop: 'pick',
  dropAndMove: 'pick',
  discardCard: 'discard',
  show: 'discard',
  declare: 'declare',
};

function stepFor(userId: number, { phase, turn, finish }: Table): Step | undefined {
  if (phase === 'declare' || (phase === 'finish' && finish?.player === userId)) return 'declare';
  if (phase !== 'turn' || turn.player !== userId) return undefined;
  return turn.picked ? 'discard' : 'pick';
}

/** Under which text a table waits for this move of the player; each turn has another one. */
function occasionFor(name: string | undefined, userId: number, table: Table): string | undefined {
  const me = seatOf(table, userId);
  if (me?.status !== 'playing') return undefined;
  const step = stepFor(userId, table);
  if (!step || steps[name as RequestName] !== step) return undefined;
  return [table.gameId, table.deals, me.turns].join();
}

/**
 * Looks on as the player makes a move, named as "move table". Gives what tells later whether the table
 * still waits for it. A player who goes by an old picture means another turn.
 */
export const watchMoves =
  ({ floor, player: { userId } }: Servers) =>
  (what: string): (() => boolean) => {
    const [name, tableId] = what.split(' ');
    const look = () => floor.tablesOf(userId).find(({ id }) => id === Number(tableId));
    const before = look();
    const occasion = before && occasionFor(name, userId, before);
    if (!occasion || differences(before, userId).length > 0) return () => false;
    return () => {
      const now = look();
      return now !== undefined && occasionFor(name, userId, now) === occasion;
    };
  };
