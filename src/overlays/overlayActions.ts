import * as types from '@/core/actionTypes/uiActionTypes';
import { promiseCreator } from '@/core/api/apiCreator';
import type { RootState } from '@/store';

export const setInsufficientBalanceVisibility = (
  isVisible: boolean,
  message = '',
  balanceType = '',
  entryFee?: number | string,
  source?: string,
) =>
  promiseCreator({
    type: types.SHOW_INSUFFICIENT_BALANCE,
    payload: { isVisible, message, balanceType, entryFee, source },
  });

export const setInfoModalVisibility = (isVisible: boolean, message = '', title = '') =>
  promiseCreator({ type: types.SHOW_INFO_MODAL, payload: { isVisible, message, title } });

export const setVerifyKYCModalVisibility = (
  isVisible: boolean,
  message = '',
  source = '',
  title = '',
  cta = '',
  kycTab = '',
) =>
  promiseCreator({
    type: types.SET_VERIFY_KYC_MODAL_VISIBILITY,
    payload: { isVisible, message, source, title, cta, kycTab },
  });

export const setAddCashModalVisibility = (isVisible: boolean) =>
  promiseCreator({ type: types.SET_ADD_CASH_MODAL_VISIBILITY, payload: { isVisible } });

/** `eventData` is what the player was about to do, to be done once they have a name. */
export const setUpdateDisplayNameModalVisibility = (
  isVisible: boolean,
  eventData: RootState['displayNameModalReducer']['eventData'] = null,
) =>
  promiseCreator({
    type: types.SET_UPDATE_DISPLAY_NAME_MODAL_VISIBILITY,
    payload: { isVisible, eventData },
  });
