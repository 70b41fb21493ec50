/*
 * Draws the lobby with its tabs and decides what the back button does there. From another tab it
 * leads to the games tab first, and only from there to the exit question, so leaving takes at
 * least two presses.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { setCurrentLobbyTab } from '@/components/useOpenLobbyTab';
import { LOBBY_TAB_INDEXES } from '@/constants/lobby';
import { tellCleverTap } from '@/core/analytics';
import { ANALYTIC_EVENTS } from '@/core/analytics/events';
import { UserInfo } from '@/core/identity/UserInfo';
import { Lobby } from '@/lobby/Lobby';
import { useBackButton } from '@/platform/backButton';
import { useAppDispatch } from '@/store';
import { getLobbyDataFromState } from '@/store/selectors';
import { AppExitModal } from './AppExitModal';
import { lobbyTabScreens } from './lobbyTabScreens';

const { BackButtonPressedOnLobby } = ANALYTIC_EVENTS.CleverTap;

/** The lobby, from which the way back leads out of the app. */
export function LobbyScreen() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const [userId] = useState(() => UserInfo.getInstance().getUserId());
  const [isLeaving, setIsLeaving] = useState(false);

  useBackButton(() => {
    // A screen that lies on top, or a player without a number, leaves the press unhandled here.
    if (!isFocused || !userId) return false;
    tellCleverTap(BackButtonPressedOnLobby, { userId });
    // Read from the store at the moment of the press, so a change of tab need not redraw this
    // screen.
    const { currentLobbyTab } = getLobbyDataFromState();
    // A toggle: another press that arrives here puts the question away again.
    if (currentLobbyTab === LOBBY_TAB_INDEXES.games) setIsLeaving((wasLeaving) => !wasLeaving);
    else void dispatch(setCurrentLobbyTab(LOBBY_TAB_INDEXES.games));
    return true;
  });
  return (
    <>
      <Lobby tabScreens={lobbyTabScreens} />
      <AppExitModal showModal={isLeaving} handleClose={() => setIsLeaving(false)} />
    </>
  );
}
