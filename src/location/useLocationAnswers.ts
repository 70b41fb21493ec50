/*
 * Turns what the player taps in the location sheet into an answer for whoever asked. The asker's
 * two callbacks lie in the store beside the question; agreeing calls one, closing the other, and
 * both first put `noQuestion` in their place.
 */
import {
  LOCATION_PERMISSION_ERROR_MESSAGES,
  LOCATION_PERMISSION_POP_UP_TYPE,
} from '@/constants/location';
import { ROUTES } from '@/constants/routes';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS, MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { setPermissionPopUpTypeModal } from '@/core/api/appConfigApi';
import { Logger } from '@/core/logger';
import ResourceController from '@/locale';
import { openSettings } from '@/platform/permissions';
import { store, useAppDispatch, useAppSelector } from '@/store';
import { openDialer } from '@/utils/appLinks';
import { noop } from '@/utils/callbacks';
import { openScreen } from '@/utils/openScreen';

const { goToSettings, callCsTeam } = MIX_PANEL_ACTION_VALUE_CONSTANTS;

/** Takes the question from the screen. */
const noQuestion = {
  visiblity: false,
  locationPermissionData: { type: LOCATION_PERMISSION_POP_UP_TYPE.emptyState },
  resolveLocationPermission: noop,
  rejectLocationPermission: noop,
};

const reportResponse = (response: string) =>
  tellMixPanel(ANALYTIC_EVENTS.MixPanel.LocationAccessHalfCardResponse, { response });

/**
 * Gives no answer: the question stays open and the asker goes on waiting.
 */
function callSupport(): void {
  reportResponse(callCsTeam);
  openDialer(ResourceController.get('Support.Text.CallUsNumber'));
}

/** Whoever asked it hears that the player gives no answer. */
export function closeLocationQuestion(): void {
  // Must be read before the dispatch, which replaces it with a no-op; read afterwards, the asker
  // would never hear of the closing.
  const { rejectLocationPermission } = store.getState().locationPermissionPopUpTypeReducer;
  void store.dispatch(setPermissionPopUpTypeModal(noQuestion));
  rejectLocationPermission(LOCATION_PERMISSION_ERROR_MESSAGES.locationModalClosed);
}

export type LocationAnswers = ReturnType<typeof useLocationAnswers>;

/** What a player can do about the question for their location. Whoever asked it gets the answer. */
export function useLocationAnswers() {
  const dispatch = useAppDispatch();
  const resolveLocationPermission = useAppSelector(
    (state) => state.locationPermissionPopUpTypeReducer.resolveLocationPermission,
  );
  // The callback comes from the last render, so clearing the store first does not lose it.
  const agree = () => {
    void dispatch(setPermissionPopUpTypeModal(noQuestion));
    resolveLocationPermission();
  };
  return {
    agree,
    callSupport,
    close: closeLocationQuestion,
    openSystemSettings() {
      reportResponse(goToSettings);
      // Nobody waits for the settings to open: the asker is answered at once, and a failure is
      // only logged.
      openSettings().catch((error) => Logger.write('Settings not opened', error));
      agree();
    },
    // Going home resolves the question as well, rather than rejecting it.
    goHome() {
      openScreen(ROUTES.Lobby);
      agree();
    },
  };
}
