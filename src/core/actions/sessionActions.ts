import {
  SET_IS_IN_GAMEPLAY,
  SET_IS_LOGGED_IN,
  SET_JUST_LOGGED_IN,
  SET_JUST_REGISTERED,
  SET_PREFERENCES,
} from '../actionTypes/uiActionTypes';
import { promiseCreator, setterOf } from '../api/apiCreator';

/** Brings the signed-in app in place of the login screens. Only a restart leads back. */
export const setIsLoggedIn = (isLoggedIn: boolean) =>
  promiseCreator({ type: SET_IS_LOGGED_IN, payload: { isLoggedIn } });

export const setJustLoggedIn = (justLoggedIn: boolean) =>
  promiseCreator({ type: SET_JUST_LOGGED_IN, payload: { justLoggedIn } });

export const setJustRegistered = (justRegistered: boolean) =>
  promiseCreator({ type: SET_JUST_REGISTERED, payload: { justRegistered } });

/** Shows the game table in place of the lobby, or the lobby again. */
export const setIsInGameplay = (isInGameplay: boolean) =>
  promiseCreator({ type: SET_IS_IN_GAMEPLAY, payload: { isInGameplay } });

/** What the player has decided once on this device. */
export const setPreferences = setterOf(SET_PREFERENCES);
