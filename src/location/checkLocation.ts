import { LOCATION_FLOW_FOR_BRIVO } from '@/constants/location';
import { tellMixPanel } from '@/core/analytics';
import {
  firstError,
  isSignedOut,
  isSuccess,
  REQUEST_TIMEOUT_ERROR_MESSAGE,
} from '@/core/api/firstError';
import type { ApiResult } from '@/core/api/types';
import { submitLocation } from '@/core/api/userApi';
import { Logger } from '@/core/logger';
import type { LocationCheckResult } from '@/core/records/user';
import type { Position } from '@/platform/position';
import { store } from '@/store';
import { getAppConfigFromStore, getAppLocationConfigFromStore } from '@/store/selectors';
import { sleep } from '@/utils/callbacks';
import { LocationPermissionCheck, RequestLocationPermission } from '@/utils/permissions';
import { GetLocation } from '@/utils/position';
import type { LocationOccasion } from './occasions';

export type LocationVerdict =
  | { answer: 'allowed' }
  | { answer: 'barred'; state?: string }
  | { answer: 'noPermission' }
  | { answer: 'noPosition'; error: Error }
  | { answer: 'noConnection' }
  | { answer: 'serverFailure' }
  /** Another check is under way, the session has ended, or the player has turned back. */
  | { answer: 'dropped'; hasTurnedBack?: boolean };

/** For reports of how players answer the request for their location. */
export interface PermissionReports {
  onAsk?: () => void;
  onAnswer?: (isGranted: boolean) => void;
}

export const isAtTable = (): boolean => store.getState().managedSessionReducer.isInGameplay;

/** The location popup belongs to the lobby. */
export const speaksByPopup = ({ popup }: LocationOccasion): boolean =>
  !isAtTable() &&
  popup !== 'never' &&
  (popup === 'always' || !!getAppConfigFromStore().locationPermissionNewUIEnabled);

async function mayReadPosition(
  occasion: LocationOccasion,
  { onAsk, onAnswer }: PermissionReports,
): Promise<boolean> {
  if (await LocationPermissionCheck()) return true;
  // Nothing could take the questions away again when the player's turn comes.
  if (isAtTable()) return false;
  onAsk?.();
  const isGranted = await RequestLocationPermission({
    locationPermissionNewUIEnabled: speaksByPopup(occasion),
    screenName: occasion.screenName,
    logMixPanelEvents: tellMixPanel,
  });
  onAnswer?.(isGranted);
  return isGranted;
}

async function findPosition(
  { flow, log }: LocationOccasion,
  isFresh: boolean,
): Promise<Position | Error> {
  const startedAt = performance.now();
  try {
    const position = await GetLocation(isFresh, LOCATION_FLOW_FOR_BRIVO[flow]);
    const seconds = Math.round(performance.now() - startedAt) / 1000;
    Logger.write(
      `Time taken to fetch location in ${log.file} is ${seconds}sec with disableCache flag as ${isFresh}`,
    );
    return position;
  } catch (error) {
    Logger.write(log.noPosition, error);
    return error instanceof Error ? error : new Error('');
  }
}

function toVerdict(reply: ApiResult<LocationCheckResult>): LocationVerdict {
  if (isSuccess(reply)) {
    const { isAllowed, state } = reply.data;
    return isAllowed ? { answer: 'allowed' } : { answer: 'barred', state };
  }
  if (isSignedOut(reply)) return { answer: 'dropped' };
  const hasAnswered = firstError(reply)?.message !== REQUEST_TIMEOUT_ERROR_MESSAGE;
  return { answer: hasAnswered ? 'serverFailure' : 'noConnection' };
}

async function judgePosition(
  occasion: LocationOccasion,
  isFresh: boolean,
): Promise<LocationVerdict> {
  const position = await findPosition(occasion, isFresh);
  if (position instanceof Error) return { answer: 'noPosition', error: position };

  const { latitude, longitude, accuracy } = position.coords;
  const verdict = toVerdict(
    await store.dispatch(submitLocation(latitude, longitude, accuracy, occasion.action)),
  );
  const { useRecursionFlow, delayInRecursionFlow } = getAppLocationConfigFromStore();
  if (verdict.answer !== 'barred' || isFresh || !useRecursionFlow) return verdict;
  // The phone may have remembered an old position.
  await sleep(delayInRecursionFlow);
  return judgePosition(occasion, true);
}

/**
 * What speaks for or against it where the player is. For those who run one check at a time, by the lock
 * below or their own.
 */
export async function findVerdict(
  occasion: LocationOccasion,
  reports: PermissionReports = {},
): Promise<LocationVerdict> {
  if (!(await mayReadPosition(occasion, reports))) return { answer: 'noPermission' };
  return judgePosition(occasion, occasion.isFresh ?? false);
}

/** The same while other questions are still open: nothing where the player would have to be asked. */
export const findVerdictAhead = async (
  occasion: LocationOccasion,
): Promise<LocationVerdict | undefined> =>
  (await LocationPermissionCheck()) ? judgePosition(occasion, false) : undefined;

let isUnderWay = false;

/** Drops a check that begins while another one runs. */
export async function oneAtATime(check: () => Promise<LocationVerdict>): Promise<LocationVerdict> {
  if (isUnderWay) return { answer: 'dropped' };
  isUnderWay = true;
  try {
    return await check();
  } finally {
    isUnderWay = false;
  }
}
