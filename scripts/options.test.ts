/*
 * Checks readOptions against a fixed list of two situations: the defaults, the two ways to write a
 * value, and the line that each refusal must contain.
 */
import { readOptions } from './options';

const situations = ['new-player', 'returning-player'];

it('starts the cash flavour on port 4000 unless told otherwise', () => {
  expect(readOptions([], situations)).toMatchObject({ flavour: 'cash', port: 4000, dev: false });
  // One value follows "=" in the same argument, the others stand in the next argument.
  expect(
    readOptions(['--flavour=practice', '--situation', 'new-player', '--port', '4100'], situations),
  ).toMatchObject({ flavour: 'practice', situation: 'new-player', port: 4100 });
});

it.each([
  [['--flavour', 'gold'], 'Unknown flavour "gold". Known: cash, practice.'],
  [['--situation', 'rich'], 'Unknown situation "rich". Known: new-player, returning-player.'],
  [['--port', '80'], '"80" is not a port between 1024 and 65000.'],
  [['--fast'], 'Unknown option "--fast". Known: --flavour, --situation, --port, --dev.'],
])('refuses %j with one clear line', (args, line) => {
  expect(() => readOptions(args, situations)).toThrow(line);
});
