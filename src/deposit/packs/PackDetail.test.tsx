/*
 * Renders PackDetail and PackList with the real store and checks which benefit rows appear. The
 * first table spreads its benefits over a common pack and compares all texts in order, so a row
 * too many fails as surely as a missing one. The second feeds PackList a hand-made choice to show
 * that the countdown depends on the bonus.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import { PackDetail } from './PackDetail';
import { PackList } from './PackList';

/**
 * The worth is given and not added up from the benefits, so the total stays at ₹ 625 in all cases
 * of the table.
 */
const pack = { amount: 500, worth: 625, promoCode: 'ADD500', instantCash: 0, bonus: 50 };
const ticket = { type: 2, ticketWorth: 25, numOfTickets: 3, code: 'Evening Cup' };
const dailyReward = { rewardTitle: 'Daily login', rewardAmount: 0 };

it.each([
  ['extra cash and bonus', {}, false, ['Extra Cash', '₹0', 'Bonus', '₹ 50']],
  ['no extra cash where no pack has any', {}, true, ['Bonus', '₹ 50']],
  ['no hidden bonus', { hideBonus: true }, true, []],
  [
    'tickets',
    { ticketList: [ticket] },
    true,
    ['Bonus', '₹ 50', '3 Evening Cup Tournament', '₹ 25'],
  ],
  [
    'no ticket for money, nor one worth nothing',
    {
      ticketList: [
        { ...ticket, type: 1 },
        { ...ticket, ticketWorth: 0 },
      ],
    },
    true,
    ['Bonus', '₹ 50'],
  ],
  ['no daily reward of nothing', { dailyReward }, true, ['Bonus', '₹ 50']],
  [
    'a scratch card',
    { scratchCard: 'Up to ₹50' },
    true,
    ['Bonus', '₹ 50', 'Scratch Card', 'Up to ₹50'],
  ],
])('shows %s', (_what, benefits, hideIc, rows) => {
  render(
    <Provider store={store}>
      <PackDetail pack={{ ...pack, ...benefits }} hideIc={hideIc} />
    </Provider>,
  );
  // The pattern matches any text with at least one character, which makes the result the full list
  // of texts in the order of the tree.
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual([
    'Selected amount',
    '₹ 500',
    ...rows,
    'Total Rewards',
    '₹ 625',
  ]);
});

it.each([
  ['a bonus', 50, 1],
  ['no bonus', 0, 0],
])('counts down to the end of an offer with %s: %i', (_what, bonus, rows) => {
  // With a bonus of 0 PackList passes no end time down, although it gets one itself.
  const chosen = { ...pack, bonus };
  const choice = {
    packs: [chosen],
    chosen,
    amount: undefined,
    highlighted: 0,
    hasFailed: false,
    isTooMuch: false,
    load: () => undefined,
    enter: noop,
    type: noop,
    select: noop,
  };
  render(
    <Provider store={store}>
      <PackList choice={choice} offerEndsAt={Date.now() + 60_000} onRetry={() => {}} />
    </Provider>,
  );
  expect(screen.queryAllByText('Offer ends in')).toHaveLength(rows);
});
