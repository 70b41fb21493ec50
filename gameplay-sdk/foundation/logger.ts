import { createLog } from '@/foundation/log/createLog';
import { toLogLine } from '@/foundation/log/logLine';
import { ENDPOINT } from './config/endpoints';
import { httpRequest } from './http/httpRequest';
import { UserInfo } from './UserInfo';
import { createThread } from './utils/time';

const log = createLog({
  batchSize: 50,
  getUserId: () => UserInfo.getInstance().getUserId(),
  toEntry: (parts) => ({ time: new Date(), parts }),
  async ship(userId, lines) {
    // Whatever filled the log, such as a move at a table, is on screen first.
    await new Promise<void>((resolve) => createThread(resolve));
    const logs = lines.map(({ time, parts }) => toLogLine(time, parts));
    await httpRequest({
      baseURL: ENDPOINT.LOGS_API,
      url: '/logsHandler',
      method: 'post',
      body: { userId, logs },
    });
  },
});

/**
 * The SDK's log. Its lines become text only when they are shipped, because a table writes its whole
 * record at each move: nothing that is written here may be changed in place afterwards.
 */
export const Logger = { write: log.write, publishLogs: log.publish };
