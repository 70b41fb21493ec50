import type { ScoreRow } from '../../engine/connection/messages';
import { tableWith } from '../../testing/store';
import { isOutcomeOut, judgeOutcome } from './outcome';

const me = 1;
const rows = (...amounts: number[]) => ({
  orderedScoreList: amounts.map(
    (amount, i): ScoreRow => ({
      userId: i + 1,
      displayName: '',
      cards: [],
      score: 0,
      totalScore: 0,
      declareStatus: 0,
      result: 'Lost',
      amount,
    }),
  ),
});
const round = (playerTournamentStatus: string, isFinalRound: boolean) => ({
  ...rows(0),
  roundCompletionInfo: {
    tournamentCompleteStatus: '1',
    roundCompletionMessage: '',
    promoTicketWon: 'Sunday',
    amountWon: 500,
    playerTournamentStatus,
    isFinalRound,
  },
});
const [points, pool, deals, tournament] = [100, 200, 300, 400].map((variantType) => ({
  variantType,
  prizePool: 1250.5,
}));
const over = { currentState: 'complete' as const };

it.each([
  ['Points, won', { common: points, settlement: rows(27.9, -31) }, [true, '27.90', '']],
  ['Points, lost', { common: points, settlement: rows(-31, 27.9) }, [false, '', '']],
  [
    'Deals, level at the top',
    { ...over, common: deals, settlement: rows(80, 80) },
    [true, '1,250.50', ''],
  ],
  [
    'Deals, paid less than the prize',
    { ...over, common: deals, settlement: rows(80, 80), complete: { amount: 625.25 } },
    [true, '625.25', ''],
  ],
  [
    'Deals, won as a player with more chips left',
    { ...over, common: deals, settlement: rows(80, 240), complete: { amount: 90 } },
    [true, '90', ''],
  ],
  ['Deals, not over', { common: deals, settlement: rows(80, 40) }, undefined],
  [
    'pool, won',
    { ...over, common: pool, settlement: rows(0), complete: { amount: 90 } },
    [true, '90', ''],
  ],
  ['pool, amount not known', { ...over, common: pool, settlement: rows(0) }, [false, '', '']],
  [
    'final with money and a ticket',
    { common: tournament, settlement: round('3', true) },
    [true, '500', 'Sunday'],
  ],
  [
    'out early, yet with a prize',
    { common: tournament, settlement: round('1', false) },
    [false, '500', ''],
  ],
  ['qualified', { common: tournament, settlement: round('4', false) }, undefined],
  ['not at the table', { common: points, settlement: rows() }, undefined],
])('%s', (_what, table, outcome) => {
  const judged = judgeOutcome(tableWith(table), me);
  expect(judged && [judged.hasWon, judged.amount, judged.ticket]).toEqual(outcome);
});

it('keeps the outcome of a deal back while somebody still declares', () => {
  const settlement = rows(10, 0);
  expect(isOutcomeOut(tableWith({ common: points, settlement }))).toBe(true);
  Object.assign(settlement.orderedScoreList[1] as ScoreRow, { result: 'Waiting' });
  expect(isOutcomeOut(tableWith({ common: points, settlement }))).toBe(false);
});
