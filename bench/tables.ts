import { monitorEventLoopDelay } from 'node:perf_hooks';
import { setTimeout as wait } from 'node:timers/promises';
import { createFloor } from '../sandbox/games/floor';
import { type Variant, variants } from '../sandbox/world/variants';
import { createWorld } from '../sandbox/world/world';
import type { Figure } from './figure';

const tables = 500;
const seconds = 20;
/** The first games begin together; by then every table has its own rhythm. */
const settlingMs = 20_000;
/** The timer that measures the delay rings this often, and its own wait counts as delay. */
const resolutionMs = 5;

export async function measureTables(): Promise<Figure[]> {
  const { delay, load, messagesPerSecond } = await letBotsPlay();
  const late = (nanoseconds: number) =>
    `${Math.max(0, nanoseconds / 1e6 - resolutionMs).toFixed(1)} ms`;
  return [
    {
      name: `${tables} tables of bots: how late turns end`,
      value: `${late(delay.percentile(50))}, one of a hundred ${late(delay.percentile(99))}, worst ${late(delay.max)}`,
      yardstick: 'target 100 ms',
    },
    {
      name: `${tables} tables of bots: load`,
      value: `${Math.round(load * 100)} % of one core`,
      yardstick: `${Math.round(messagesPerSecond)} messages a second`,
    },
  ];
}

/** Tables of all kinds, in real time: how late the process comes to what is due, and what it takes. */
async function letBotsPlay() {
  const world = createWorld({ port: 0, flavour: 'cash' });
  let messages = 0;
  const floor = createFloor(world, { tell: () => messages++, missedLimitOf: () => 3 });
  const offered = variants.filter(({ isPrivate }) => !isPrivate);
  const fill = () => {
    for (let count = floor.all().length; count < tables; count++) {
      floor.openForBots(offered[count % offered.length] as Variant);
    }
  };

  fill();
  await wait(settlingMs);
  messages = 0;
  const delay = monitorEventLoopDelay({ resolution: resolutionMs });
  const before = process.cpuUsage();
  delay.enable();
  for (let second = 0; second < seconds; second++) {
    await wait(1000);
    fill();
  }
  delay.disable();
  const { user, system } = process.cpuUsage(before);
  world.clock.stop();
  return { delay, load: (user + system) / 1e6 / seconds, messagesPerSecond: messages / seconds };
}
