import { REFUSAL_CODES } from '../../../gameplay-sdk/engine/connection/messages';
import { type TestDeal, tableFor, variant } from '../../testing/testTable';
import { answerQuestion } from '../questions';
import { lastDeal } from './history';
import { results } from './records';
import { NotAllowed } from './step';
import type { Table } from './table';

const complete = '1s 2s 3s | 5h 6h 7h | 4c 4d 4h | 10c 10d 10h 10s';
const nearly = '1s 2s 3s | 5h 6h 7h | 4c 4d 4h | 10c 10d 10h 13d';
const scattered = '1c 3c 5c 7c 9c 11c 13c 1d 3d 5d 7d 9d 11d';

/** Asha is on turn and one card from declaring, Bilal has nothing. */
const winning: TestDeal = { hands: { asha: nearly, bilal: scattered }, closed: '10s' };

function two(of = variant('points'), deal: TestDeal = winning) {
  const game = tableFor(of, ['asha', 'bilal']);
  game.dealer.deals(deal);
  return game;
}

function six(of = variant('points', { players: 6 }), deal: TestDeal = winning) {
  const game = tableFor(of, ['asha', 'bilal', 'chitra', 'dev', 'esha', 'farid']);
  game.dealer.deals(deal);
  return game;
}

const dropAndMove = { accept: true, stayOnCurrentGame: false };

const resultsFor = (table: Table, name: string) =>
  results(
    table,
    table.players.find((player) => player.name === name),
  ).orderedScoreList;

const refusal = (action: () => unknown): number | undefined => {
  try {
    action();
  } catch (error) {
    if (error instanceof NotAllowed) return error.code;
    throw error;
  }
  return undefined;
};

