import { UPDATE_APP_ACTIONS } from '../actionTypes/uiActionTypes';
import { promiseCreator } from '../api/apiCreator';
import type { UpdateDetails } from '../records/appConfig';

export const appUpdateAvailable = (update: UpdateDetails) =>
  promiseCreator({ type: UPDATE_APP_ACTIONS.appUpdateAvailabe, payload: update });

export const setUpdateAppModalVisibility = (payload: { showUpdateModal: boolean }) =>
  promiseCreator({ type: UPDATE_APP_ACTIONS.showAppUpdateModal, payload });
