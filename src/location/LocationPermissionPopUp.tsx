/*
 * Connects the location prompt in the store to the card that shows it. The prompt's type picks an
 * occasion, its screen name picks some of the wording, and the handlers from useLocationAnswers
 * become the button, the link and the closing. Each new pairing of type and screen is also
 * reported to analytics.
 */
import { useEffect } from 'react';
import { UNICODE_SYMBOLS } from '@/constants/layout';
import {
  LOCATION_PERMISSION_POP_UP_TYPE,
  LOCATION_POP_UP_TYPE_TO_POP_UP_NAME,
  type LocationPrompt,
} from '@/constants/location';
import { tellMixPanel } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { lookUp } from '@/foundation/lookUp';
import ResourceController, { formatText, useResourceController } from '@/locale';
import { useAppSelector } from '@/store';
import { appImages } from '@/ui/images/appImages';
import { LocationCard, type Occasion } from './LocationCard';
import { screenTextKeys, textKeys } from './locationTexts';
import { type LocationAnswers, useLocationAnswers } from './useLocationAnswers';

const { emptyState, getLocation, gotToSetting, bannedStateLocation, unableToGetLocation } =
  LOCATION_PERMISSION_POP_UP_TYPE;
const { bullet } = UNICODE_SYMBOLS;

/**
 * Talks with the player about their location: why it is asked for, how to allow it, and that play for
 * money is barred where they are.
 */
export function LocationPermissionPopUp() {
  const { visiblity, locationPermissionData } = useAppSelector(
    (state) => state.locationPermissionPopUpTypeReducer,
  );
  const { type, screenName } = locationPermissionData;
  // Runs when the type or the screen name changes, not when visibility alone does. The empty state
  // asks nothing and is not reported.
  useEffect(() => {
    if (type === emptyState) return;
    tellMixPanel(ANALYTIC_EVENTS.MixPanel.LocationAccessHalfCardSeen, {
      screenName,
      type: lookUp(LOCATION_POP_UP_TYPE_TO_POP_UP_NAME, type),
    });
  }, [type, screenName]);

  const answers = useLocationAnswers();
  const occasion = useOccasion(locationPermissionData, answers);
  // A type without an occasion, such as the empty state, draws nothing. This return has to stay
  // below the hooks, which must run in the same order on each render.
  if (!occasion) return null;
  return <LocationCard {...occasion} isVisible={visiblity} onClose={answers.close} />;
}

/** What to say and which ways to offer, by the kind of question. */
function useOccasion(
  { type, screenName, bannedState }: LocationPrompt,
  { agree, openSystemSettings, callSupport, goHome }: LocationAnswers,
): Occasion | undefined {
  const texts = useResourceController(textKeys);
  const keys = screenTextKeys(screenName);
  // These two ways are shared: the lobby is the main button where play is barred, but only the
  // link where no position was found.
  const toSettings = { title: texts.goToSettings, onPress: openSystemSettings };
  const toLobby = { title: texts.homePage, onPress: goHome };
  // Both requests for permission look alike up to here; they differ in whether the app can still
  // ask or the player must go through the settings.
  const request = {
    picture: appImages.locationPermission,
    title: texts.required,
    text: ResourceController.get(keys.why),
  };
  // Built whole on each render and keyed by the numeric type. For a barred place the text names
  // the state if the prompt carries one; with an empty or absent state it falls back to the
  // general wording.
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
  return occasions[type];
}