describe('turns', () => {
  it('takes moves only in their order, and only with cards of the hand', () => {
    const { asha, bilal } = two();
    expect(refusal(() => bilal.picks('closed'))).toBe(REFUSAL_CODES.notYourTurn);
    expect(refusal(() => asha.discards('13d'))).toBe(REFUSAL_CODES.discardNotAllowed);
    expect(refusal(() => asha.finishesWith('13d'))).toBe(REFUSAL_CODES.finishNotAllowed);
    expect(asha.picks('closed')).toMatchObject({ card: '10s', openDeckCard: '9d' });
    expect(refusal(() => asha.picks('open'))).toBe(REFUSAL_CODES.pickNotAllowedAlreadyPicked);
    expect(refusal(() => asha.drops())).toBe(REFUSAL_CODES.dropNotAllowed);
    expect(refusal(() => asha.discards('8s'))).toBe(REFUSAL_CODES.cardNotInHand);
    expect(asha.discards('13d')).toMatchObject({ currentPlayer: 2, timerType: 'PLAYER_MOVE' });
    expect(bilal.picks('open')).toMatchObject({ card: '13d' });
  });

  it('tells others of a pick without the card, unless it lay open', () => {
    const { asha, bilal } = two();
    bilal.hears();
    asha.picks('closed');
    expect(bilal.hears()).toMatchObject([{ name: 'pickCard', record: { userId: 1, card: '' } }]);
  });

  it('shows nobody a hand, the finishing card or the name of a stranger too early', () => {
    const { dealer, asha, chitra } = six();
    const seats = chitra.hears().find(({ name }) => name === 'updateTable');
    expect(JSON.stringify(seats)).not.toMatch(/asha|bilal/);
    asha.drops();
    expect(resultsFor(dealer.table, 'bilal')).toEqual([]);

    const game = two();
    game.asha.picks('closed');
    game.bilal.hears();
    game.asha.finishesWith('13d');
    expect(game.bilal.hears()).toMatchObject([{ name: 'show', record: { card: '' } }]);
    expect(game.bilal.ask('getMyDetails', {})).toMatchObject({ finisher: 1, finishCard: '' });
    game.asha.declares(complete);
    expect(game.bilal.hears()).toContainEqual(
      expect.objectContaining({
        name: 'declare',
        record: expect.objectContaining({ finishCard: '13d' }),
      }),
    );
  });

  it('shows the deal before only to those who were there, until the next one begins', () => {
    const { dealer, asha } = two();
    asha.drops();
    dealer.waitsFor('countdown');
    const rowsFor = (id: number) =>
      lastDeal(dealer.table, { ...asha.seat, id }).orderedScoreList.length;
    expect([rowsFor(1), rowsFor(99)]).toEqual([2, 0]);
  });

  it('gives extra time once, then discards the picked card for the player', () => {
    const { dealer, asha } = two();
    asha.picks('closed');
    asha.hears();
    dealer.waitsFor();
    expect(asha.hears()[0]).toMatchObject({
      record: { timerType: 'GRACE_MOVE', baseTime: 15_000 },
    });
    dealer.waitsFor();
    expect(asha.hears().slice(0, 2)).toMatchObject([
      { name: 'discardCard', record: { userId: 1, card: '10s' } },
      { name: 'updateTable', record: { myCards: [nearly.match(/\w+/g)] } },
    ]);
    expect(dealer.table.turn.player).toBe(2);
  });

  it('is quicker at rapid tables: longer only for the first turn, and without extra time', () => {
    const { dealer } = two(variant('points', { isRapid: true }));
    expect(dealer.table.timer?.ms).toBe(25_000);
    dealer.waitsFor();
    expect(dealer.table).toMatchObject({ turn: { player: 2 }, timer: { ms: 15_000 } });
  });

  it('drops a player after three missed turns in a row', () => {
    const { dealer, asha, bilal } = six();
    for (let turn = 0; turn < 2 * 6 * 3 && asha.seat.status === 'playing'; turn++)
      dealer.waitsFor();
    expect(asha.seat).toMatchObject({ status: 'Dropped', lost: 40, turns: 3 });
    expect(bilal.seat.status).toBe('playing');
  });

  it('tells whoever was dropped for missed turns why, and nobody else', () => {
    const { dealer, asha, bilal } = two();
    while (dealer.table.phase !== 'settled') dealer.waitsFor();
    expect(results(dealer.table, asha.seat).data).toMatch(/You were dropped after 3 missed turns/);
    expect(results(dealer.table, bilal.seat).data).not.toMatch(/dropped/);
  });

  it('drops a player on the turn they wished to be dropped', () => {
    const { dealer, asha, bilal } = six();
    bilal.ask('enableAutoDrop', { accept: true, stayOnCurrentGame: true });
    asha.picks('closed');
    asha.discards('13d');
    dealer.waitsFor();
    expect(bilal.seat).toMatchObject({ status: 'Dropped', lost: 20 });
  });

  it('gives the whole turn to a player who plays after wishing to be dropped', () => {
    const { dealer, asha, bilal } = six(variant('points', { players: 6, isRapid: true }));
    bilal.ask('enableAutoDrop', { accept: true, stayOnCurrentGame: true });
    asha.discards(asha.picks('closed').card);
    expect(dealer.table.timer?.ms).toBe(1000);
    bilal.picks('closed');
    expect(dealer.table.timer?.ms).toBe(15_000);
    expect(bilal.hears().at(-1)).toMatchObject({
      record: { autoDropEnabled: false, currentTimer: { baseTime: 15_000 } },
    });
  });

  it('lets whoever plays on after wishing to move keep the seat, though a missed turn drops them', () => {
    const { dealer, asha, bilal } = six();
    bilal.ask('enableAutoDrop', dropAndMove);
    asha.discards(asha.picks('closed').card);
    bilal.discards(bilal.picks('closed').card);
    bilal.seat.missedLimit = 1;
    while (bilal.seat.status === 'playing') dealer.waitsFor();
    expect(bilal.seat).toMatchObject({ status: 'Dropped', hasLeft: false });
  });

  it('makes a new closed deck of the open pile when it runs out', () => {
    const { dealer, asha, bilal } = two();
    let reply = asha.picks('closed');
    for (let turn = 1; reply.reshuffle === 0; turn++) {
      const [player, next] = turn % 2 ? [asha, bilal] : [bilal, asha];
      player.discards(reply.card);
      dealer.table.players.forEach((each) => {
        each.turns = 0;
      });
      reply = next.picks('closed');
    }
    expect(reply.closedDeckSize).toBe(77);
    expect(dealer.table.open).toHaveLength(1);
  });

  it('settles a deal by the hands after 25 moves each', () => {
    const { dealer, asha, bilal } = two();
    for (let turn = 0; turn < 50; turn++) {
      const player = turn % 2 ? bilal : asha;
      player.discards(player.picks('closed').card);
    }
    expect(dealer.table).toMatchObject({
      phase: 'declare',
      timer: { type: 'DECLARE' },
    });
    dealer.waitsFor('settled');
    expect(dealer.table.lastDeal?.rows).toMatchObject([{ result: 'Won' }, { result: 'Lost' }]);
    expect(dealer.table.lastDeal?.notes).toHaveLength(1);
  });

  it('settles by the hands as well when the last player with a move left drops', () => {
    const { dealer, asha } = six();
    for (const player of dealer.table.players) if (player.id > 1) player.turns = 25;
    asha.drops();
    expect(dealer.table.phase).toBe('declare');
  });
});

