// These change time, chance and requests for everything that follows.
import './time';
import './random';
import './phone/http';
import { randomInt } from 'node:crypto';
import { parseArgs } from 'node:util';
import { soak } from './soak';

const { values } = parseArgs({
  options: {
    faults: { type: 'string', default: '200' },
    seed: { type: 'string', default: `${randomInt(1_000_000)}` },
    log: { type: 'string' },
  },
});

async function main() {
  const [faults, seed] = [Number(values.faults), Number(values.seed)];
  const wrong = await soak({ faults, seed, log: Number(values.log) });
  console.log(`faults ${faults}, wrong ${wrong}`);
  process.exit(wrong > 0 ? 1 : 0);
}

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
