import { tableFor, variant } from './testTable';

const complete = '1s 2s 3s | 5h 6h 7h | 4c 4d 4h | 10c 10d 10h 10s';
const nearly = '1s 2s 3s | 5h 6h 7h | 4c 4d 4h | 10c 10d 10h 13d';

describe('a Points game for two', () => {
  const begin = (deal = {}) => {
    const game = tableFor(variant('points'), ['asha', 'bilal']);
    game.dealer.deals({ hands: { asha: nearly }, closed: '10s 3d', ...deal });
    return game;
  };

  it('is won by a right declaration and settled to the paisa', () => {
    const { dealer, asha, bilal } = begin({
      hands: { asha: nearly, bilal: '1c 3c 5c 7c 9c 11c 13c 1d 3d 5d 7d 9d 11d' },
    });
    expect(asha.picks('closed')).toMatchObject({ card: '10s', openDeckCard: '9d' });
    asha.finishesWith('13d');
    expect(asha.declares(complete)).toMatchObject({ declare: true, timerType: 'DECLARE' });
    expect(bilal.declares()).toMatchObject({ declare: false });

    const [won, lost] = dealer.table.lastDeal?.rows ?? [];
    expect(won).toMatchObject({ result: 'Won', points: 0, amount: 7200 });
    expect(lost).toMatchObject({ result: 'Lost', points: 80, amount: -8000 });
    expect(dealer.payments).toContainEqual({ kind: 'fee', amount: 800 });
  });
});