describe('finishing', () => {
  it('with a right declaration wins the losers’ points, less the share of the house', () => {
    const { dealer, asha, bilal } = two();
    asha.picks('closed');
    asha.finishesWith('13d');
    expect(asha.declares(complete)).toMatchObject({
      declare: true,
      timerType: 'DECLARE',
      orderedScoreList: [{ result: 'Won' }, { result: 'Waiting', cards: [] }],
    });
    expect(bilal.declares()).toMatchObject({ declare: false, state: 10 });
    expect(dealer.table.lastDeal?.rows).toMatchObject([
      { result: 'Won', points: 0, amount: 7200 },
      { result: 'Lost', points: 80, amount: -8000 },
    ]);
    expect(dealer.payments).toContainEqual({ kind: 'fee', amount: 800 });
  });

  it('shows a loser how this hand could have lain, while others still lay down theirs', () => {
    const hands = { asha: nearly, bilal: complete.replaceAll(' |', '') };
    const { dealer, asha, bilal } = six(undefined, { hands, closed: '10s' });
    asha.picks('closed');
    asha.finishesWith('13d');
    asha.declares(complete);
    expect(bilal.declares()).toMatchObject({ showTipsToDeclare: '1' });
    const question = { tableId: dealer.table.id };
    expect(answerQuestion('getBestDeclaration', dealer.table, bilal.seat, question)).toMatchObject({
      couldHaveSaved: '80',
    });
  });

  it('with a wrong declaration loses a game for two', () => {
    const { dealer, asha, bilal } = two();
    asha.picks('closed');
    asha.finishesWith('10s');
    expect(asha.declares()).toMatchObject({ declare: false, timerType: 'START_GAME' });
    expect(dealer.table.lastDeal?.rows).toMatchObject([
      { result: 'Won' },
      { result: 'Invalid', points: 80 },
    ]);
    expect(bilal.hears().at(-1)).toMatchObject({ name: 'updateResultWindow' });
  });

  it('with a wrong declaration leaves the others playing, the card open to them', () => {
    const { dealer, asha, bilal } = six();
    asha.picks('closed');
    asha.finishesWith('10s');
    bilal.hears();
    const turn = { currentPlayer: 2, timerType: 'PLAYER_MOVE', openDeckCard: '10s' };
    expect(asha.declares()).toMatchObject({ ...turn, declare: false });
    expect(bilal.hears()[0]).toMatchObject({ name: 'drop', record: { ...turn, userId: 1 } });
    expect(dealer.table.phase).toBe('turn');
  });

  it('declares the hands as they lie when the time is up', () => {
    const { dealer, asha } = two();
    asha.picks('closed');
    asha.ask('groupMyCards', {
      cards: [...complete.split(' | ').map((g) => g.split(' ')), ['13d']],
    });
    asha.finishesWith('13d');
    dealer.waitsFor();
    expect(dealer.table).toMatchObject({ phase: 'declare', players: [{ status: 'Won' }, {}] });
    dealer.waitsFor();
    expect(dealer.table.lastDeal?.rows[1]).toMatchObject({ result: 'Lost', points: 80 });
  });
});

