/*
 * Checks the help texts for the cost of a drop, the place of the rapid question and texts that are
 * missing.
 */
import { GAME_TYPES_IDENTIFIER } from '@gameplay-sdk';
import { addGameSlices } from '@/store/gameSlices';
import { questionsAbout } from './questions';

beforeAll(addGameSlices);

it.each([
  ['Pool101', 'lose by 20 points. If you drop any time after that, you lose by 40 points'],
  ['Pool201', 'lose by 25 points. If you drop any time after that, you lose by 50 points'],
  ['Pool61', 'lose by 15 points. If you drop any time after that, you lose by 30 points'],
] as const)('tells what a drop costs in %s', (name, expected) => {
  const about = questionsAbout(GAME_TYPES_IDENTIFIER[name], false);
  expect(about?.questions.flatMap((entry) => entry?.answer ?? []).join()).toContain(expected);
});

it('speaks of rapid rummy only where it is played, and of no unknown game', () => {
  const { Points } = GAME_TYPES_IDENTIFIER;
  // Points has seven places, and the rapid one is empty when the flag is false. Filtering drops
  // that gap, which leaves 6.
  expect(questionsAbout(Points, false)?.questions.filter(Boolean)).toHaveLength(6);
  expect(questionsAbout(Points, true)?.questions.filter(Boolean)).toHaveLength(7);
  expect(questionsAbout(6, true)).toBeUndefined();
});

it('has a text for everything that it says', () => {
  const said = Object.values(GAME_TYPES_IDENTIFIER).map((type) => questionsAbout(type, true));
  // The keys of the help texts share this prefix, so finding it in the output means that a key
  // came through instead of its text.
  expect(JSON.stringify(said)).not.toMatch(/HowToPlayRummy/);
});
