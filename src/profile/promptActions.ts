import { SET_UPDATE_DISPLAY_NAME_MODAL_VISIBILITY } from '@/core/actionTypes/uiActionTypes';
import { promiseCreator } from '@/core/api/apiCreator';
import type { RootState } from '@/store';

/** `eventData` is what the player was about to do, to be done once they have a name. */
export const setUpdateDisplayNameModalVisibility = (
  isVisible: boolean,
  eventData: RootState['displayNameModalReducer']['eventData'] = null,
) =>
  promiseCreator({
    type: SET_UPDATE_DISPLAY_NAME_MODAL_VISIBILITY,
    payload: { isVisible, eventData },
  });
