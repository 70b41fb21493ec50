import type { RequestName } from '../../gameplay-sdk/engine/connection/messages';
import { seatOf, type Table } from '../../sandbox/games/table/table';
import type { Servers } from './servers';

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

/**
 * Finds out whether a table waits for a move of the player, named as "move table". Gives a text that is
 * another one for each turn.
 */
export const occasionsAt =
  ({ floor, player: { userId } }: Servers) =>
  (what: string): string | undefined => {
    const [name, tableId] = what.split(' ');
    const table = floor.tablesOf(userId).find(({ id }) => id === Number(tableId));
    if (!table) return undefined;
    const me = seatOf(table, userId);
    if (me?.status !== 'playing') return undefined;
    const step = stepFor(userId, table);
    if (!step || steps[name as RequestName] !== step) return undefined;
    return [table.gameId, table.deals, me.turns].join();
  };
