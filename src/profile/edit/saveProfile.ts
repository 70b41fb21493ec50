import { UPDATE_USER_ERRORS } from '@/constants/serverCodes';
import { firstError } from '@/core/api/firstError';
import { getUserDetails, updateUser } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import { store } from '@/store';
import { noop } from '@/utils/callbacks';
import { tellDisplayName } from '../displayName/saveDisplayName';

interface ProfileOutcome {
  isSaved: boolean;
  /** What the server has against one of the fields. */
  nameError?: string;
  emailError?: string;
}

/** Saves the name, and the e-mail address if it is another: each new one has to be verified. */
export async function saveProfile(displayName: string, email: string): Promise<ProfileOutcome> {
  const { email: known } = store.getState().userDetailsReducer.userDetails;
  const outcome = await send(email === (known ?? '') ? { displayName } : { displayName, email });
  store
    .dispatch(getUserDetails())
    .then(({ data }) => tellDisplayName(data.displayName))
    .catch(noop);
  return outcome;
}

async function send(body: { displayName: string; email?: string }): Promise<ProfileOutcome> {
  try {
    const { status } = await store.dispatch(updateUser(body));
    return { isSaved: !!status?.success };
  } catch (failure) {
    Logger.write('Error updating user details', failure);
    const { code = '', message } = firstError(failure) ?? {};
    const { emailErrorCodes, displayNameErrorCodes } = UPDATE_USER_ERRORS;
    if (emailErrorCodes.includes(code)) return { isSaved: false, emailError: message };
    if (displayNameErrorCodes.includes(code)) return { isSaved: false, nameError: message };
    return { isSaved: false };
  }
}
