import { ENDPOINT } from './config/endpoints';
import { httpRequest } from './http/httpRequest';
import { UserInfo } from './userInfo';

const maxLogLines = 50;
/** Until a player is known nothing is shipped; older lines then make room for newer ones. */
const maxWaitingLines = 1000;

let logsData: string[] = [];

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

async function publishLogs() {
  const userId = UserInfo.getInstance().getUserId();
  if (!userId) return;
  const logs = logsData;
  logsData = [];
  try {
    await httpRequest({
      baseURL: ENDPOINT.LOGS_API,
      url: '/logsHandler',
      method: 'post',
      body: { userId, logs },
    });
  } catch (failure) {
    Logger.write('Logger', 'Failed to publish logs', failure);
  }
}

/** The SDK's log: lines wait in memory and travel to the log collector in batches. */
export const Logger = {
  write(...parts: unknown[]) {
    const time = new Date().toString().replace(/ \(.*\)$/, '');
    logsData.push([time, ...parts.map(toText)].join(' - '));
    if (logsData.length > maxWaitingLines) logsData.shift();
    if (logsData.length > maxLogLines) void publishLogs();
  },
  publishLogs,
};
