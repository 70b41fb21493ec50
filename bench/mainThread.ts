import type { CDPSession } from '@playwright/test';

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
