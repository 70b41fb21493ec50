/*
 * Builds the actions that show or hide the low balance notice and the add cash modal. The notice's
 * `entryFee` is stored as `balanceValue` by the reducer, and omitted texts travel as empty
 * strings.
 */
import {
  SET_ADD_CASH_MODAL_VISIBILITY,
  SHOW_INSUFFICIENT_BALANCE,
} from '@/core/actionTypes/uiActionTypes';
import { promiseCreator } from '@/core/api/apiCreator';

export const setInsufficientBalanceVisibility = (
  isVisible: boolean,
  message = '',
  balanceType = '',
  entryFee?: number | string,
  source?: string,
  minAmount?: number,
) =>
  promiseCreator({
    type: SHOW_INSUFFICIENT_BALANCE,
    payload: { isVisible, message, balanceType, entryFee, source, minAmount },
  });

export const setAddCashModalVisibility = (isVisible: boolean) =>
  promiseCreator({ type: SET_ADD_CASH_MODAL_VISIBILITY, payload: { isVisible } });
