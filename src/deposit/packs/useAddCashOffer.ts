import { useEffect } from 'react';
import { ADD_CASH_PROMO_TYPE } from '@/constants/payments';
import { useAppDispatch, useAppSelector } from '@/store';
import { setAddCashOfferId } from '@/wallet/walletApi';

/** Notes for the payment which offer on deposits runs, and tells its id. */
export function useAddCashOffer(): number | undefined {
  const dispatch = useAppDispatch();
  const id = useAppSelector(
    ({ widgetPromotionsReducer: { promotionsData } }) =>
      promotionsData.data?.widgets?.find(({ type }) => type === ADD_CASH_PROMO_TYPE)?.id,
  );
  useEffect(() => {
    if (id !== undefined) void dispatch(setAddCashOfferId(id));
  }, [dispatch, id]);
  return id;
}
