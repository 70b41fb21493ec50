import type { Refusal } from '../world/refusal';

/** The one form that all replies have. */
export const envelope = {
  success: (data: unknown) => ({ status: { success: true, errors: [] }, data: data ?? null }),
  refusal: ({ code, message, data }: Refusal) => ({
    status: { success: false, errors: [{ code, message, data }] },
    data: null,
  }),
};
