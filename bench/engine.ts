import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import type { EngineMemory } from '../soak/measureMemory';
import type { PushTimes } from '../soak/measurePushes';
import type { Figure } from './figure';

const inMilliseconds = (time: number) => `${time.toFixed(3)} ms`;
const inKilobytes = (bytes = 0) => `${Math.round(bytes / 1024)} KB`;

export async function measurePushes(): Promise<Figure[]> {
  const { pushes, median, worstOfHundred, bareMedian } = await measure<PushTimes>('measurePushes');
  return [
    {
      name: 'Push, from the socket to the store',
      value: `${inMilliseconds(median)}, one of a hundred ${inMilliseconds(worstOfHundred)}`,
      yardstick: `target 0.25 ms; the same ${pushes} pushes into a bare store ${inMilliseconds(bareMedian)}`,
    },
  ];
}

export async function measureMemory(): Promise<Figure[]> {
  const memory = await measure<EngineMemory>('measureMemory');
  return [
    {
      name: 'Memory of the engine after 1,000 deals',
      value: inKilobytes(memory[1000]),
      yardstick: `after 100 deals ${inKilobytes(memory[100])}, target within 10 %`,
    },
  ];
}

/** The engine runs without a phone, in a process of its own with stand-ins for the platform. */
async function measure<Result>(script: string): Promise<Result> {
  const { stdout } = await promisify(execFile)(
    process.execPath,
    ['--import', 'tsx', `soak/${script}.ts`],
    { env: { ...process.env, TSX_TSCONFIG_PATH: 'soak/tsconfig.json' } },
  );
  return JSON.parse(stdout);
}
