import { ConfigController } from '../../foundation/config/ConfigController';
import { setSDKCallbacks } from '../../foundation/hostCallbacks';
import { UserInfo } from '../../foundation/UserInfo';
import { openTable, startStore, type TableFields } from '../../testing/store';
import { type EventDetails, type GameEvent, recordMixpanelEvent } from './gameplayAnalytics';

const me = 1;
const logMixpanelEvent = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  startStore();
  ConfigController.init({ additionalParams: {} });
  UserInfo.getInstance().setUserId(me);
  logMixpanelEvent.mockClear();
  setSDKCallbacks({ logMixpanelEvent });
});
afterEach(() => jest.useRealTimers());

function record(event: GameEvent, extra?: EventDetails): Record<string, unknown> {
  recordMixpanelEvent(event, extra);
  expect(logMixpanelEvent).not.toHaveBeenCalled();
  jest.runAllTimers();
  return logMixpanelEvent.mock.lastCall[1];
}

const seat = (id: number, state: string) => ({
  id,
  state,
  displayName: '',
  amount: 0,
  position: id,
});
const row = (userId: number, amount: number) => ({ userId, amount, score: 30 });
const table = (
  variantType: number,
  currentState: TableFields['currentState'],
  fields: TableFields = {},
) =>
  ({
    currentState,
    ...fields,
    common: {
      tableId: 12,
      variantType,
      pointDenom: 0.1,
      joiningFee: 25,
      playerList: [seat(me, 'playing'), seat(2, 'Dropped')],
      ...fields.common,
    },
  }) as TableFields;
const scores = (...orderedScoreList: ReturnType<typeof row>[]) => ({
  settlement: { orderedScoreList },
});

it('tells of the table and the player, and the caller knows better', () => {
  openTable(table(100, 'running'));
  expect(record('InfoButtonClicked', { gameId: 'mine' })).toMatchObject({
    gameType: 'Points Rummy',
    buyIn: '0.10',
    gameStatus: 'Started',
    currentPlayersInGame: 2,
    globalGameTableSettings: 'SoundOn|VibrationOn|FineInternet|FineBattery|MissedMovesOn|notds',
    userGameState: 'Joined',
    playerStatus: 'playing',
    gameId: 'mine',
  });
});

it('tells only what the caller knows of a table that is gone', () => {
  expect(record('InfoButtonClicked', { tableId: 99 })).toEqual({ tableId: 99 });
});

const dropPoints = { playerMetaData: { expectedDropPoints: '20' } };
it.each<[why: string, TableFields, GameEvent, state: string, extra?: EventDetails]>([
  ['before the toss', table(100, 'timerRunning'), 'InfoButtonClicked', 'Waiting'],
  [
    'with a drop planned',
    table(100, 'running', { common: { ...dropPoints, autoDropEnabled: true } }),
    'InfoButtonClicked',
    'Drop20',
  ],
  [
    'after a tie in Deals',
    table(300, 'complete', scores(row(me, 160), row(2, 160))),
    'InfoButtonClicked',
    'Won',
  ],
  [
    'after losing points',
    table(100, 'settlement', scores(row(me, -10))),
    'InfoButtonClicked',
    'Lost',
  ],
  ['when a deal of a pool is settled', table(200, 'settlement'), 'GameTableSettled', 'Lost'],
  [
    'after a wrong declaration',
    table(200, 'declare'),
    'DeclareButtonClickConfirmed',
    'InvalidDeclare',
    { isDeclareValid: false },
  ],
  [
    'out of a tournament before its final round',
    table(400, 'complete', {
      settlement: {
        roundCompletionInfo: {
          tournamentCompleteStatus: '1',
          isFinalRound: false,
          playerTournamentStatus: '1',
        },
      },
    }),
    'InfoButtonClicked',
    'Lost',
  ],
])('knows how the player stands %s', (_why, fields, event, state, extra = {}) => {
  openTable(fields);
  expect(record(event, extra).userGameState).toBe(state);
});
