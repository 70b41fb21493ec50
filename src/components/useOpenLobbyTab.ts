/*
 * Opens the lobby on a chosen tab: one callback puts the tab's number in the store and then goes
 * to the lobby screen.
 */
import { useCallback } from 'react';
import { ROUTES } from '@/constants/routes';
import { SET_CURRENT_LOBBY_TAB } from '@/core/actionTypes/uiActionTypes';
import { setterOf } from '@/core/api/apiCreator';
import { useAppDispatch } from '@/store';
import { useOpenScreen } from './useOpenScreen';

export const setCurrentLobbyTab = setterOf(SET_CURRENT_LOBBY_TAB);

/** Goes to the lobby, to one of its tabs. */
export function useOpenLobbyTab(): (tab: number) => void {
  const dispatch = useAppDispatch();
  const openScreen = useOpenScreen();
  return useCallback(
    (tab) => {
      // The result is dropped, so the move to the lobby does not wait for it.
      void dispatch(setCurrentLobbyTab(tab));
      openScreen(ROUTES.Lobby);
    },
    [dispatch, openScreen],
  );
}
