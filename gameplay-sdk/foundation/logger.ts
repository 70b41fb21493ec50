import { ENDPOINT } from './config/endpoints';
import { httpRequest } from './http/httpRequest';
import { UserInfo } from './userInfo';
import { createThread } from './utils/time';

const maxLogLines = 50;
/** Until a player is known nothing is shipped; older lines then make room for newer ones. */
const maxWaitingLines = 1000;

interface Line {
  time: Date;
  parts: unknown[];
}

let logsData: Line[] = [];

const SECRET_KEY = /token|session|cookie|password|tablePin|dsn/i;

/**
 * What opens a door stays out of the log. Errors show nothing of themselves in JSON, or far too
 * much: that of a failed request holds the request, which may be the log itself.
 */
function toLoggable(this: Record<string, unknown>, key: string, value: unknown): unknown {
  if (SECRET_KEY.test(key)) return '[hidden]';
  const error = this[key];
  return error instanceof Error ? { name: error.name, message: error.message } : value;
}

function toText(part: unknown): string {
  if (typeof part !== 'object') return String(part);
  try {
    return JSON.stringify(part, toLoggable);
  } catch {
    return '[unreadable]';
  }
}

const toLogLine = ({ time, parts }: Line): string =>
  [time.toString().replace(/ \(.*\)$/, ''), ...parts.map(toText)].join(' - ');

async function publishLogs() {
  const userId = UserInfo.getInstance().getUserId();
  if (!userId) return;
  const lines = logsData;
  logsData = [];
  // Whatever filled the log, such as a move at a table, is on screen first.
  await new Promise<void>((resolve) => createThread(resolve));
  try {
    await httpRequest({
      baseURL: ENDPOINT.LOGS_API,
      url: '/logsHandler',
      method: 'post',
      body: { userId, logs: lines.map(toLogLine) },
    });
  } catch (failure) {
    Logger.write('Logger', 'Failed to publish logs', failure);
  }
}

/**
 * The SDK's log: lines wait in memory and travel to the log collector in batches. They become text
 * only then, because a table writes its whole record at each move: nothing that is written here may
 * be changed in place afterwards.
 */
export const Logger = {
  write(...parts: unknown[]) {
    logsData.push({ time: new Date(), parts });
    if (logsData.length > maxWaitingLines) logsData.shift();
    if (logsData.length > maxLogLines) void publishLogs();
  },
  publishLogs,
};
