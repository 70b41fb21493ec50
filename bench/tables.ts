import { benchTables } from '../sandbox/games/bench';
import type { Figure } from './figure';

export async function measureTables(): Promise<Figure[]> {
  const { tables, newsPerSecond, lateness, load } = await benchTables();
  return [
    {
      name: `${tables} tables of bots: how late turns end`,
      value: `${lateness.medianMs.toFixed(1)} ms, one of a hundred ${lateness.p99Ms.toFixed(1)} ms, worst ${lateness.worstMs.toFixed(1)} ms`,
      yardstick: 'target 100 ms',
    },
    {
      name: `${tables} tables of bots: load`,
      value: `${Math.round(load * 100)} % of one core`,
      yardstick: `${newsPerSecond} messages a second`,
    },
  ];
}
