import { CREATE_ORDER, ORDER_RESET } from '@/core/actionTypes';
import { apiCreator, promiseCreator, type Thunk, withCatch } from '@/core/api/apiCreator';
import type { ApiResponse } from '@/core/api/types';
import type { PaymentOrder } from './depositRecords';

export const resetOrder = () => promiseCreator({ type: ORDER_RESET, payload: undefined });

/** Forgets the order before: its failure would block this one, and its token could be paid. */
export const createOrder =
  (
    amount: number,
    promotionCode: string,
    mode: number,
  ): Thunk<Promise<ApiResponse<PaymentOrder>>> =>
  async (dispatch) => {
    await resetOrder()(dispatch);
    return apiCreator<PaymentOrder>({
      action: CREATE_ORDER,
      url: '/payment/initiate',
      method: 'POST',
      body: { amount, isGatewayJuspay: true, mode, promotionCode, juspaySdkVersion: 2 },
      extraParams: withCatch,
    })(dispatch);
  };
