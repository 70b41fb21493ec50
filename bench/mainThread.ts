import type { Browser, CDPSession, Page } from '@playwright/test';

/**
 * Reads how long the page's main thread has worked so far, in milliseconds. Time in which the machine
 * was busy with something else doesn't count.
 */
export async function watchMainThread(session: CDPSession): Promise<() => Promise<number>> {
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async () => {
    const { metrics } = await session.send('Performance.getMetrics');
    const task = metrics.find(({ name }) => name === 'TaskDuration');
    return (task?.value ?? 0) * 1000;
  };
}

interface TraceEvent {
  name: string;
  pid: number;
  tid: number;
  /** Of the thread's own work, in microseconds. */
  tdur?: number;
  args: { name?: string };
}

/**
 * The longest time for which the page heard nothing while it did this, in milliseconds, counted as
 * `watchMainThread` does.
 */
export async function longestTask(
  browser: Browser,
  page: Page,
  act: () => Promise<unknown>,
): Promise<number> {
  await browser.startTracing(page, { categories: ['toplevel'] });
  await act();
  const trace = await browser.stopTracing();
  const { traceEvents: events }: { traceEvents: TraceEvent[] } = JSON.parse(trace.toString());
  const threads = events
    .filter(({ name, args }) => name === 'thread_name' && args.name === 'CrRendererMain')
    .map(({ pid, tid }) => `${pid} ${tid}`);
  const tasks = events.filter(
    ({ name, pid, tid }) => name.endsWith('RunTask') && threads.includes(`${pid} ${tid}`),
  );
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000;
}
