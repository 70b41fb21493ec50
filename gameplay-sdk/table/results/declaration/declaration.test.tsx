/*
 * Tests three parts of the declaration lesson: which rules a set of groups keeps, what the review
 * says about points that could have been saved, and when the hook offers a lesson at all. The
 * first calls a plain function, the second renders the review, and the third runs the hook over a
 * store.
 */
import { render, renderHook, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { Meld } from '../../../engine/connection/messages';
import { MELD_TYPE } from '../../../engine/protocol/enums';
import { UserInfo } from '../../../foundation/UserInfo';
import { openTable, startStore } from '../../../testing/store';
import { DeclarationReview } from './DeclarationReview';
import { keptRules } from './keptRules';
import { useOwnDeclaration } from './useOwnDeclaration';

const { pureSequence, sequence, set, invalid } = MELD_TYPE;
/**
 * The cards are the same for every type, so the test groups differ just in meld_type and in the
 * validity derived from it.
 */
const meld = (meld_type: Meld['meld_type']): Meld => ({
  cards: ['1s', '2s', '3s'],
  valid: meld_type !== invalid,
  message: 'A group',
  points: 0,
  meld_type,
});

it.each([
  ['one pure sequence and sets', [pureSequence, set, set, invalid], [true, false, false]],
  ['two pure sequences', [pureSequence, pureSequence], [true, true, false]],
  ['only a sequence with a joker', [sequence, set], [false, true, false]],
])('shows which rules a declaration with %s has kept', (_what, types, kept) => {
  // Compares the flags by position, so the order in which keptRules returns its rules is part of
  // the test.
  expect(keptRules(types.map(meld)).map(({ isKept }) => isKept)).toEqual(kept);
});

it.each([
  ['20', 'You could have saved 20 points', 'Best group score = 12'],
  ['', 'You have already made the best groups possible', 'Your current score = 32'],
])('says what better groups would have saved (%j points)', (couldHaveSaved, first, second) => {
  // 32 declared points less the 20 saved give the expected best score of 12.
  const declared = { points: 32, melds: [meld(pureSequence)] };
  const best = { couldHaveSaved, melds: [meld(pureSequence), meld(set)] };
  render(
    <DeclarationReview
      lesson="better"
      joker="2c"
      onClose={jest.fn()}
      declared={declared}
      best={best}
    />,
  );
  expect(screen.getByText(first)).toBeTruthy();
  expect(screen.getByText(second)).toBeTruthy();
});

it.each([
  ['Lost', 'Won', 'better'],
  ['Won', 'Lost', undefined],
  // After too many moves the one who lays down first may still win.
  ['Lost', 'Waiting', undefined],
] as const)('who has %s with a poor hand, while the other has %s, is taught: %s', (...row) => {
  const [mine, others, lesson] = row;
  const store = startStore();
  // Must match the userId of the first score entry, which carries the result under test.
  UserInfo.getInstance().setUserId(1);
  const orderedScoreList = [
    { userId: 1, result: mine },
    { userId: 2, result: others },
  ];
  openTable({ settlement: { showTipsToDeclare: '1', orderedScoreList } });
  const { result: learned } = renderHook(() => useOwnDeclaration(7), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  expect(learned.current.lesson).toBe(lesson);
});
