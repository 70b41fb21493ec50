/*
 * Runs the background work of a signed-in player and draws the bubbles and popups that belong to
 * the lobby. One flag, isInGameplay, divides it: the drawn layers go away at the table, while the
 * hooks run on through lobby and table alike.
 */
import { useEffect } from 'react';
import { RunningGamesBubble } from '@/lobby/RunningGamesBubble';
import { useReturnedEntries } from '@/lobby/tournaments/entries/useReturnedEntries';
import { LocationPermissionPopUp } from '@/location/LocationPermissionPopUp';
import { Apart, Run } from '@/overlays/Apart';
import { askForNotifications } from '@/platform/notifications';
import { BonusHourBubble } from '@/quests/BonusHourBubble';
import { fetchTableAnimations } from '@/sdk-host/SdkInitializer';
import { noop } from '@/utils/callbacks';
import { CodePushModal } from '../updates/CodePushModal';
import { UpdateUtil } from '../updates/UpdateUtil';
import { UPDATE_UTIL_PARENT_COMPONENT } from '../updates/updateParents';
import { useAnimationCounts } from './useAnimationCounts';
import { useArrival } from './useArrival';
import { useFreshLogin } from './useFreshLogin';
import { useScriptSync } from './useScriptSync';

/** What the app does for a player who is in, and lays over every screen outside the game table. */
export function AppExtras({ isInGameplay }: { isInGameplay: boolean }) {
  // Runs on mount and at each change between lobby and table, so coming back from a game asks for
  // notifications again. A refusal or failure there is ignored.
  useEffect(() => {
    // Whoever hurried to the table left the lobby before it asked for them.
    if (isInGameplay) void fetchTableAnimations();
    else askForNotifications().catch(noop);
  }, [isInGameplay]);
  // The null keeps the first place in the fragment, so React leaves the second Apart mounted and
  // its hooks keep their state when a game starts.
  return (
    <>
      {isInGameplay ? null : (
        <Apart>
          <BonusHourBubble />
          <RunningGamesBubble />
          <LocationPermissionPopUp />
          <UpdateUtil parent={UPDATE_UTIL_PARENT_COMPONENT.appStack} />
          <CodePushModal />
        </Apart>
      )}
      <Apart>
        <Run hook={useFreshLogin} />
        <Run hook={useScriptSync} />
        <Run hook={useArrival} />
        <Run hook={useAnimationCounts} />
        <Run hook={useReturnedEntries} />
      </Apart>
    </>
  );
}
