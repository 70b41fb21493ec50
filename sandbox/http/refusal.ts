/** A reply that says no, in the form in which the app expects it. */
export class Refusal extends Error {
  constructor(
    readonly code: string,
    message: string,
    readonly data: unknown = null,
    readonly httpStatus = 200,
  ) {
    super(message);
  }
}

export const envelope = {
  success: (data: unknown) => ({ status: { success: true, errors: [] }, data: data ?? null }),
  refusal: ({ code, message, data }: Refusal) => ({
    status: { success: false, errors: [{ code, message, data }] },
    data: null,
  }),
};
