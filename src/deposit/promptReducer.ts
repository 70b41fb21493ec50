import {
  SET_ADD_CASH_MODAL_VISIBILITY,
  SHOW_INSUFFICIENT_BALANCE,
} from '@/core/actionTypes/uiActionTypes';
import { recordSlice, slice } from '@/store/slice';

interface LowBalanceNotice {
  isVisible: boolean;
  message: string;
  /** "cash" offers a deposit, "ticket" only informs. */
  balanceType: string;
  source?: string;
  /** How many rupees are missing, where that is known. */
  minAmount?: number;
}

declare module '@/core/storeHolder' {
  interface StorePayloads {
    [SHOW_INSUFFICIENT_BALANCE]: LowBalanceNotice & { entryFee?: number | string };
    [SET_ADD_CASH_MODAL_VISIBILITY]: { isVisible: boolean };
  }
}

interface InsufficientBalance extends LowBalanceNotice {
  /** The fee that the balance does not cover. */
  balanceValue?: number | string;
}

export const insufficientBalanceLobbyReducer = slice<InsufficientBalance>(
  { isVisible: false, message: '', balanceType: '', balanceValue: '' },
  {
    [SHOW_INSUFFICIENT_BALANCE]: ({ entryFee, ...notice }) => ({
      ...notice,
      balanceValue: entryFee,
    }),
  },
);

export const addCashModalReducer = recordSlice(SET_ADD_CASH_MODAL_VISIBILITY, {
  isVisible: false,
});
