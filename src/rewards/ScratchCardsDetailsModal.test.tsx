/*
 * Renders the sheet for a claimed prize that ends, a claimed prize that does not and a missed
 * card, then checks the texts that must show and how many dates there are.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { SURPRISE_REWARD_TYPE, VARIABLE_REWARD_STATE } from '@/constants/rewards';
import { store } from '@/store';
import { ScratchCardsDetailsModal } from './ScratchCardsDetailsModal';

const { CLAIMED, MISSED } = VARIABLE_REWARD_STATE;
const prize = (rewardValidity: number) => ({
  rewardType: SURPRISE_REWARD_TYPE.BONUS,
  reward: 50,
  rewardId: 1,
  rewardValidity,
});
/**
 * Month 2 is March. The parts are local time, so the expected "10:00 am, 01 Mar 2027" does not
 * depend on the zone in which the test runs.
 */
const claimedAt = new Date(2027, 2, 1, 10).toISOString();

it.each([
  [
    'a prize with an end',
    CLAIMED,
    prize(7),
    ['50', '10:00 am, 01 Mar 2027', '10:00 am, 08 Mar 2027'],
  ],
  ['a prize without an end', CLAIMED, prize(0), ['50', '10:00 am, 01 Mar 2027']],
  ['a card that nobody scratched', MISSED, undefined, ['Oops!', 'Missed']],
])('tells of %s', (_what, state, allocatedReward, facts) => {
  const card = { allocationId: 1, configId: 1, allocationType: 2, state, allocatedReward };
  render(
    <Provider store={store}>
      <ScratchCardsDetailsModal
        data={allocatedReward ? { ...card, claimedAt } : card}
        isVisible
        type={state}
        handleClose={jest.fn()}
      />
    </Provider>,
  );
  for (const fact of facts) expect(screen.getByText(fact)).toBeTruthy();
  // Counting the year catches a date too many: the prize with validity 0 must give one match, and
  // the missed card none.
  expect(screen.queryAllByText(/2027/)).toHaveLength(facts.join().split('2027').length - 1);
});
