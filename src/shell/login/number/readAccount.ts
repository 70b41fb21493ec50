import {
  firstError,
  isSuccess,
  REQUEST_TIMEOUT_ERROR_MESSAGE,
  refusalReason,
} from '@/core/api/firstError';
import { getUserStatus } from '@/core/api/userApi';
import ResourceController from '@/locale';
import { store } from '@/store';

const NO_ACCOUNT_YET = '404';

type Account =
  | { canLogIn: true; isNew: boolean }
  /** The reason is empty when the player has been told already. */
  | { canLogIn: false; reason: string };

/** Asks the server whether this number may log in, and whether that opens an account. */
export async function readAccount(mobile: string): Promise<Account> {
  const answer = await store.dispatch(getUserStatus(mobile));
  if (isSuccess(answer)) {
    if (answer.data?.isUserBlocked === 0) return { canLogIn: true, isNew: false };
    return { canLogIn: false, reason: 'User is blocked' };
  }
  const error = firstError(answer);
  if (error?.code === NO_ACCOUNT_YET) return { canLogIn: true, isNew: true };
  if (error?.message === REQUEST_TIMEOUT_ERROR_MESSAGE) return { canLogIn: false, reason: '' };
  const reason = refusalReason(answer) || ResourceController.get('Global.Text.GenericError');
  return { canLogIn: false, reason };
}

/** Whether the last number that was asked about had no account then. */
export const hadNoAccount = (): boolean =>
  firstError(store.getState().userStatusReducer.getUserStatusErrors)?.code === NO_ACCOUNT_YET;
