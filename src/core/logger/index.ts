/*
 * Gathers log entries and posts them in batches to the log host under the player's id. While that
 * id is 0, entries wait. Logger.write and writeToELK fill the same queue, so their order is kept.
 */
import { createLog } from '@/foundation/log/createLog';
import { toLogLine } from '@/foundation/log/logLine';
import { buildConfig } from '@/platform/build';
import { httpRequest } from '../http/httpRequest';
import { UserInfo } from '../identity/UserInfo';

type LogEntry = string | { type: string; log: string };

const toLine = (parts: unknown[]) => toLogLine(new Date(), parts);

const log = createLog<LogEntry>({
  batchSize: 10,
  // Asked through the singleton when needed, since sign-in changes the id after this module has
  // loaded.
  getUserId: () => UserInfo.getInstance().getUserId(),
  toEntry: toLine,
  ship: (userId, logs) =>
    httpRequest({
      baseURL: buildConfig.hosts.log,
      url: '/logsHandler',
      method: 'POST',
      body: { userId, logs },
    }),
});

/** The app's only log. */
export const Logger = {
  write: log.write,
  /** An entry that the log search finds by its type. */
  writeToELK(type: string, ...parts: unknown[]): void {
    log.append({ type, log: toLine(parts) });
  },
};
