import { LOCATION_PERMISSION_POP_UP_TYPE, type LocationPrompt } from '@/constants/location';
import { ROUTES } from '@/constants/routes';
import { TOAST_DURATIONS } from '@/constants/timing';
import { Logger } from '@/core/logger';
import { ToastMessage } from '@/core/toast';
import ResourceController from '@/locale';
import { openScreen } from '@/utils/openScreen';
import { getUserLocationPermissionResponse } from '@/utils/position';
import { isAtTable, type LocationVerdict, speaksByPopup } from './checkLocation';
import type { LocationOccasion } from './occasions';

const { bannedStateLocation, unableToGetLocation } = LOCATION_PERMISSION_POP_UP_TYPE;

/** Resolves once the player has answered: false if they only closed the popup, which is logged. */
export async function openLocationPopUp(
  prompt: LocationPrompt,
  closedLog = `Location popup ${prompt.type} closed`,
): Promise<boolean> {
  try {
    return await getUserLocationPermissionResponse(prompt);
  } catch (error) {
    Logger.write(closedLog, error);
    return false;
  }
}

function promptFor(
  { screenName, barredScreenName = screenName }: LocationOccasion,
  verdict: LocationVerdict,
): LocationPrompt | undefined {
  if (verdict.answer === 'noPosition') return { type: unableToGetLocation, screenName };
  if (verdict.answer !== 'barred') return undefined;
  const bannedState = verdict.state;
  return { type: bannedStateLocation, screenName: barredScreenName, bannedState };
}

function toastFor(
  { texts = {}, popup }: LocationOccasion,
  { answer }: LocationVerdict,
  hasPopup: boolean,
): string | undefined {
  switch (answer) {
    case 'noPermission':
      if (isAtTable()) return texts.atTable;
      // The popup has just shown the way to the settings.
      return hasPopup && popup !== 'always' ? undefined : texts.noPermission;
    case 'barred':
      return texts.barred;
    case 'noPosition':
    case 'serverFailure':
      return 'Global.Text.GenericError';
    default:
      // A lost connection is told by the request itself.
      return undefined;
  }
}

/** Tells a player why they may not do something where they are, with a way on where there is one. */
export async function explainVerdict(
  occasion: LocationOccasion,
  verdict: LocationVerdict,
): Promise<void> {
  if (verdict.answer === 'allowed' || verdict.answer === 'dropped') return;
  const hasPopup = speaksByPopup(occasion);
  const prompt = hasPopup ? promptFor(occasion, verdict) : undefined;
  const toast = prompt ? undefined : toastFor(occasion, verdict, hasPopup);
  if (toast) {
    ToastMessage({ message: ResourceController.get(toast), duration: TOAST_DURATIONS.LONG });
  }
  const kind = verdict.answer === 'barred' ? 'bannedStateLocation' : 'unableToGetLocation';
  const hasChosenWay = prompt
    ? await openLocationPopUp(prompt, occasion.log.closedPopUp + kind)
    : false;
  // Whoever has gone to a table meanwhile stays there.
  if (occasion.leavesForLobby && !hasChosenWay && !isAtTable()) {
    openScreen(ROUTES.Lobby);
  }
}
