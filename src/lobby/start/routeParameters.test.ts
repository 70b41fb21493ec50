import { actionsFor, type LobbyParameters } from './routeParameters';

const closed = { privateTables: false, leaderboard: false };

function asked(parameters: LobbyParameters, open = closed) {
  const types: Record<string, unknown> = {};
  for (const action of actionsFor(parameters, open)) {
    action(({ type, payload }) => {
      types[type] = payload;
    });
  }
  return types;
}

it.each<[string, LobbyParameters, object]>([
  [
    'a tab',
    { lobbyTab: 'referral', referralTab: 'referFriends' },
    {
      SET_CURRENT_LOBBY_TAB: 3,
      SET_CURRENT_REFERRAL_TAB: 0,
    },
  ],
  [
    'a game',
    { gameType: 'Pool61', gameVariant: '6', dealTab: '2' },
    {
      SET_CURRENT_GAME: 5,
      SET_CURRENT_GAME_VARIANT: '6',
      SET_CURRENT_MAX_DEALS: 2,
    },
  ],
  [
    'nothing by names that are none',
    {
      lobbyTab: 'constructor',
      gamesTab: ['games', 'games'],
      gameType: 'Bridge',
      gameVariant: '4',
      dealTab: 'many',
    },
    {},
  ],
])('a link asks for %s', (_what, parameters, expected) => {
  expect(asked(parameters)).toEqual(expected);
});

it('opens the leaderboard only where there is one', () => {
  const parameters = { gamesTab: 'leaderboard' };
  expect(asked(parameters)).toEqual({});
  expect(asked(parameters, { ...closed, leaderboard: true })).toEqual({ SET_CURRENT_GAMES_TAB: 3 });
});
