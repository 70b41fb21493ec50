// These change time, chance and requests for everything that follows.
import './time';
import './random';
import './phone/http';
import { randomInt } from 'node:crypto';
import { parseArgs } from 'node:util';
import { soakMoney } from './money/soakMoney';
import { soakResults } from './tables/soakResults';
import { soakTables } from './tables/soakTables';

const { values } = parseArgs({
  options: {
    faults: { type: 'string', default: '400' },
    seed: { type: 'string', default: `${randomInt(1_000_000)}` },
    log: { type: 'string', default: '0' },
  },
});

// A phone notes a promise that nobody watches, and goes on; a screen that cannot be drawn is the end.
process.on('unhandledRejection', () => {});
process.on('uncaughtException', fail);

function fail(error: unknown): never {
  console.error(error);
  process.exit(1);
}

function readNumber(name: keyof typeof values): number {
  if (!/^\d+$/.test(values[name])) fail(`--${name} takes a whole number, not "${values[name]}".`);
  return Number(values[name]);
}

/** Half of the faults meet a player at the tables, half one who moves money. */
async function main() {
  const [seed, log] = [readNumber('seed'), readNumber('log')];
  const faults = log > 0 ? 2 * log : readNumber('faults');
  const atTables = Math.ceil(faults / 2);
  const wrong =
    soakResults({ games: faults, seed }) +
    (await soakTables({ faults: atTables, seed, log })) +
    (await soakMoney({ faults: faults - atTables, seed, log }));
  console.log(`faults ${faults} of seed ${seed}, wrong ${wrong}`);
  process.exit(wrong > 0 ? 1 : 0);
}

main().catch(fail);
