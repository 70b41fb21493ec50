import { UPDATE_LOADING } from '../actionTypes/uiActionTypes';
import { promiseCreator } from '../api/apiCreator';

/** Raises or lowers the loading overlay that covers the whole app, and takes the back button. */
export const showLoading = (isLoading: boolean, message = '', onBack?: () => void) =>
  promiseCreator({ type: UPDATE_LOADING, payload: { isLoading, message, onBack } });
