/*
 * Turns the location question in the store into a card, and passes the player's answer to whoever
 * asked. The store holds the kind of question along with a resolve and a reject callback. The kind
 * picks one card from a table; closing that card rejects, while its buttons resolve, apart from
 * the call to support, which leaves the question open.
 */
import { useEffect } from 'react';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import {
  LOCATION_PERMISSION_ERROR_MESSAGES,
  LOCATION_PERMISSION_POP_UP_TYPE,
  LOCATION_POP_UP_TYPE_TO_POP_UP_NAME,
} from '@/constants/location';
import { ROUTES } from '@/constants/routes';
import { setPermissionPopUpTypeModal } from '@/core/actions/appConfigActions';
import { analyticManager } from '@/core/analytics';
import { ANALYTIC_EVENTS, MIX_PANEL_ACTION_VALUE_CONSTANTS } from '@/core/analytics/events';
import { appEventEmitter } from '@/core/appEventEmitter';
import { Logger } from '@/core/logger';
import ResourceController, { formatText, useResourceController } from '@/locale';
import { openSettings } from '@/platform/permissions';
import { useAppDispatch, useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { openDialer } from '@/utils/appLinks';
import { noop } from '@/utils/callbacks';
import { lookUp } from '@/utils/lookUp';
import { LocationCard, type Occasion } from './LocationCard';
import { screenTextKeys, textKeys } from './locationTexts';

const { emptyState, getLocation, gotToSetting, bannedStateLocation, unableToGetLocation } =
  LOCATION_PERMISSION_POP_UP_TYPE;
const { LocationAccessHalfCardSeen, LocationAccessHalfCardResponse } = ANALYTIC_EVENTS.MixPanel;
const { goToSettings, callCsTeam } = MIX_PANEL_ACTION_VALUE_CONSTANTS;
const { bullet } = UNICODE_SYMBOLS;
const record = analyticManager.MixPanelEvents.recordEventMixPanel;

/**
 * Written over a question when it ends. Its callbacks do nothing, and its type is neither drawn
 * nor recorded as seen.
 */
const noQuestion = {
  visiblity: false,
  locationPermissionData: { type: emptyState, screenName: '' },
  resolveLocationPermission: noop,
  rejectLocationPermission: noop,
};

/**
 * Talks with the player about their location: why it is asked for, how to allow it, and that play for
 * money is barred where they are. Whoever opened it waits for the answer.
 */
export function LocationPermissionPopUp() {
  const texts = useResourceController(textKeys);
  const dispatch = useAppDispatch();
  // `answer` gathers the rest of the slice, from which the two callbacks of the asker are used.
  const { visiblity, locationPermissionData, ...answer } = useAppSelector(
    (state) => state.locationPermissionPopUpTypeReducer,
  );
  const { type, screenName, bannedState } = locationPermissionData;
  // Depends on type and screen, so drawing again records nothing new. The empty state between two
  // questions changes `type`, which lets the same question count again when it is asked again.
  useEffect(() => {
    if (type === emptyState) return;
    const name = lookUp(LOCATION_POP_UP_TYPE_TO_POP_UP_NAME, type);
    record(LocationAccessHalfCardSeen, { screenName, type: name });
  }, [type, screenName]);

  // Comes before the answer in both cases. The store then holds the empty callbacks, but `answer`
  // still has the real ones from this render. If a callback opens a next question at once, that
  // one is not wiped.
  const end = () => void dispatch(setPermissionPopUpTypeModal(noQuestion));
  const close = () => {
    end();
    answer.rejectLocationPermission(LOCATION_PERMISSION_ERROR_MESSAGES.locationModalClosed);
  };
  const agree = () => {
    end();
    answer.resolveLocationPermission();
  };
  // Resolves without waiting for the settings to open, and a failure to open is only logged. The
  // asker learns that the player agreed to go there, not that the permission was granted.
  const openSystemSettings = () => {
    record(LocationAccessHalfCardResponse, { response: goToSettings });
    openSettings().catch((error) => Logger.write('Settings not opened', error));
    agree();
  };
  // Neither ends nor answers the question, so the card is still there after the call.
  const callSupport = () => {
    record(LocationAccessHalfCardResponse, { response: callCsTeam });
    openDialer(ResourceController.get('Support.Text.CallUsNumber'));
  };
  // Resolves as well, even from the card that says play is barred. Just closing a card rejects.
  const goHome = () => {
    appEventEmitter.emit('appNavigation', { route: ROUTES.Lobby });
    agree();
  };

  // Runs in the resting state too, then with an empty screen name.
  const keys = screenTextKeys(screenName);
  const toSettings = { title: texts.goToSettings, onPress: openSystemSettings };
  const toLobby = { title: texts.homePage, onPress: goHome };
  const request = {
    picture: appImages.locationPermission,
    title: texts.required,
    text: ResourceController.get(keys.why),
  };
  const occasions: Readonly<Record<number, Occasion>> = {
    [getLocation]: { ...request, button: { title: texts.allow, onPress: agree } },
    [gotToSetting]: {
      ...request,
      hasSteps: true,
      button: toSettings,
      link: {
        before: `${texts.tryPractice} ${texts.or} `,
        title: texts.callUs,
        onPress: callSupport,
      },
    },
    [bannedStateLocation]: {
      picture: appImages.unableToDetectLocation,
      title: ResourceController.get(keys.bannedHeader),
      text: bannedState
        ? formatText(ResourceController.get(keys.bannedIn), bannedState)
        : texts.bannedSomewhere,
      button: toLobby,
    },
    [unableToGetLocation]: {
      picture: appImages.unableToDetectLocation,
      title: texts.unableToDetect,
      text: texts.checkDevice,
      details: [formatText(texts.instructions, bullet, bullet, bullet), texts.stillPlay],
      button: toSettings,
      link: toLobby,
    },
  };
  // A type without an entry above gives undefined, and then nothing is drawn.
  const occasion = occasions[type];
  return occasion ? <LocationCard {...occasion} isVisible={visiblity} onClose={close} /> : null;
}
