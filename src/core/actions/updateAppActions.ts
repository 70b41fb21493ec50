/*
 * Makes two action creators for app updates by binding setterOf to their types.
 */
import { UPDATE_APP_ACTIONS } from '../actionTypes/uiActionTypes';
import { setterOf } from '../api/apiCreator';

export const appUpdateAvailable = setterOf(UPDATE_APP_ACTIONS.appUpdateAvailabe);

export const setUpdateAppModalVisibility = setterOf(UPDATE_APP_ACTIONS.showAppUpdateModal);
