export const minute = 60_000;
export const hour = 60 * minute;
export const day = 24 * hour;

/** As most replies tell a moment. */
export const timeText = (moment: number): string => new Date(moment).toISOString();

export interface Clock {
  now(): number;
  /** Runs an action once so many milliseconds have passed on this clock. Returns its cancellation. */
  after(ms: number, action: () => void): () => void;
  /** Moves the clock; whatever falls due on the way happens at once. */
  move(ms: number): void;
  stop(): void;
}

interface Alarm {
  due: number;
  action: () => void;
  timer?: NodeJS.Timeout;
}

const longestTimer = 2 ** 31 - 1;

export function createClock(): Clock {
  const alarms = new Set<Alarm>();
  let offset = 0;
  let isStopped = false;
  const now = () => Date.now() + offset;

  function arm(alarm: Alarm) {
    clearTimeout(alarm.timer);
    const wait = Math.max(0, alarm.due - now());
    alarm.timer = setTimeout(() => ring(alarm), Math.min(wait, longestTimer));
  }

  function ring(alarm: Alarm) {
    if (alarm.due > now()) return arm(alarm);
    alarms.delete(alarm);
    try {
      alarm.action();
    } catch (error) {
      console.error('An alarm of the sandbox failed:', error);
    }
  }

  return {
    now,
    after(ms, action) {
      if (isStopped) return () => {};
      const alarm: Alarm = { due: now() + ms, action };
      alarms.add(alarm);
      arm(alarm);
      return () => {
        clearTimeout(alarm.timer);
        alarms.delete(alarm);
      };
    },
    move(ms) {
      offset += ms;
      for (const alarm of alarms) arm(alarm);
    },
    stop() {
      isStopped = true;
      for (const alarm of alarms) clearTimeout(alarm.timer);
      alarms.clear();
    },
  };
}
