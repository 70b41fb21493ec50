/*
 * Sets up the phone for play and lays out the table with everything that floats over it. The
 * screen is asked to turn to landscape first, and the table and the video wait for that, while the
 * dialogs, the loader and the tooltip are mounted at once. Leaving by the back button or from the
 * notice to turn the phone takes the same way to the lobby.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { onAppStateChange } from '@/platform/appState';
import { useBackButton } from '@/platform/backButton';
import { enterFullScreen } from '@/platform/fullScreen';
import { lockOrientation } from '@/platform/screen';
import { ErrorBoundary } from '../foundation/components/ErrorBoundary';
import { ConfigController } from '../foundation/config/ConfigController';
import { NAVIGATION_ROUTES } from '../foundation/constants/host';
import { Logger } from '../foundation/logger';
import { sdkNavigation } from '../foundation/navigation';
import { VexaAudioVideo } from './audioVideo/VexaAudioVideo';
import { GameplayImage } from './centre/GameplayImage';
import { tableFrame } from './components/measureOnScreen';
import { TableFrame } from './components/TableFrame';
import { DoubleWindow } from './modals/notices/DoubleWindow';
import { InsufficientBalanceModal } from './modals/notices/InsufficientBalanceModal';
import { GeneralOperations } from './operations/GeneralOperations';
import { HidingInfoBeforeToss } from './operations/HidingInfoBeforeToss';
import { FadeInFadeOut } from './overlays/FadeInFadeOut';
import { Loader } from './overlays/Loader';
import { TurnPhone } from './overlays/TurnPhone';
import { Room } from './Room';
import { ShownTable } from './ShownTable';
import { AudioHelper } from './sounds/AudioHelper';
import { Tooltip } from './tooltips/Tooltip';

/** True once the phone lies in landscape: a table is never drawn upright. */
function useLandscape(): boolean {
  const [isTurned, setIsTurned] = useState(false);
  // A layout effect runs before the first paint, so the turn is asked for as early as possible.
  // The empty list makes it happen once per mount.
  useLayoutEffect(() => {
    // The catch comes before the finally, so a refused turn is logged and the flag is still set.
    // Without that, a phone that cannot be turned would never get to see its table.
    lockOrientation('landscape')
      .catch((error) => Logger.write('The screen could not be turned', error))
      .finally(() => setIsTurned(true));
  }, []);
  return isTurned;
}

/** The system shows its bars again whenever the app comes back. */
function useFullScreen() {
  useEffect(() => {
    // Needed besides the listener, which hears only changes: the app is normally active already
    // when the screen mounts.
    enterFullScreen();
    // The function returned by onAppStateChange is handed to React as the cleanup, so the listener
    // ends with the screen.
    return onAppStateChange((activity) => {
      if (activity === 'active') enterFullScreen();
    });
  }, []);
}

/** Leaves no table: the player stays seated and can come back from the lobby. */
function goToLobby(): boolean {
  sdkNavigation.navigate(NAVIGATION_ROUTES.LOBBY);
  // By React Native's convention for back handlers, true means that the press is dealt with and
  // the system should do nothing more.
  return true;
}

export function LoadedGamePlay() {
  const isTurned = useLandscape();
  useFullScreen();
  useBackButton(goToLobby);
  // Without braces, the result of initializeSounds becomes the result of the effect. It must be
  // nothing or a cleanup function, which React would call on unmount.
  useEffect(() => AudioHelper.getInstance().initializeSounds(), []);
  // ShownTable wraps only the image and the room, so the overlays beside it follow the store on
  // their own. The boundary around HidingInfoBeforeToss draws nothing on failure, so an error
  // there costs that notice and not the table.
  return (
    <View style={styles.screen}>
      <TableFrame ref={tableFrame}>
        {isTurned && (
          <ShownTable>
            <GameplayImage />
            <Room />
          </ShownTable>
        )}
        <DoubleWindow />
        <InsufficientBalanceModal />
        <GeneralOperations />
        <ErrorBoundary fallback={() => null}>
          <HidingInfoBeforeToss />
        </ErrorBoundary>
        <Loader />
        <FadeInFadeOut />
        <Tooltip />
        {isTurned && ConfigController.getIsAudioVideoInPrivateTablesEnabled() && <VexaAudioVideo />}
      </TableFrame>
      <TurnPhone onLeave={goToLobby} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#000' } });
