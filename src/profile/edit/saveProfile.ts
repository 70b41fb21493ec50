import { getUserDetails } from '@/core/api/userApi';
import type { Settled } from '@/foundation/http/settle';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import { tellDisplayName } from '../displayName/saveDisplayName';
import { saveUser } from '../saveUser';

/** Saves the name, and the e-mail address if it is another: each new one has to be verified. */
export async function saveProfile(name: string, address: string): Promise<Settled> {
  // Keyboards end a suggestion with a blank, which the record does not keep.
  const [displayName, email] = [name.trim(), address.trim()];
  const { email: known } = store.getState().userDetailsReducer.userDetails;
  const outcome = await saveUser(
    email === (known ?? '') ? { displayName } : { displayName, email },
  );
  store
    .dispatch(getUserDetails())
    .then(({ data }) => tellDisplayName(data.displayName))
    .catch(noop);
  return outcome;
}
