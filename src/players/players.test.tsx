/*
 * Renders the card, the modal and the seat icon of a player, and checks the texts they show and
 * the requests they send. HTTP is mocked throughout, and the signed-in player has id 1, so 2 and 3
 * are others. The card tests put profiles straight into the store, while the last two let the
 * components ask and look at the calls. The store is shared, so what one test puts there is still
 * there for the next.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { httpRequest } from '@/core/http/httpRequest';
import { UserInfo } from '@/core/identity/UserInfo';
import { type RootState, store } from '@/store';
import { addGameSlices } from '@/store/gameSlices';
import { PlayerMileStoneIcon } from './PlayerMileStoneIcon';
import { PlayerProfileCard } from './PlayerProfileCard';
import { PlayerProfileModal } from './PlayerProfileModal';
import type { PlayerProfileRecord } from './playersRecords';

jest.mock('@/core/http/httpRequest');

const [me, other, third] = [1, 2, 3];
const game = { variantName: 'Pool 101', maxPlayers: 6, entryFee: 1500, gameWon: true };
const profile: PlayerProfileRecord = {
  userName: 'Ravi',
  isPanVerified: true,
  isBankVerified: false,
  mileStoneYear: 0,
  gamesWon: 1,
  lastGames: [game],
};

/**
 * Dispatches the success action by hand, so the card tests depend on no reply from the mocked
 * HTTP.
 */
const tell = (profiles: Record<number, PlayerProfileRecord>) =>
  store.dispatch({ type: 'GET_PLAYER_PROFILE_SUCCEEDED', payload: profiles } as never);
/**
 * The query gives null instead of throwing, so it serves for texts that must be absent as well.
 */
const has = (text: string | RegExp) => screen.queryByText(text) !== null;

// The own id has to be in place before the first render, because components compare it with the
// player's id to choose their texts.
beforeAll(() => {
  addGameSlices();
  jest.spyOn(UserInfo.getInstance(), 'getUserId').mockReturnValue(me);
});

// Each row holds changes to the base profile, texts that must appear and texts that must not. The
// pattern /Won$/ covers singular and plural; in the last row it shows that the count of 3 stays
// hidden when there are no games.
it.each<[string, Partial<PlayerProfileRecord>, string[], (string | RegExp)[]]>([
  [
    'who has won a game',
    {},
    ['1 Game Won', '₹ 1,500', 'PAN Verified'],
    ['BANK Verified', 'Happy Anniversary'],
  ],
  ['who has won some', { gamesWon: 4 }, ['4 Games Won'], []],
  ['who has won none', { gamesWon: 0 }, ['Last 5 cash games'], [/Won$/]],
  ['who joined years ago', { mileStoneYear: 2 }, ['Happy Anniversary'], []],
  [
    'without games',
    { gamesWon: 3, lastGames: [] },
    ['Ravi has not played cash games in the last 7 days'],
    [/Won$/],
  ],
])('the card of a player %s', (_who, changes, shown, missing) => {
  tell({ [other]: { ...profile, ...changes } });
  render(
    <Provider store={store}>
      <PlayerProfileCard userId={other} />
    </Provider>,
  );
  // Comparing the filtered list with an empty one makes a failure name the very texts that were
  // not found.
  expect(shown.filter((text) => !has(text))).toEqual([]);
  expect(missing.filter(has)).toEqual([]);
});

/** A table as the store holds it, which gets a new record with each push. */
function atTable(players: number[]) {
  const common = { playerList: players.map((id) => ({ id })) };
  const state = {
    ...store.getState(),
    gamePlayReducer: { currentTableId: 12, tables: { 12: { common } } },
  } as unknown as RootState;
  // Only getState is replaced, by a fixed snapshot; dispatch and subscribe remain those of the
  // shared store.
  return { ...store, getState: () => state };
}

it('asks for the profiles of a table once, until somebody else sits there', async () => {
  const asked: unknown[] = [];
  jest.mocked(httpRequest).mockImplementation((async ({ params }: { params: object }) => {
    asked.push(params);
    return { data: {} };
  }) as never);
  const show = (players: number[]) => (
    <Provider store={atTable(players)}>
      <PlayerProfileModal />
    </Provider>
  );
  const { rerender } = render(show([me, other]));
  await act(async () => {});
  // The same ids come in a new array and a new record, so a comparison by identity would send a
  // second request here.
  rerender(show([me, other]));
  await act(async () => {});
  expect(asked).toEqual([{ userIds: [me, other], getCompleteProfileData: true }]);
  expect(has('Welcome to Velquaron!')).toBe(true);

  // Player 3 has no name in the store, which is why the text below begins with the general word
  // "Player".
  rerender(show([me, other, third]));
  await act(async () => {});
  expect(asked).toHaveLength(2);
  expect(has('Player has not played cash games in the last 7 days')).toBe(true);
});

it('asks once whether a player has a day to celebrate, however often their seat is drawn', async () => {
  // Drops the calls and the implementation left by the test before, which would otherwise spoil
  // the count.
  jest.mocked(httpRequest).mockReset();
  jest.mocked(httpRequest).mockResolvedValue({ data: { [other]: profile } } as never);
  for (const _visit of ['first', 'second']) {
    const seat = render(
      <Provider store={store}>
        <PlayerMileStoneIcon userId={other} />
      </Provider>,
    );
    await act(async () => {});
    // The second visit is a fresh mount, so whatever prevents another request must live outside
    // the component.
    seat.unmount();
  }
  expect(httpRequest).toHaveBeenCalledTimes(1);
});
