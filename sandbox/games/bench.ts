import { monitorEventLoopDelay } from 'node:perf_hooks';
import { setTimeout as wait } from 'node:timers/promises';
import { variants } from '../world/variants';
import { createWorld } from '../world/world';
import { createFloor } from './floor';

interface TableLoad {
  tables: number;
  newsPerSecond: number;
  /** How late the process comes to what is due: the delay of a turn's end. */
  lateness: { medianMs: number; p99Ms: number; worstMs: number };
  /** Share of one processor core. */
  load: number;
}

/** Lets bots play at so many tables of all kinds, in real time, and measures how punctual they are. */
export async function benchTables(tables = 500, seconds = 20): Promise<TableLoad> {
  const world = createWorld({ port: 0, flavour: 'cash' });
  let news = 0;
  const floor = createFloor(world, { tell: () => news++, missedLimitOf: () => 3 });
  const offered = variants.filter(({ isPrivate }) => !isPrivate);
  const fill = () => {
    for (let count = floor.all().length; count < tables; count++) {
      floor.openForBots(offered[count % offered.length] as (typeof offered)[number]);
    }
  };

  fill();
  // The first games begin together; from then on every table has its own rhythm.
  await wait(20_000);
  news = 0;
  const delay = monitorEventLoopDelay({ resolution: 5 });
  const before = process.cpuUsage();
  delay.enable();
  for (let second = 0; second < seconds; second++) {
    await wait(1000);
    fill();
  }
  delay.disable();
  const { user, system } = process.cpuUsage(before);
  world.clock.stop();
  const ms = (nanoseconds: number) => Math.max(0, nanoseconds / 1e6 - 5);
  return {
    tables,
    newsPerSecond: Math.round(news / seconds),
    lateness: {
      medianMs: ms(delay.percentile(50)),
      p99Ms: ms(delay.percentile(99)),
      worstMs: ms(delay.max),
    },
    load: (user + system) / 1e6 / seconds,
  };
}