describe('dropping and leaving', () => {
  it.each([
    ['points', 20, 40],
    ['pool61', 15, 30],
    ['pool101', 20, 40],
    ['pool201', 25, 50],
  ] as const)('%s: a drop costs %i points at once and %i later', (game, first, later) => {
    const { dealer, asha, bilal } = six(variant(game, { players: 6 }));
    asha.discards(asha.picks('closed').card);
    bilal.drops();
    asha.leaves();
    expect(dealer.table.players.slice(0, 2)).toMatchObject([{ lost: later }, { lost: first }]);
  });

  it('is not possible in Deals games for two', () => {
    const { asha } = two(variant('deals'));
    expect(refusal(() => asha.drops())).toBe(REFUSAL_CODES.dropNotAllowed);
  });

  it.each([
    ['can pay for the next seat', 100, true],
    ['has everything at this table', 12_500, false],
  ])('offers another table to a player who %s', (_who, stake, isOffered) => {
    const { asha } = six(variant('points', { players: 6, stake }));
    const options = expect.objectContaining({ showDropAndMove: isOffered });
    const offer = expect.objectContaining({ name: 'updatePlayerMeta', record: options });
    expect(asha.hears()).toContainEqual(offer);
  });

  it('repeats to whoever asks for the table what is open to them after a drop', () => {
    const { asha, bilal } = six();
    bilal.seat.isConnected = false;
    asha.ask('markAsLastGame', { flag: true });
    asha.drops();
    asha.hears();
    expect(asha.ask('getMyDetails', {})).toMatchObject({ isLastGame: true });
    expect(asha.hears()).toMatchObject([
      { name: 'updatePlayerMeta', record: { showDropAndMove: true } },
      { name: 'updateNextPlayerMeta', record: { userId: 2, isUserDisconnected: true } },
    ]);
  });

  it('gives the stake back before the game, but not in the last three seconds', () => {
    const { dealer, asha, bilal } = tableFor(variant('pool101'), ['asha', 'bilal']);
    dealer.passes(5000);
    expect(asha.purse).toBe(999_900);
    asha.leaves();
    expect(asha.purse).toBe(1_000_000);
    expect(dealer.table.phase).toBe('waiting');
    expect(bilal.hears().at(-1)).toMatchObject({ record: { type: 'leaveb_response', state: 2 } });

    const late = tableFor(variant('pool101'), ['asha', 'bilal']);
    late.dealer.passes(7500);
    expect(refusal(() => late.asha.leaves())).toBe(REFUSAL_CODES.leaveNotAllowed);
  });

  it('leaves what was won on a free seat, and costs nothing there', () => {
    const { dealer, asha, bilal } = tableFor(variant('points'), ['asha', 'bilal'], true);
    dealer.deals(winning);
    asha.drops();
    dealer.waitsFor('countdown');
    asha.leaves();
    bilal.leaves();
    expect([asha.purse, bilal.purse]).toEqual([1_000_000, 1_000_000 + 1800]);
  });

  it('makes another player the host of a private table', () => {
    const { asha, bilal } = tableFor(variant('points', { isPrivate: true }), ['asha', 'bilal']);
    asha.leaves();
    expect(bilal.hears().at(-1)).toMatchObject({ record: { host: 2 } });
  });
});

