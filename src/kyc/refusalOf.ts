import { firstError } from '@/core/api/firstError';

interface ServerRefusal {
  code: string;
  message: string;
  /** The code behind the server's own. */
  errorCode?: number | string;
}

/** What the server said when it refused; empty for a request that was lost on its way. */
export function refusalOf(errors: unknown): ServerRefusal {
  const refusal = Array.isArray(errors) ? firstError(errors) : undefined;
  const { errorCode } = (refusal?.data ?? {}) as Pick<ServerRefusal, 'errorCode'>;
  return { code: refusal?.code ?? '', message: refusal?.message ?? '', errorCode };
}
