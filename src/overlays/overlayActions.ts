import * as types from '@/core/actionTypes/uiActionTypes';
import { promiseCreator } from '@/core/api/apiCreator';

export const setInfoModalVisibility = (isVisible: boolean, message = '', title = '') =>
  promiseCreator({ type: types.SHOW_INFO_MODAL, payload: { isVisible, message, title } });
