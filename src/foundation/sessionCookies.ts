import { readCookies } from '@/platform/cookies';
import { areRequestsRefused } from './http/sendRequest';

const names = { deviceId: 'zp-device-id', sessionId: 'zp-session-id' } as const;
const fields = ['deviceId', 'sessionId'] as const;
type Field = (typeof fields)[number];

/**
 * The login as the cookies of the API host hold it, and the function that reads it again, or, asked for
 * one value, only while that is unknown. Reading never fails, and leaves what was known where a cookie
 * is missing. Everybody who keeps the record sees new values.
 */
export function createSessionCookies(host: () => string, onFailure = () => {}) {
  const session: Record<Field, string> = { deviceId: '', sessionId: '' };

  async function read(): Promise<typeof session>;
  async function read(field: Field): Promise<string>;
  async function read(wanted?: Field) {
    if (wanted && session[wanted]) return session[wanted];
    try {
      // Those of another player would open their tables here.
      const cookies = areRequestsRefused() ? {} : await readCookies(host());
      for (const field of fields) session[field] = cookies[names[field]] ?? session[field];
    } catch {
      // The server refuses a session that is over.
      onFailure();
    }
    return wanted ? session[wanted] : session;
  }
  return { session, read };
}