describe('pool games', () => {
  const pool = variant('pool101', { players: 6, stake: 1000 });
  /** Everybody but Asha, Bilal and maybe Chitra drops out of the game. */
  function almostOver(left = 2) {
    const game = six(pool);
    const { dealer, asha, bilal, chitra, dev, esha, farid } = game;
    const players = [asha, bilal, chitra, dev, esha, farid];
    for (const player of dealer.table.players) if (player.id > left) player.score = 95;
    for (const player of players.slice(0, left)) player.discards(player.picks('closed').card);
    for (const player of players.slice(left)) player.drops();
    for (const player of players.slice(0, left - 1)) player.drops();
    dealer.waitsFor('countdown');
    return game;
  }

  it('offers eliminated players to come back one point behind the last', () => {
    const { dealer, asha, chitra } = almostOver();
    expect(chitra.seat.status).toBe('eliminated');
    expect(chitra.hears().at(-1)).toMatchObject({
      name: 'askForRejoin',
      record: { rejoinStatus: 1, maxScore: 40, joiningFee: 10 },
    });
    expect(asha.hears().at(-1)).toMatchObject({ record: ['3', '4', '5', '6'] });
    chitra.ask('rejoin', {});
    expect(chitra.seat).toMatchObject({ status: 'playing', score: 41 });
    expect(dealer.table.pot).toBe(7000);
    expect(refusal(() => chitra.ask('rejoin', {}))).toBe(REFUSAL_CODES.offerNotOpen);
  });

  it('repeats results and open offers to whoever asks for the table between two deals', () => {
    const { dealer, asha, chitra, dev } = almostOver();
    const repeated = (player: typeof asha) => {
      player.hears();
      player.ask('getMyDetails', {});
      return player.hears().map(({ name }) => name);
    };
    expect(repeated(asha)).toEqual([
      'updateResultWindow',
      'updateSplitWindow',
      'playersEligibleToRejoin',
    ]);
    expect(repeated(chitra)).toEqual(['updateResultWindow', 'askForRejoin']);
    chitra.ask('rejoin', {});
    expect(repeated(chitra)).not.toContain('askForRejoin');
    dealer.waitsFor('turn');
    expect(repeated(dev)).toContain('askForRejoin');
  });

  it('lets the last players share the whole prize if all agree', () => {
    const { dealer, asha, bilal } = almostOver();
    const offer = bilal.ask('split', { accept: false, viewOnly: true });
    expect(offer.splitData.reduce((sum, { amount }) => sum + amount, 0)).toBe(54);
    asha.ask('split', { accept: true, viewOnly: false });
    expect(dealer.table.phase).toBe('countdown');
    bilal.ask('split', { accept: true, viewOnly: false });
    expect(dealer.table.phase).toBe('over');
    expect(asha.purse + bilal.purse).toBe(2_000_000 - 2000 + 5400);
  });

  it('shares the prize among those who stay when one of them leaves', () => {
    const { dealer, asha, bilal, chitra } = almostOver(3);
    for (const player of [asha, bilal]) player.ask('split', { accept: true, viewOnly: false });
    chitra.leaves();
    expect(dealer.table.phase).toBe('over');
    expect(asha.purse + bilal.purse).toBe(2_000_000 - 2000 + 5400);
  });

  it('plays on when one refuses', () => {
    const { dealer, asha, bilal } = almostOver();
    asha.ask('split', { accept: false, viewOnly: false });
    expect(bilal.hears().at(-1)).toMatchObject({ record: { splitRejected: true } });
    dealer.waitsFor('turn');
    expect(dealer.table.players.filter(({ status }) => status === 'playing')).toHaveLength(2);
  });
});

