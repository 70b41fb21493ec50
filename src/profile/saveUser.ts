/*
 * Sends changed profile fields to the server and sorts a refusal back to the field it concerns.
 * `saveUser` yields a settled outcome, which a form can pass to `objectionTo` once for each field
 * it shows.
 */
import { UPDATE_USER_ERRORS } from '@/constants/serverCodes';
import { firstError } from '@/core/api/firstError';
import { getUserDetails, updateUser } from '@/core/api/userApi';
import type { UserDetails } from '@/core/records/user';
import { type Settled, settle } from '@/foundation/http/settle';
import { store } from '@/store';

type Changes = Partial<Pick<UserDetails, 'displayName' | 'email'>>;

/** Saves what the player says about themselves. */
export const saveUser = (changes: Changes): Promise<Settled> =>
  settle(store.dispatch(updateUser(changes)), async () => {
    // This check reads the user afresh and compares field by field: after a change to `email`
    // alone, `displayName` is not looked at.
    const { data } = await store.dispatch(getUserDetails());
    return Object.entries(changes).every(
      ([field, value]) => data[field as keyof Changes] === value,
    );
  });

/**
 * The record is keyed by `Changes`, so a field added there does not compile until its error codes
 * are listed here.
 */
const fieldCodes: Record<keyof Changes, readonly string[]> = {
  displayName: UPDATE_USER_ERRORS.displayNameErrorCodes,
  email: UPDATE_USER_ERRORS.emailErrorCodes,
};

/** What the server has against one field; nothing when the refusal is about something else. */
export function objectionTo(field: keyof Changes, outcome: Settled): string | undefined {
  const { code = '', message } = firstError(outcome.is === 'refused' && outcome.errors) ?? {};
  return fieldCodes[field].includes(code) ? message : undefined;
}
