import { useEffect } from 'react';
import { ADD_CASH_PROMO_TYPE } from '@/constants/payments';
import { type RootState, useAppDispatch, useAppSelector } from '@/store';
import { setAddCashOfferId } from '@/wallet/walletApi';

/** The offer on deposits that runs now. */
export const findAddCashOffer = ({ widgetPromotionsReducer }: RootState) =>
  widgetPromotionsReducer.promotionsData.data?.widgets?.find(
    ({ type }) => type === ADD_CASH_PROMO_TYPE,
  );

/** Notes for the payment which offer on deposits runs, and tells its id. */
export function useAddCashOffer(): number | undefined {
  const dispatch = useAppDispatch();
  const id = useAppSelector((state) => findAddCashOffer(state)?.id);
  useEffect(() => {
    if (id !== undefined) void dispatch(setAddCashOfferId(id));
  }, [dispatch, id]);
  return id;
}
