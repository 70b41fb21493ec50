import { buildConfig } from '@/platform/build';
import { httpRequest } from '../http/httpRequest';
import { UserInfo } from '../identity/userInfo';
import { normalizeLogLines } from './logLine';

type LogEntry = string | { type: string; log: string };

const MAX_LOG_LINES = 10;
/** Before sign-in nothing can be shipped; older entries then make room for newer ones. */
const MAX_WAITING_ENTRIES = 1000;

let logsData: LogEntry[] = [];

async function publishLogs(): Promise<void> {
  const userId = UserInfo.getInstance().getUserId();
  if (!userId) return;
  const logs = logsData;
  logsData = [];
  try {
    await httpRequest({
      baseURL: buildConfig.hosts.log,
      url: '/logsHandler',
      method: 'POST',
      body: { userId, logs },
    });
  } catch (failure) {
    Logger.write('Logger', 'Failed to publish logs', failure);
  }
}

function append(entry: LogEntry): void {
  logsData.push(entry);
  if (logsData.length > MAX_WAITING_ENTRIES) logsData.shift();
  if (logsData.length > MAX_LOG_LINES) void publishLogs();
}

/** The app's only log: lines wait in memory and travel to the log collector in batches. */
export const Logger = {
  write(...args: unknown[]): void {
    append(normalizeLogLines(args));
  },
  /** An entry that the log search finds by its type. */
  writeToELK(type: string, ...args: unknown[]): void {
    append({ type, log: normalizeLogLines(args) });
  },
};
