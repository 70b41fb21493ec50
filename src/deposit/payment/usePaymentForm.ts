import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { type Pay, usePayment } from './usePayment';

/** Pays from a form of its own, which closes when that fails: the payment modes beneath offer another try. */
export function usePaymentForm(): Pay {
  const pay = usePayment();
  const navigation = useNavigation();
  return useCallback(
    async (payment) => {
      const end = await pay(payment);
      if (end.how === 'failed' || end.how === 'notOrdered') navigation.goBack();
      return end;
    },
    [pay, navigation],
  );
}