describe('after the game', () => {
  it('decides a level Deals game by one more deal', () => {
    const { dealer, asha, bilal } = two(variant('deals', { deals: 2 }));
    const win = (winner: typeof asha, loser: typeof asha) => {
      winner.picks('closed');
      winner.finishesWith('13d');
      winner.declares(complete);
      loser.declares();
    };
    win(asha, bilal);
    dealer.deals({ hands: { asha: scattered, bilal: nearly }, closed: '10s', first: 'bilal' });
    win(bilal, asha);
    dealer.waitsFor('countdown');
    expect(dealer.table.isTieBreaker).toBe(true);
    dealer.deals(winning);
    win(asha, bilal);
    dealer.waitsFor('over');
    expect(asha.hears().find(({ name }) => name === 'showGameResult')).toMatchObject({
      record: { amount: 1.8 },
    });
  });

  it('announces a tie breaker to those who are level, and to nobody else', () => {
    const { dealer, asha, bilal, chitra, dev, esha, farid } = six(
      variant('deals', { players: 6, deals: 1 }),
    );
    asha.seat.score += 120;
    for (const player of [asha, bilal, chitra, dev, esha]) player.drops();
    dealer.waitsFor('countdown');
    const whatIsSaid = (player: typeof asha) => ({
      live: player.hears().some(({ name }) => name === 'tieBreakerIndication'),
      later: player.ask('getMyDetails', {}).isTieBreaker,
    });
    const isLevel = { live: true, later: true };
    const isOut = { live: false, later: false };
    expect([asha, bilal, farid].map(whatIsSaid)).toEqual([isLevel, isOut, isLevel]);
  });

  it('pays a Deals game to its winner, who has left after the last deal', () => {
    const { dealer, asha, bilal } = two(variant('deals', { deals: 1 }));
    asha.picks('closed');
    asha.finishesWith('13d');
    asha.declares(complete);
    bilal.declares();
    expect(dealer.table.phase).toBe('settled');
    asha.leaves();
    expect([asha.purse, bilal.purse]).toEqual([1_000_000 + 80, 1_000_000 - 100]);
  });

  it('sends both players to a new table when they want a rematch', () => {
    const { dealer, asha, bilal } = two(variant('deals', { deals: 1 }));
    asha.picks('closed');
    asha.finishesWith('13d');
    asha.declares(complete);
    bilal.declares();
    dealer.waitsFor('over');
    asha.ask('rematch', { accept: true });
    expect(bilal.hears().at(-1)).toMatchObject({ record: { success: true } });
    bilal.ask('rematch', { accept: true });
    expect(dealer.onward).toEqual({ players: [1, 2], isRematch: true });
  });

  it('takes nobody along to a rematch who has left', () => {
    const { dealer, asha, bilal } = two(variant('deals', { deals: 1 }));
    asha.picks('closed');
    asha.finishesWith('10s');
    asha.declares();
    dealer.waitsFor('over');
    asha.ask('rematch', { accept: true });
    asha.leaves();
    expect(bilal.hears().at(-1)).toMatchObject({ record: { success: false } });
    expect(bilal.ask('rematch', { accept: true }).success).toBe(false);
    expect(dealer.onward).toBeUndefined();
  });

  it('brings a seat back to its buy-in for the next deal, and says how much that took', () => {
    const { dealer, asha, bilal } = two();
    asha.drops();
    dealer.waitsFor('countdown');
    expect(dealer.table.players.map(({ money }) => money)).toEqual([8000, 9800]);
    expect(asha.purse).toBe(1_000_000 - 8000 - 2000);
    expect(asha.hears().at(-1)).toMatchObject({
      record: { message: 'We have added ₹20 to your table balance' },
    });
    expect(bilal.hears().map(({ name }) => name)).not.toContain('askForRebuy');
  });

  it('asks who has let the deal pass, and lets nobody play without the buy-in', () => {
    const { dealer, asha, bilal } = two();
    asha.picks('closed');
    asha.finishesWith('13d');
    asha.declares(complete);
    dealer.waitsFor('countdown');
    expect(bilal.hears().at(-1)).toMatchObject({
      record: { data: { insufficientBalance: false, isAutoRebuyEnabled: false } },
    });
    dealer.waitsFor();
    expect(dealer.table.players).toHaveLength(1);
  });

  it('asks before it takes money from who has come to a free game', () => {
    const { dealer, asha } = two();
    dealer.table.players[0] = { ...asha.seat, isGuest: true };
    asha.drops();
    dealer.waitsFor('countdown');
    expect(asha.hears().at(-1)).toMatchObject({ record: { data: { isAutoRebuyEnabled: false } } });
    expect(asha.purse).toBe(1_000_000 - 8000);
    asha.ask('rebuy', {});
    expect(asha.purse).toBe(1_000_000 - 10_000);
  });

  it('takes a player who has lost the line off a Points table, with the rest of their money', () => {
    const { dealer, asha, bilal } = two();
    bilal.seat.isConnected = false;
    for (let turn = 0; turn < 3; turn++) {
      asha.discards(asha.picks('closed').card);
      for (const _time of ['usual', 'extra']) dealer.waitsFor();
    }
    dealer.waitsFor();
    expect(dealer.table.players).toMatchObject([{ id: 1 }]);
    expect(bilal.purse).toBe(1_000_000 - 4000);
  });

  it.each([
    ['marked as their last', 'markAsLastGame', { flag: true }],
    ['won before they could drop and move', 'enableAutoDrop', dropAndMove],
  ] as const)('lets a player go after the game %s', (_why, request, fields) => {
    const { dealer, asha, bilal } = two();
    bilal.ask(request, fields);
    asha.drops();
    dealer.waitsFor();
    expect(dealer.table.players).toMatchObject([{ id: 1 }]);
    expect(bilal.purse).toBe(1_000_000 + 1800);
  });
});
